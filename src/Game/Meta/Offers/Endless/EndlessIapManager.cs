/*
 * Binds the ladder logic of EndlessIapBaseManager to one record, one side button and one popup,
 * chosen by type parameters. The base class decides when progress is saved and when the screens
 * close, and the overrides here pass those steps on to the player data, the side button controller
 * and the UI manager. The sealed classes fix the types and name the config that belongs to them.
 */
using Tumbrix.Meta.Events;
using Tumbrix.Meta.Offers.Endless.Screens;
using Tumbrix.Ui.Shared;
using Tumbrix.Ui.Shared.Queueing;
using Tumbrix.Ui.Shared.SideButtons;

namespace Tumbrix.Meta.Offers.Endless;

/// <summary>A ladder of rewards with a record, a side button and a popup of its own.</summary>
public abstract class EndlessIapManager<TData, TPanel, TPopup> : EndlessIapBaseManager
    where TData : EndlessIapBaseData, new()
    where TPanel : EndlessIapBasePanel, new()
    where TPopup : EndlessIapBasePopup
{
    [Inject]
    readonly UISideButtonsController uiSideButtonsController = null!;

    [Inject]
    readonly PopupQueueManager popupQueueManager = null!;

    public override EndlessIapBaseData Data => PlayerDataManager.Get<TData>();
    public override bool IsPopupVisible => UIManager.IsVisible<TPopup>();

    /// <summary>
    /// Passes the method itself, not its result, because the answer changes when a period begins or
    /// the last step is claimed.
    /// </summary>
    public override void Init() => popupQueueManager.RegisterPopup<TPopup>("ENDLEES_IAP", IsActive);

    protected override void SaveRecord() => PlayerDataManager.Save<TData>();

    protected override void OpenPanel() => uiSideButtonsController.AddButton<TPanel>(openHolderPanel: false);

    protected override void ClosePanel() => uiSideButtonsController.RemoveButton<TPanel>();

    protected override void OpenPopup() => UIManager.Open<TPopup>().Forget();

    /// <summary>
    /// A popup that is still opening must go too, or it could appear after the ladder is finished.
    /// </summary>
    protected override void ClosePopup() => UIManager.CloseIncludingPendingOpen<TPopup>();
}

/// <summary>The ladder of rewards that opens on Mondays.</summary>
public sealed class EndlessIap1Manager : EndlessIapManager<EndlessIap1Data, EndlessIap1Panel, EndlessIap1Popup>
{
    public override EndlessIapBaseConfig Config => RemoteConfigsManager.EndlessIap1Config;
}

/// <summary>The ladder of rewards that opens on Fridays.</summary>
public sealed class EndlessIap2Manager : EndlessIapManager<EndlessIap2Data, EndlessIap2Panel, EndlessIap2Popup>
{
    public override EndlessIapBaseConfig Config => RemoteConfigsManager.EndlessIap2Config;
}
