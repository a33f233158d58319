namespace Tumbrix.Gameplay.Cannon;

/// <summary>The look of a cannon.</summary>
[NotYet("No cannon is built.")]
public sealed class CannonView : Component
{
    public void ResetView() { }

    public void AnimateHit() { }

    public void AnimateDeath() { }

    public void ShowSprites() { }
}
