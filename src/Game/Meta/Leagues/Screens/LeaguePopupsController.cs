using Tumbrix.Ui.Shared;
using Tumbrix.Ui.Shared.Navigation;
using Tumbrix.Ui.Shared.Queueing;
using Tumbrix.Ui.Shared.SideButtons;
using Tumbrix.Ui.Shared.Toasts;

namespace Tumbrix.Meta.Leagues.Screens;

/// <summary>Opens the league's screens.</summary>
public sealed class LeaguePopupsController : IInitializable
{
    /// <summary>The longest time in seconds that the player waits for a slow server.</summary>
    const float ConfirmationPatience = 2;

    [Inject]
    readonly IUiManager uiManager = null!;

    [Inject]
    readonly UiPreloader uiPreloader = null!;

    [Inject]
    readonly UISideButtonsController uiSideButtonsController = null!;

    [Inject]
    readonly LeagueManager leagueManager = null!;

    [Inject]
    readonly GameStateManager gameStateManager = null!;

    [Inject]
    readonly PopupQueueManager popupQueueManager = null!;

    bool isCeremonyDue;

    bool IsLevelRunning =>
        gameStateManager.ActiveState is GameState.StartPlay or GameState.Playing or GameState.Paused or GameState.SecondChance;

    // Otherwise, the ceremony would open in front of the queue's next popup.
    public void Init() => popupQueueManager.HoldWhile(() => isCeremonyDue);

    /// <param name="shardMode">Whether the player comes from the list of places where a reward is found.</param>
    public void OpenMenuPopup(bool shardMode)
    {
        if (leagueManager.CurrentStarsCount < 1)
            TinyMessageUtils.ShowTinyMessage(uiManager, Localization.GetTranslation("COMING_SOON"));
        else if (!leagueManager.CanShowPopup)
            TinyMessageUtils.ShowTinyMessage(uiManager, Localization.GetTranslation("NO_INTERNET_KEY"));
        else if (!leagueManager.IsNavBarButton)
            uiManager.Open<LeagueMenuPopup>().Forget();
        else if (shardMode)
            uiManager.Open<LeagueMenuTabPopup>(new LeaguePopupProperties { IsShardMode = true }).Forget();
        else
            uiManager.GetScreen<NavBarPanel>()?.SetTab(NavBarTabType.Leagues);
    }

    public void OpenLevelPopup(bool autoCloseOnRankUpFinish, Action? onClosed) =>
        uiManager.OpenSync<LeaguePopup>(
            new LeaguePopupProperties
            {
                AutoCloseOnRankUpFinish = autoCloseOnRankUpFinish,
                OnClosed = () => AfterCeremony(onClosed),
                OnFailedToShow = onClosed,
            }
        );

    internal Task OpenRankUpPopup(int previousLeagueIndex, int currentLeagueIndex) =>
        uiManager.Open<LeagueRankUpPopup>(new LeagueRankUpPopupProperties(previousLeagueIndex, currentLeagueIndex));

    internal bool IsRankUpPopupOpened() => uiManager.IsVisible<LeagueRankUpPopup>();

    public bool IsLevelPopupVisible() => uiManager.IsVisible<LeaguePopup>();

    public Wait WaitWhileLevelPopupIsOpened() => new WaitWhileScreenActive<LeaguePopup>(uiManager);

    /// <summary>Celebrates a promotion whose ceremony the player missed by closing the league's table too early.</summary>
    internal void OpenRankUpPopupOnceConfirmed(int previousLeagueIndex)
    {
        isCeremonyDue = true;
        App.Start(CelebrateOnceConfirmed(previousLeagueIndex));
    }

    internal void ShowSideButton(bool showHolderPanel) =>
        uiPreloader.RunWhenReady(() => uiSideButtonsController.AddButton<LeagueButtonPanel>(showHolderPanel));

    internal void UpdateTab() => uiManager.GetScreen<NavBarPanel>()?.UpdateTabsState();

    IEnumerator<Wait> CelebrateOnceConfirmed(int previousLeagueIndex)
    {
        yield return Wait.Frame;
        yield return Wait.Until(() => !leagueManager.IsConfirmingLeagueUp);
        isCeremonyDue = false;
        // The player may have started a level in the meantime. In that case, the next table that opens by itself brings the ceremony.
        if (leagueManager.CurrentLeagueIndex > previousLeagueIndex && !IsRankUpPopupOpened() && !IsLevelRunning)
            OpenRankUpPopup(previousLeagueIndex, leagueManager.CurrentLeagueIndex).Forget();
    }

    /// <summary>If a promotion's ceremony is still due, waits for it, because the ceremony would cover the next screen.</summary>
    void AfterCeremony(Action? goOn)
    {
        if (isCeremonyDue)
            App.Start(AwaitCeremony(goOn));
        else
            goOn?.Invoke();
    }

    IEnumerator<Wait> AwaitCeremony(Action? goOn)
    {
        double limit = Time.RealNow + ConfirmationPatience;
        yield return Wait.Until(() => !isCeremonyDue || Time.RealNow > limit);
        yield return Wait.Until(() => !uiManager.IsOpenPending<LeagueRankUpPopup>() && !IsRankUpPopupOpened());
        goOn?.Invoke();
    }
}
