/*
 * Gathers the navigation around the tournament in one place: the side button, the screen for each
 * state, and the way from the running table to the result and the chest. When a tournament ends,
 * AnnounceEnd waits until the UI is ready and starts SwapToResult, which updates the button and
 * replaces the progress screen if the player is looking at it.
 */
using Tumbrix.Meta.Chests;
using Tumbrix.Meta.Chests.Screens;
using Tumbrix.Meta.Rewards.Screens;
using Tumbrix.Meta.Store.Screens;
using Tumbrix.Meta.Tournament.Screens;
using Tumbrix.Ui.Shared;
using Tumbrix.Ui.Shared.Navigation;
using Tumbrix.Ui.Shared.SideButtons;
using Tumbrix.Ui.Shared.Toasts;

namespace Tumbrix.Meta.Tournament;

/// <summary>Opens, swaps and closes the tournament's screens, and shows its side button.</summary>
sealed class TournamentDoors
{
    const float ChestBlockerDelay = 0.1f;

    [Inject]
    readonly IUiManager uiManager = null!;

    [Inject]
    readonly UiPreloader uiPreloader = null!;

    [Inject]
    readonly UISideButtonsController uiSideButtonsController = null!;

    public void ShowButton() => uiSideButtonsController.AddButton<TournamentButtonPanel>(openHolderPanel: true);

    /// <summary>A button that is not shown refreshes when it opens.</summary>
    public void RefreshButton()
    {
        // A missing button is passed over as well.
        if (uiSideButtonsController.GetButton<TournamentButtonPanel>() is { IsOpened: true } button)
            button.Refresh();
    }

    public void Refuse(string key, object value) => TinyMessageUtils.ShowTinyMessage(uiManager, Localization.Format(key, value));

    /// <summary>
    /// Any state other than Ready and Active leads to the result, and that includes Wait.
    /// </summary>
    public void Open(TournamentStateType state) =>
        uiManager
            .Open(
                state switch
                {
                    TournamentStateType.Ready => typeof(TournamentIntro),
                    TournamentStateType.Active => typeof(TournamentProgress),
                    _ => typeof(TournamentOver),
                }
            )
            .Forget();

    /// <summary>Closes the screens that could cover the tournament's first level, such as the shop.</summary>
    public void ClearTheStage()
    {
        uiManager.Close<TournamentIntro>();
        uiManager.Close<StorePanel>();
        uiManager.Close<RewardSourcesPopupNew>();
        // Does nothing if the navigation bar has not been created.
        uiManager.GetScreen<NavBarPanel>()?.SetTab(NavBarTabType.Battle);
    }

    public void AnnounceEnd() => uiPreloader.RunWhenReady(() => App.Start(SwapToResult()));

    /// <summary>
    /// CloseResult is handed to the chest's popup, so the result screen can stay open beneath it
    /// until the popup calls back.
    /// </summary>
    public void OpenChest(Vector3 from) =>
        uiManager
            .Open<OpenChestPopupNew>(
                new OpenChestPopupProperties(ChestType.TournamentChest, from, CloseResult) { BlockerDelay = ChestBlockerDelay }
            )
            .Forget();

    public void CloseResult() => uiManager.Close<TournamentOver>();

    IEnumerator<Wait> SwapToResult()
    {
        RefreshButton();
        // A progress screen that is still opening is not visible yet. Without this wait the check
        // below would miss it, and it would appear after the tournament has ended.
        while (uiManager.IsOpenPending<TournamentProgress>())
            yield return Wait.Frame;
        // A player who is elsewhere is not interrupted; the refreshed side button shows that the
        // tournament is over.
        if (!uiManager.IsVisible<TournamentProgress>())
            yield break;
        uiManager.Close<TournamentProgress>();
        Open(TournamentStateType.Over);
    }
}
