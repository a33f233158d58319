namespace Tumbrix.Ui.Shared;

/// <summary>For a screen that needs one flag. What it means is the screen's business.</summary>
public sealed class ScreenWithBoolProperties(bool abstractBool) : GameScreenProperties
{
    public bool AbstractBool => abstractBool;
}
