namespace Tumbrix.Ui.Framework;

/// <summary>The framework can dim and block what lies behind a popup, but not what lies behind a panel.</summary>
public enum ScreenType
{
    Panel,
    Popup,
}
