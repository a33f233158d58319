namespace Tumbrix.Gameplay.Fx.Markers;

/// <summary>Tells a BFG bullet how to use this effect.</summary>
public sealed class BfgVFXController : Component
{
    /// <summary>Whether the bullet hides its own sprite.</summary>
    public bool DisableOldSprite;
    public bool UseCustomPosition;
    public Vector3 CustomPosition;

    /// <summary>Whether a second effect is shown at the bullet's launch.</summary>
    public bool UseNewShootEffect;
    public bool UseCustomPositionForNewEffect;
    public Vector3 CustomPositionNewEffect;

    /// <summary>The effect's trails. They are cleared for each new bullet, so that no streak begins where the effect was before.</summary>
    public Trail[] TrailRenderers = [];
}
