using Tumbrix.Ui.Shared;

namespace Tumbrix.Meta.Store.Screens;

/// <summary>The section at which the shop popup opens, and the screen that opens it.</summary>
public sealed class ShopInGamePopupProperties(ShopSection shopSection, bool instant, object? previousScreen) : GameScreenProperties
{
    /// <summary><see cref="ShopSection.None"/> leaves the list where it is.</summary>
    internal ShopSection ShopSection => shopSection;

    /// <summary>Whether the list jumps to the section instead of scrolling there.</summary>
    internal bool Instant => instant;

    /// <summary>A screen, a component on a screen, or the name of either.</summary>
    public object? PreviousScreen => previousScreen;

    internal string? PreviousScreenName =>
        previousScreen switch
        {
            null => null,
            string name => name,
            Component component => (component.Object.Above<UIScreenBase>() ?? component).GetType().Name,
            _ => "",
        };
}
