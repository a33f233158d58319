using Tumbrix.Ui.Shared;
using Tumbrix.Ui.Shared.Navigation;
using Tumbrix.Ui.Shared.SideButtons;
using Tumbrix.Ui.Shared.Toasts;

namespace Tumbrix.Meta.Leagues.Screens;

/// <summary>Decides which of the league's screens opens.</summary>
public sealed class LeaguePopupsController
{
    [Inject]
    readonly IUiManager uiManager = null!;

    [Inject]
    readonly UiPreloader uiPreloader = null!;

    [Inject]
    readonly UISideButtonsController uiSideButtonsController = null!;

    [Inject]
    readonly LeagueManager leagueManager = null!;

    /// <param name="shardMode">The player comes from the list of where a reward is found.</param>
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
                OnClosed = onClosed,
                OnFailedToShow = onClosed,
            }
        );

    public Task OpenRankUpPopup(int previousLeagueIndex, int currentLeagueIndex) =>
        uiManager.Open<LeagueRankUpPopup>(new LeagueRankUpPopupProperties(previousLeagueIndex, currentLeagueIndex));

    public bool IsRankUpPopupOpened() => uiManager.IsVisible<LeagueRankUpPopup>();

    public bool IsLevelPopupVisible() => uiManager.IsVisible<LeaguePopup>();

    public Wait WaitWhileLevelPopupIsOpened() => new WaitWhileScreenActive<LeaguePopup>(uiManager);

    /// <summary>For a table that was closed before its promotion had been celebrated.</summary>
    internal IEnumerator<Wait> OpenRankUpPopupOnceConfirmed(int previousLeagueIndex)
    {
        yield return Wait.Frame;
        yield return Wait.Until(() => !leagueManager.IsConfirmingLeagueUp);
        if (leagueManager.CurrentLeagueIndex > previousLeagueIndex && !IsRankUpPopupOpened())
            OpenRankUpPopup(previousLeagueIndex, leagueManager.CurrentLeagueIndex).Forget();
    }

    internal void ShowSideButton(bool showHolderPanel) =>
        uiPreloader.RunWhenReady(() => uiSideButtonsController.AddButton<LeagueButtonPanel>(showHolderPanel));

    internal void UpdateTab() => uiManager.GetScreen<NavBarPanel>()?.UpdateTabsState();
}
