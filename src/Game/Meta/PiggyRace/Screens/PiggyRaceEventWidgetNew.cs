/*
 * Shows the player's stage with its racers, a timer and a button to the full race popup, as long
 * as the player is in the race and not in a level. Refresh is the entry point: it closes the panel
 * when those conditions fail, and otherwise draws the list and starts the coin shower. Without a
 * connection, a message takes the place of the list.
 */
using Tumbrix.Gameplay.Levels.Rewards;
using Tumbrix.Ui.Shared;

namespace Tumbrix.Meta.PiggyRace.Screens;

/// <summary>A small panel that shows the player's own stage of the race. At present, nothing in the game opens it.</summary>
[OnLayer(ScreenLayer.Panels, order: 36, LoadOnDemand = true)]
public sealed class PiggyRaceEventWidgetNew : GameScreen
{
    PiggyRaceTierMembersListView membersListView = null!;
    Button piggyRaceOpenButton = null!;
    Countdown timer = null!;
    Label noInternetText = null!;
    PiggyCoinShower shower = null!;

    [Inject]
    readonly ServerPiggyRaceManager serverPiggyRaceManager = null!;

    [Inject]
    readonly GameStateManager gameStateManager = null!;

    [Inject]
    readonly LevelResourceManager levelResourceManager = null!;

    bool IsInLevel => gameStateManager.ActiveState is GameState.StartPlay or GameState.Playing;

    protected override Element Sketch() =>
        Stack(
            Tile(
                    "dark",
                    Row(
                        Icon("piggy/pig", 110),
                        Strong("PIGGY_RACE_TITLE"),
                        Space(),
                        timer = Countdown(),
                        piggyRaceOpenButton = IconPush(Onward, "ui/next").OnTap(OnOpenClicked)
                    ),
                    membersListView = Insert<PiggyRaceTierMembersListView>()
                        .FullWidth()
                        .High(PiggyRaceTierView.Height)
                        .Also(it => it.FocusPlayerTier = true),
                    noInternetText = Text("NO_INTERNET_KEY").Hidden()
                )
                .Wide(900)
                .Pin(Anchor.Top, y: 420),
            shower = Insert<PiggyCoinShower>().Straddle(Anchor.Center).Hidden()
        );

    internal void Refresh()
    {
        if (IsInLevel || serverPiggyRaceManager.State != PiggyRaceEventState.PlayerInEvent)
        {
            UI_Close();
            return;
        }
        Show();
        // Offline, Show returns before it fills the list, so there may be no player row to fly to.
        // The count stays as it is for a later Refresh.
        if (levelResourceManager.CollectedInLevelPiggyCoins <= 0 || !Network.IsReachable)
            return;
        Start(shower.Play(levelResourceManager.CollectedInLevelPiggyCoins, membersListView.PlayerView.Transform));
        // Cleared once the shower has received the amount, so that the next Refresh does not show
        // the same coins again.
        levelResourceManager.CollectedInLevelPiggyCoins = 0;
    }

    public override void Sample()
    {
        membersListView.Sample();
        membersListView.FullWidth().High(PiggyRaceTierView.Height).ScrollToPlayer();
        timer.Show(TimeSpan.FromHours(31));
    }

    protected override void OnOpening()
    {
        timer.BindTimer(serverPiggyRaceManager.CurrentTimer);
        // Hidden before Refresh, because Refresh may start the shower, and Play makes it visible
        // itself.
        shower.IsShown = false;
        Refresh();
    }

    protected override void OnUpdate()
    {
        // Refresh checks for a level only when it is called, so this closes a panel that is still
        // visible when a level starts.
        if (IsInLevel && IsVisible)
            UI_Close();
    }

    protected override void OnClosing()
    {
        // Stops what Show may have started, and releases the timer bound in OnOpening.
        membersListView.StopAnimations();
        timer.UnbindTimer();
    }

    void Show()
    {
        bool isOnline = Network.IsReachable;
        noInternetText.IsShown = !isOnline;
        membersListView.IsShown = piggyRaceOpenButton.IsInteractable = isOnline;
        if (!isOnline)
            return;
        // Set before ShowPresent hands over the leaderboard, so that the list can already ask for
        // rewards when it draws the stages.
        membersListView.GetTierReward = serverPiggyRaceManager.GetRewardForTier;
        // The list needs the current table first. Only when some racer has an update does it go
        // back to the last seen state and animate forward from there.
        ShowPresent();
        if (!serverPiggyRaceManager.CurrentPiggyTable!.AnyUpdates)
            return;
        membersListView.PrepareLastSeenToCurrentStateAnimation();
        membersListView.ShowLastSeenAndAnimateToCurrentState();
    }

    void ShowPresent()
    {
        membersListView.SetLeaderboard(serverPiggyRaceManager.CurrentPiggyTable!);
        membersListView.ShowCurrentState();
        membersListView.ScrollToPlayer();
    }

    void OnOpenClicked()
    {
        serverPiggyRaceManager.ShowEventPopup();
        // Draws the current state directly, without the animation from the last seen one.
        ShowPresent();
    }
}
