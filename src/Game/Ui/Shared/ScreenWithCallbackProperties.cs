namespace Tumbrix.Ui.Shared;

/// <summary>For a screen that needs only someone to call when its job is done.</summary>
public sealed class ScreenWithCallbackProperties(Action action) : GameScreenProperties
{
    public Action Action => action;
}
