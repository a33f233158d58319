namespace Tumbrix.Gameplay.Cannon;

/// <summary>Makes a cannon follow the finger.</summary>
[NotYet("No cannon is built.")]
public sealed class CannonInputController : Component
{
    public bool IsTouching => false;

    public void DisableUserControl() { }

    public void StopIdle() { }

    public void AnimateIdle() { }

    public void SetPositionZ(float z) { }

    public void TeleportSatelliteToTarget() { }
}
