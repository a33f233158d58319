namespace Tumbrix.Meta.MapEvent.World;

/// <summary>How much of the map's lettering fits at a zoom.</summary>
/// <param name="Factor">The scale that would keep a thing's size on the screen.</param>
/// <param name="Distance">0 up to the first zoom, 1 with the whole island in sight.</param>
public readonly record struct MapZoom(float Factor, float Distance, bool ShowsNames, bool ShowsPowers)
{
    /// <summary>For pins and labels in large numbers: far out they shrink a little on the screen, or they would pile up.</summary>
    internal float SmallScale => Factor <= 1 ? Factor : MathF.Pow(Factor, 0.45f);

    /// <summary>For the few pins that guide the eye over the whole map.</summary>
    internal float LargeScale => Factor <= 1 ? Factor : MathF.Pow(Factor, 0.75f);

    internal static MapZoom At(float size, MapCameraSettings settings) =>
        new(
            size / settings.ZoomInitial,
            Mathf.InverseLerp(settings.ZoomInitial, settings.ZoomMax, size),
            size <= settings.NamesUpToZoom,
            size <= settings.PowersUpToZoom
        );
}
