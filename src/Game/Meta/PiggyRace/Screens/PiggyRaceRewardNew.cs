/*
 * Lists the prizes of a race and, once it is over, lets the player claim. OnOpening notes whether
 * the race is over and shows either the claim button or the close button. Claim pays out and
 * closes, after the diamonds have flown if there are any. After closing, HandOver opens the
 * league's popup or returns to the race, and then releases the queue that OnClosing made wait.
 */
using Tumbrix.Gameplay.Fx;
using Tumbrix.Meta.Leaderboards.Screens;
using Tumbrix.Meta.Leagues;
using Tumbrix.Meta.Leagues.Screens;
using Tumbrix.Meta.Rewards.Screens;
using Tumbrix.Meta.Wallet;
using Tumbrix.Ui.Shared;

namespace Tumbrix.Meta.PiggyRace.Screens;

/// <summary>Shows what each place of the race pays. After the race, the player claims the prize here.</summary>
[OnLayer(ScreenLayer.Popups, LoadOnDemand = true)]
sealed class PiggyRaceRewardNew : PiggyRaceBackgroundScreen
{
    const int MostFlyingDiamonds = 90;
    const float HandOverDelay = 0.1f;

    PiggyRaceLeaderboardListView tierMemberListView = null!;
    PiggyRaceBowl bowl = null!;
    PiggyRaceModeMark mode = null!;
    Label placeText = null!;
    RewardRow playerPrizes = null!;

    [Inject]
    readonly ServerPiggyRaceManager serverPiggyRaceManager = null!;

    [Inject]
    readonly LeagueManager leagueManager = null!;

    [Inject]
    readonly LeaguePopupsController leaguePopupsController = null!;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    [Inject]
    readonly BurstEffectManager burstEffectManager = null!;

    /// <summary>
    /// Kept from the opening, so that the steps after a claim don't depend on what claiming does to
    /// the manager's state.
    /// </summary>
    bool isOver;
    bool shouldOpenPiggyPopup;

    /// <summary>
    /// The flag is static and outlives the screen. Without this, a reset between OnClosing and
    /// HandOver could leave it set.
    /// </summary>
    static PiggyRaceRewardNew() => App.OnReset += () => IsWaitingForLeagues = false;

    /// <summary>Whether the popup queue has to wait, because the league's popup may open first.</summary>
    public static bool IsWaitingForLeagues { get; private set; }

    protected override Element Sketch()
    {
        var panel = Framed(
            "PIGGY_RACE_REWARDS",
            Row(mode = Insert<PiggyRaceModeMark>(), bowl = Insert<PiggyRaceBowl>(), Space(210)).Gaps(12).High(300),
            Row(placeText = Title().Gold(), playerPrizes = Insert<RewardRow>()).Gaps(48),
            DarkWell(tierMemberListView = Insert<PiggyRaceLeaderboardListView>().FullWidth().High(670)).Pad(0, 6),
            ClaimButton = BigPush(Onward, "CLAIM")
        );
        CloseButton = panel.Close;
        return Stack(panel);
    }

    public override void Claim()
    {
        // Comes first, so that a second tap can't claim again while the diamonds fly.
        ClaimButton!.IsInteractable = false;
        if (!serverPiggyRaceManager.IsOver)
        {
            // Calls the base method because this class's Close would also ask for the race popup
            // to open.
            base.Close();
            return;
        }
        AudioManager.PlaySound("Reward");
        tierMemberListView.ScrollToPlayer();
        // Read before the claim, so the amount doesn't depend on the manager's state afterwards.
        // The cast drops any fraction.
        int diamonds = (int)serverPiggyRaceManager.GetPlayerRaceReward().Resources.GetValueOrDefault(InventoryType.Diamond);
        serverPiggyRaceManager.ClaimEventReward();
        UIManager.Close<PiggyRaceEventWidgetNew>();
        // A started flight closes the screen through its callback. Without diamonds, or if no
        // flight is returned, nothing else would close it.
        if (diamonds == 0 || FlyDiamonds(diamonds) is null)
            UI_Close();
    }

    public override void Close()
    {
        // Set before closing, because HandOver reads it to tell this way out from a claim.
        shouldOpenPiggyPopup = true;
        base.Close();
    }

    public override void Sample() =>
        Show(SampleTables.Of(rows: 50, playerIndex: 3, step: 140).ToPiggyTable(_ => 600, (_, _) => false), pool: 2840);

    protected override void OnOpening()
    {
        base.OnOpening();
        // Clears the choice of an earlier opening, in case the screen is shown again.
        shouldOpenPiggyPopup = false;
        isOver = serverPiggyRaceManager.IsOver;
        // Turns the button back on after an earlier Claim has disabled it.
        ClaimButton!.Hidden(!isOver).IsInteractable = true;
        CloseButton!.IsShown = !isOver;
        Show(serverPiggyRaceManager.CurrentPiggyTable!, serverPiggyRaceManager.GetDiamondsRewardSum(lastSeen: false));
    }

    protected override void OnClosing()
    {
        base.OnClosing();
        // Raised while the screen is still closing, so that the queue also waits through the delay
        // before HandOver.
        IsWaitingForLeagues = isOver;
    }

    /// <summary>
    /// The delay runs on real time, so a changed game speed doesn't stretch it.
    /// </summary>
    protected override void OnClosed() => Tween.After(HandOverDelay, HandOver).OnRealTime();

    /// <summary>
    /// The cap limits only the effect: a prize of 500 sends 90, while ClaimEventReward handles the
    /// prize itself.
    /// </summary>
    Sequence? FlyDiamonds(int diamonds) =>
        burstEffectManager.SendResourcesByTypeToInventory(
            InventoryType.Diamond,
            tierMemberListView.GetPlayerDiamondsTransform().Position,
            Math.Min(diamonds, MostFlyingDiamonds),
            UI_Close
        );

    /// <summary>
    /// PlayerIndex counts from 0, so index 3 reads #4. The same index and pool give the player's
    /// prizes above the list, which keeps them equal to the player's row.
    /// </summary>
    void Show(PiggyRaceLeaderboardTable table, int pool)
    {
        mode.Show(serverPiggyRaceManager.Category);
        bowl.SetPrize(pool, remoteConfigsManager.PiggyRaceConfig.TotalExpectedDiamondsInBowl);
        bowl.ShowRewardMultiplier(serverPiggyRaceManager.Prizes.Multiplier);
        placeText.Text = $"#{NumberText.Of(table.PlayerIndex + 1)}";
        playerPrizes.Show(serverPiggyRaceManager.Prizes.RewardFor(table.PlayerIndex, pool), this);
        tierMemberListView.SetMembers(table, pool);
        tierMemberListView.ScrollToPlayer();
    }

    /// <summary>
    /// A finished race leads only to a pending league rank-up. An unfinished one leads back to the
    /// race popup, if the player left through Close and the button is visible.
    /// </summary>
    void HandOver()
    {
        if (isOver && leagueManager.HasPendingRankUp)
            leaguePopupsController.OpenLevelPopup(autoCloseOnRankUpFinish: true, onClosed: null);
        else if (!isOver && shouldOpenPiggyPopup && serverPiggyRaceManager.IsVisibleButton)
            serverPiggyRaceManager.TryShowPopup();
        // Cleared last and on every path, or the queue would keep waiting when neither popup
        // opens.
        IsWaitingForLeagues = false;
    }
}
