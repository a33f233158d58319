using Tumbrix.Ui.Shared;

namespace Tumbrix.Meta.Store.Screens;

/// <summary>Where the shop popup opens, and from where.</summary>
public sealed class ShopInGamePopupProperties(ShopSection shopSection, bool instant, string previousScreen) : GameScreenProperties
{
    public ShopSection ShopSection => shopSection;

    /// <summary>It jumps to the section instead of scrolling there.</summary>
    public bool Instant => instant;
    public string PreviousScreen => previousScreen;
}
