namespace Tumbrix.Gameplay.Surroundings.Parallax;

/// <summary>The world that serves ordinary levels and bridge levels alike.</summary>
[NotYet("Its layers stand still, and it has no bridge to show.")]
public sealed class ParallaxEnvironmentController : EnvironmentController
{
    public bool IsBridgeEnabled { get; private set; }

    public void SetBridgeEnabled(bool isOn) => IsBridgeEnabled = isOn;
}
