namespace Tumbrix.Ui.Shared;

/// <summary>The properties of a screen that only needs a function to call when it is done.</summary>
public sealed class ScreenWithCallbackProperties(Action action) : GameScreenProperties
{
    public Action Action => action;
}
