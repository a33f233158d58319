namespace Tumbrix.Ui.Shared;

/// <summary>The data that a game screen gets when it opens, such as the screen that it is nested in.</summary>
public class GameScreenProperties(bool isNestedScreen = false, UIScreenBase? putToSpecificScreen = null, Action? onClosed = null)
    : ScreenPropertiesBase(onClosed)
{
    public virtual bool IsNestedScreen => isNestedScreen;
    public UIScreenBase? ParentScreen => putToSpecificScreen;
}
