/*
 * Runs two tweens side by side from Init: a sequence that moves and scales the object, and a value
 * that drives Flash. Disabling the component kills both, so neither goes on moving an object that
 * is out of use.
 */
namespace Tumbrix.Gameplay.Fx.Floaters;

/// <summary>Makes the text over a collected drop rise, wobble and flash from white to its colour.</summary>
public sealed class FloaterFxComponent : Component
{
    const float Rise = 3;
    const float RiseSeconds = 1;
    const float Flashes = 6;
    const float FlashingSeconds = 2;
    const float WobbleDegrees = 10;

    [Given]
    public Text Text = null!;
    public Color EndColor = Color.Red;

    Sequence sequence;
    Tween tween;

    protected override void OnDisable() => KillTweens();

    /// <summary>
    /// Place the object before this call, because the height to rise to is worked out from its
    /// position here.
    /// </summary>
    public void Init()
    {
        KillTweens();
        Transform.LocalAngle = 0;
        Transform.LocalScale = Vector3.Zero;
        Text.Color = Color.White;
        sequence = Tween
            .Sequence()
            .Append(Transform.MoveYTo(Transform.Position.Y + Rise, RiseSeconds).Ease(Ease.Linear))
            .Join(Transform.ScaleTo(1, 0.25f).Ease(Ease.OutBack))
            .Append(Transform.ScaleTo(0, 0.1f).Ease(Ease.Linear))
            .OnRealTime();
        // The text has shrunk to nothing after 1.1 seconds, when this value has reached about 3.3
        // of its 6 flashes.
        tween = Tween.Value(0, Flashes, FlashingSeconds, Flash).Ease(Ease.Linear).OnRealTime();
    }

    void Flash(float t)
    {
        Transform.LocalAngle = WobbleDegrees * MathF.Cos(t);
        // The remainder runs from 0 to 1 in each flash, so the colour jumps back to white at every
        // whole number.
        Text.Color = Color.Lerp(Color.White, EndColor, t % 1);
    }

    void KillTweens()
    {
        sequence.Kill();
        tween.Kill();
    }
}
