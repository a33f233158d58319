/*
 * Shows the player's avatar and lets a tap lead to the league's menu popup. Refresh sets the
 * avatar and also runs on LeagueUserEditedSignal, so an edited profile shows without reopening the
 * screen. OpenTable asks CanOpen at the time of the tap and does nothing if it is false.
 */
using Tumbrix.Ui.Shared;
using Tumbrix.Ui.Shared.Navigation;

namespace Tumbrix.Meta.Leagues.Screens;

/// <summary>The player's avatar. A tap opens the league's table.</summary>
[Unused("no screen has one")]
sealed class LeagueStarsWidget : LiveView
{
    /// <summary>Whether the widget belongs to the tournament, where a tap does nothing.</summary>
    public bool IsTournamentWidget;

    LeaguePlayerProfileView avatar = null!;

    [Inject]
    readonly InventoryAboveController inventoryAboveController = null!;

    [Inject]
    readonly LeagueManager leagueManager = null!;

    [Inject]
    readonly IUiManager uiManager = null!;

    [Inject]
    readonly GameStateManager gameStateManager = null!;

    [Inject]
    readonly LeaguePopupsController leaguePopupsController = null!;

    /// <summary>
    /// Worked out anew on each tap. The conditions must hold together, while the game state may be
    /// either Waiting or LevelComplete, as the "or" joins just these two patterns.
    /// </summary>
    bool CanOpen =>
        !IsTournamentWidget
        && leagueManager is { IsFeatureEnabled: true, IsLeaguePopupActive: false }
        && gameStateManager.ActiveState is GameState.Waiting or GameState.LevelComplete
        && !inventoryAboveController.IsInventoryAbove
        && uiManager.IsVisible<NavBarPanel>()
        && Network.IsReachable;

    protected override Element Sketch() => Tappable(avatar = Insert<LeaguePlayerProfileView>()).OnTap(OpenTable);

    protected override void Listen(Subscriptions subscriptions) =>
        subscriptions.Add(SignalHub.Get<LeagueUserEditedSignal>(), (_, _) => Refresh());

    protected override void Refresh() => avatar.SetAvatar(leagueManager.PlayerAvatar);

    void OpenTable()
    {
        if (CanOpen)
            leaguePopupsController.OpenMenuPopup(shardMode: false);
    }
}
