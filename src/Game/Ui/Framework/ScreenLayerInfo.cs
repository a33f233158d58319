namespace Tumbrix.Ui.Framework;

/// <summary>A layer and the screens that live in it.</summary>
public sealed record ScreenLayerInfo(ScreenLayer Layer, IReadOnlyList<ScreenInfo> Screens)
{
    public string Name => Layer.ToString();

    /// <summary>Its screens stand by their <see cref="ScreenInfo.OrderInLayer"/>, not in the order of opening.</summary>
    internal bool UseCustomScreenOrders => Layer != ScreenLayer.Popups;
}
