namespace Tumbrix.Ui.Shared;

/// <summary>The properties of a screen that needs only one function. The screen decides when to call the function.</summary>
public sealed class ScreenWithCallbackProperties(Action action) : GameScreenProperties
{
    public Action Action => action;
}
