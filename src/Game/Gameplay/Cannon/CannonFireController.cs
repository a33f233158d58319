namespace Tumbrix.Gameplay.Cannon;

/// <summary>Starts and stops a cannon's fire.</summary>
[NotYet("No cannon is built.")]
public sealed class CannonFireController : Component
{
    public void DisableUserControl(bool stopFire) { }
}
