/*
 * Grows the bubble in Show and pops it in Hide, with one tween field that both share, so the later
 * call wins. It is only the picture: CannonHitController keeps its own flag for whether the shield
 * takes a touch.
 */
namespace Tumbrix.Gameplay.Cannon.Health;

/// <summary>Shows the main cannon's shield as a bubble.</summary>
public sealed class CannonShieldController : Component
{
    const float SpinSpeed = 50;
    const float GrowSeconds = 0.55f;
    const float PopSeconds = 0.35f;

    [Given]
    public Image Bubble = null!;

    /// <summary>A child of the bubble. The particles rotate while the shield is up.</summary>
    [Given]
    public Particles IdleParticles = null!;

    [Given]
    public Particles ExplosionParticles = null!;

    Tween change;

    internal bool IsActive { get; private set; }

    protected override void OnUpdate()
    {
        if (IsActive)
            IdleParticles.Transform.LocalAngle += SpinSpeed * Time.Delta;
    }

    internal void Show()
    {
        if (IsActive)
            return;
        IsActive = true;
        // Stops a pop that is still running, whose OnComplete would otherwise switch the new
        // bubble off.
        change.Kill();
        Bubble.Object.IsActive = true;
        IdleParticles.Play();
        change = Tween
            .Sequence()
            .Append(Bubble.Transform.ScaleTo(1, GrowSeconds).From(0).Ease(Ease.OutBack))
            .Join(Bubble.FadeTo(1, GrowSeconds).From(0));
    }

    internal void Hide()
    {
        if (!IsActive)
            return;
        // Turns false at the start of the pop, so Show works again before the bubble is gone.
        IsActive = false;
        change.Kill();
        IdleParticles.Stop(clear: true);
        ExplosionParticles.Play();
        // Has no From, so a bubble that is still growing shrinks from the size it has.
        change = Tween
            .Sequence()
            .Append(Bubble.Transform.ScaleTo(0, PopSeconds).Ease(Ease.InBack))
            .Join(Bubble.FadeTo(0, PopSeconds))
            .OnComplete(() => Bubble.Object.IsActive = false);
    }
}
