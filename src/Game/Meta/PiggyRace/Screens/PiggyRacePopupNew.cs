/*
 * Ties the list of stages to the bowl, the player's place and the coins. OnOpening fills
 * everything from the current table. If there are updates, it prepares the last seen state and
 * OnOpened starts the replay, whose events then drive the bowl and the standing. A tap on the list
 * skips to the present, and closing stops the timer and the animations.
 */
using Tumbrix.Meta.PiggyRace.Server;
using Tumbrix.Ui.Shared;

namespace Tumbrix.Meta.PiggyRace.Screens;

/// <summary>Shows the player's race: its stages, and the bowl that fills when racers pass a stage.</summary>
[OnLayer(ScreenLayer.Popups, LoadOnDemand = true)]
sealed class PiggyRacePopupNew : AbstractPopup
{
    PiggyRaceTierMembersListView tierMemberListView = null!;
    PiggyRaceBowl bowl = null!;
    PiggyRaceModeMark mode = null!;
    Label placeText = null!;
    Counter coins = null!;
    Countdown timer = null!;
    Label raceID = null!;
    Button rulesButton = null!;
    Button rewardButton = null!;

    [Inject]
    readonly ServerPiggyRaceManager serverPiggyRaceManager = null!;

    [Inject]
    readonly PiggyRaceBackendManager piggyRaceBackendManager = null!;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    protected override Element Sketch()
    {
        var panel = Panel(
            "PIGGY_RACE_TITLE",
            Row(
                    mode = Insert<PiggyRaceModeMark>(),
                    bowl = Insert<PiggyRaceBowl>(),
                    Column(placeText = Heading(), coins = Counter("currency/piggy-coin").Wide(220), timer = Countdown()).Gaps(8).Wide(230)
                )
                .Gaps(6)
                .High(300),
            DarkWell(tierMemberListView = Insert<PiggyRaceTierMembersListView>().FullWidth().High(928)).Pad(8, 6),
            Row(
                rulesButton = Push(Neutral, "PIGGY_RACE_RULES", "ui/info").Wide(390).OnTap(() => Leave<PiggyRaceLaunchScreen>(new(true))),
                rewardButton = Push(Neutral, "PIGGY_RACE_REWARDS", "ui/gift").Wide(430).OnTap(() => Leave<PiggyRaceRewardNew>(null))
            ),
            raceID = Small().Faded(0.6f).Pin(Anchor.Bottom, y: 24)
        );
        CloseButton = panel.Close.Hidden(false);
        // During a replay, each stage that a racer passes sends its reward to the bowl. The list
        // belongs to this popup, so the handlers stay subscribed.
        tierMemberListView.OnMemberTierUp += tier => bowl.SpawnPrize(serverPiggyRaceManager.GetRewardForTier(tier));
        tierMemberListView.Hurried += SkipReplay;
        tierMemberListView.PlayerMoved += ShowStanding;
        return Stack(panel.Dark().Ribboned("pink").Gaps(16));
    }

    public override void Sample()
    {
        // The list asks for the rewards while it fills its stages, so the function is set first.
        tierMemberListView.GetTierReward = serverPiggyRaceManager.GetRewardForTier;
        tierMemberListView.Sample();
        bowl.Sample();
        raceID.Text = $"{Localization.GetTranslation("RACE_ID")} 555517";
        timer.Show(TimeSpan.FromHours(31));
    }

    protected override void OnOpening()
    {
        base.OnOpening();
        // A current table must exist before this popup opens.
        var table = serverPiggyRaceManager.CurrentPiggyTable!;
        timer.BindTimer(serverPiggyRaceManager.CurrentTimer);
        mode.Show(serverPiggyRaceManager.Category);
        bowl.ShowRewardMultiplier(serverPiggyRaceManager.Prizes.Multiplier);
        raceID.Text = piggyRaceBackendManager.CachedData is { } race
            ? $"{Localization.GetTranslation("RACE_ID")} {NumberText.Of(race.RaceId)}"
            : "";
        tierMemberListView.GetTierReward = serverPiggyRaceManager.GetRewardForTier;
        // ShowPool reads the list's CurrentLeaderboard, so the table has to be set before it.
        tierMemberListView.SetLeaderboard(table);
        // With updates to replay, the bowl starts at the last seen sum, and the replayed stages
        // add to it.
        ShowPool(lastSeen: table.AnyUpdates);
        if (table.AnyUpdates)
            tierMemberListView.PrepareLastSeenToCurrentStateAnimation();
        else
            ShowPresent();
    }

    protected override void OnOpened()
    {
        // A tap during the opening has already switched the list to Current, and then no replay
        // starts.
        if (tierMemberListView.CurrentState == PiggyRaceTierMembersListView.State.LastSeen)
            tierMemberListView.ShowLastSeenAndAnimateToCurrentState();
        serverPiggyRaceManager.SetSeenMembersProgress(force: false);
    }

    protected override void OnClosed()
    {
        timer.UnbindTimer();
        tierMemberListView.StopAnimations();
    }

    /// <summary>
    /// Runs whenever the list refreshes its racers, so place and coins follow the replay.
    /// PlaceIndex 0 reads #1.
    /// </summary>
    void ShowStanding(PiggyRaceRank rank)
    {
        placeText.Text = $"#{NumberText.Of(rank.PlaceIndex + 1)}";
        coins.Amount.Show(rank.CurrencyAmount);
    }

    void SkipReplay()
    {
        // Does nothing once the list shows the present. Before that, it also cuts short a replay
        // that is still waiting to begin.
        if (tierMemberListView.CurrentState != PiggyRaceTierMembersListView.State.Current)
            ShowPresent();
    }

    void ShowPresent()
    {
        // A skipped replay doesn't raise its remaining stage events, so the bowl is set to the
        // full current sum here.
        ShowPool(lastSeen: false);
        // This also stops a running replay. It comes before the scroll, which looks for the stage
        // where the player is shown.
        tierMemberListView.ShowCurrentState();
        tierMemberListView.ScrollToPlayer();
    }

    void ShowPool(bool lastSeen) =>
        bowl.SetPrize(
            serverPiggyRaceManager.Prizes.GetDiamondsRewardSum(tierMemberListView.CurrentLeaderboard!, lastSeen),
            remoteConfigsManager.PiggyRaceConfig.TotalExpectedDiamondsInBowl
        );

    /// <summary>
    /// Closes this popup before it asks for the next screen, and doesn't wait for that screen to
    /// open.
    /// </summary>
    void Leave<TScreen>(ScreenWithBoolProperties? properties)
        where TScreen : UIScreenBase
    {
        UI_Close();
        UIManager.Open<TScreen>(properties).Forget();
    }
}
