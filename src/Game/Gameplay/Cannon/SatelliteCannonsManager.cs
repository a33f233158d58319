namespace Tumbrix.Gameplay.Cannon;

/// <summary>The small cannons beside the main one.</summary>
[NotYet("There are no satellites.")]
public sealed class SatelliteCannonsManager
{
    public SatelliteCannonProperties GetPropertiesByDefault() => new();
}
