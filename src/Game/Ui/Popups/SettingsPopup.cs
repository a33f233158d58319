namespace Tumbrix.Ui.Popups;

/// <summary>Sound, language and the account.</summary>
[NotYet("It shows nothing.")]
[OnLayer(ScreenLayer.Popups, LoadOnDemand = true)]
public sealed class SettingsPopup : GameScreen
{
    protected override Element Sketch() => Stack();
}
