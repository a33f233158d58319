namespace Tumbrix.Gameplay.Drops.Kinds;

/// <summary>Makes a drop hard to miss: it pops in, throbs, and turns the rays behind it.</summary>
sealed class DropPulse : Component
{
    const float PopSeconds = 0.3f;
    const float Throb = 1.1f;
    const float ThrobSeconds = 0.35f;
    const float RayDegreesPerSecond = -60;

    [Given]
    public Transform Rays = null!;

    Tween tween;

    protected override void OnEnable() => tween = Transform.ScaleTo(1, PopSeconds).From(0.3f).Ease(Ease.OutBack).OnComplete(StartThrob);

    protected override void OnDisable() => tween.Kill();

    protected override void OnUpdate() => Rays.LocalAngle += RayDegreesPerSecond * Time.Delta;

    void StartThrob() => tween = Transform.ScaleTo(Throb, ThrobSeconds).Ease(Ease.InOutSine).Loops(Tween.Forever, LoopType.YoYo);
}
