using Tumbrix.Ui.Shared;
using Tumbrix.Ui.Shared.Navigation;
using Tumbrix.Ui.Shared.Toasts;

namespace Tumbrix.Meta.Leagues.Screens;

/// <summary>Decides which of the league's screens opens.</summary>
public sealed class LeaguePopupsController
{
    [Inject]
    readonly IUiManager uiManager = null!;

    public void OpenMenuPopup(bool shardMode) => TinyMessageUtils.ShowTinyMessage(uiManager, Localization.GetTranslation("COMING_SOON"));

    public void OpenLevelPopup(bool autoCloseOnRankUpFinish, Action? onClosed) => onClosed?.Invoke();

    internal void ShowSideButton(bool showHolderPanel) { }

    internal void UpdateTab() => uiManager.GetScreen<NavBarPanel>()?.UpdateTabsState();
}
