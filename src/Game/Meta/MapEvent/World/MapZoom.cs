namespace Tumbrix.Meta.MapEvent.World;

/// <summary>How large pins and labels are at a zoom, and which labels are shown.</summary>
/// <param name="Factor">The scale at which an object would keep its size on the screen.</param>
/// <param name="Distance">0 up to the zoom at which pins and labels have their normal size, 1 at the farthest zoom.</param>
public readonly record struct MapZoom(float Factor, float Distance, bool ShowsNames, bool ShowsPowers)
{
    /// <summary>The scale of small pins and labels. From afar they look smaller, because they would otherwise cover each other.</summary>
    internal float SmallScale => Factor <= 1 ? Factor : MathF.Pow(Factor, 0.45f);

    /// <summary>The scale of the few pins that must be easy to find from afar.</summary>
    internal float LargeScale => Factor <= 1 ? Factor : MathF.Pow(Factor, 0.75f);

    internal static MapZoom At(float size, MapCameraSettings settings) =>
        new(
            size / settings.ZoomInitial,
            Mathf.InverseLerp(settings.ZoomInitial, settings.ZoomMax, size),
            size <= settings.NamesUpToZoom,
            size <= settings.PowersUpToZoom
        );
}
