namespace Tumbrix.Ui.Framework;

/// <summary>A layer and the screens that live in it.</summary>
public sealed record ScreenLayerInfo(ScreenLayer Layer, IReadOnlyList<ScreenInfo> Screens)
{
    public string Name => Layer.ToString();

    /// <summary>
    /// Whether the layer's screens are ordered by their <see cref="ScreenInfo.OrderInLayer"/>, not by when they were opened.
    /// </summary>
    internal bool UseCustomScreenOrders => Layer != ScreenLayer.Popups;
}
