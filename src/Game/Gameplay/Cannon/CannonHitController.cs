namespace Tumbrix.Gameplay.Cannon;

/// <summary>What happens when something touches a cannon.</summary>
[NotYet("No cannon is built.")]
public sealed class CannonHitController : Component
{
    public void SetShieldActive(bool isActive, float ghostDuration, bool ghostView) { }
}
