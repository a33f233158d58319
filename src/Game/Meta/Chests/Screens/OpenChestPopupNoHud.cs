namespace Tumbrix.Meta.Chests.Screens;

/// <summary>Opens the chest that a level has left, without the counters above it.</summary>
[OnLayer(ScreenLayer.Popups, LoadOnDemand = true)]
public sealed class OpenChestPopupNoHud : OpenChestPopupNew
{
    public OpenChestPopupNoHud() => RequiresInventoryAbove = false;
}
