namespace Tumbrix.Gameplay.Fx.Markers;

/// <summary>A trail to the HUD that serves several currencies.</summary>
public sealed class FxUITrailWithIcon : Component
{
    public Particles[] Icons = [];

    public void SetIcon(Sprite sprite)
    {
        foreach (var particles in Icons)
            particles.Sprite = sprite;
    }
}
