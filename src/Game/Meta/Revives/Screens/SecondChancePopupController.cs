using Tumbrix.Ui.Shared;

namespace Tumbrix.Meta.Revives.Screens;

/// <summary>Opens the offer of a revive, in the form that the configuration asks for.</summary>
public sealed class SecondChancePopupController
{
    [Inject]
    readonly IUiManager uiManager = null!;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    /// <summary>The classic screen's name, which is reported with purchases.</summary>
    internal string TypeName => ClassicScreen.Name;

    Type ClassicScreen =>
        remoteConfigsManager.ReviveLuckyWheelConfig.IsEnabled ? typeof(SecondChancePopupWithWheel) : typeof(SecondChancePopup);

    public void Open() =>
        uiManager.Open(remoteConfigsManager.UIConfig.NewReviveFlowEnabled ? typeof(LevelRevivePopup) : ClassicScreen).Forget();

    public void Close()
    {
        uiManager.Close<LevelRevivePopup>();
        uiManager.Close<SecondChancePopupWithWheel>();
        uiManager.Close<SecondChancePopup>();
    }
}
