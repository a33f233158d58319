namespace Tumbrix.Ui.Framework;

/// <summary>The layers of the interface, from back to front.</summary>
public enum ScreenLayer
{
    /// <summary>Vignettes over the play field.</summary>
    Background,

    /// <summary>The menu's tabs and the screens of a level.</summary>
    Panels,

    /// <summary>Counters, bars and the menu's banner.</summary>
    Hud,

    /// <summary>Popups. The popup that was opened last is in front.</summary>
    Popups,

    /// <summary>Toasts and flying rewards, which must be seen above popups.</summary>
    Overlay,
}
