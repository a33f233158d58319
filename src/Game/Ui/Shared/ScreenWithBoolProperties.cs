namespace Tumbrix.Ui.Shared;

/// <summary>The properties of a screen that needs only one flag. The screen decides what the flag means.</summary>
public sealed class ScreenWithBoolProperties(bool abstractBool) : GameScreenProperties
{
    public bool AbstractBool => abstractBool;
}
