namespace Tumbrix.Ui.Shared;

/// <summary>The base of a game screen's data for one opening; it can ask for the screen to be nested over another.</summary>
public class GameScreenProperties(bool isNestedScreen = false, UIScreenBase? putToSpecificScreen = null, Action? onClosed = null)
    : ScreenPropertiesBase(onClosed)
{
    public virtual bool IsNestedScreen => isNestedScreen;
    public UIScreenBase? ParentScreen => putToSpecificScreen;
}
