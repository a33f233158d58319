namespace Tumbrix.Ui.Framework;

/// <summary>A popup can dim and block what lies behind it; a panel never does.</summary>
public enum ScreenType
{
    Panel,
    Popup,
}
