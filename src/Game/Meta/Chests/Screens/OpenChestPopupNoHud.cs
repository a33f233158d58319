namespace Tumbrix.Meta.Chests.Screens;

/// <summary>Opens a chest without showing the currency counters above the popup.</summary>
[OnLayer(ScreenLayer.Popups, LoadOnDemand = true)]
public sealed class OpenChestPopupNoHud : OpenChestPopupNew
{
    public OpenChestPopupNoHud() => RequiresInventoryAbove = false;
}
