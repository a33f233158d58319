/*
 * Shows the league's members and the progress to the next league, and picks on opening between a
 * replay and the current table. ShowClimb starts Replay for an unseen climb; Replay animates the
 * list from the old leaderboard, waits for a promotion to be confirmed and hands over to
 * Celebrate, which opens the rank-up popup and waits until it is gone. Closing early stops the
 * routine, and OnClosing and OnClosed then do the remaining steps. Subclasses have to build both
 * Promotion and Table in their layout, because opening uses the fields that these set.
 */
using Tumbrix.Meta.Leaderboards;
using Tumbrix.Meta.Leaderboards.Screens;
using Tumbrix.Meta.Rewards;
using Tumbrix.Ui.Shared;

namespace Tumbrix.Meta.Leagues.Screens;

/// <summary>The league's table. It replays the climb that the player has not seen yet. After a promotion, it opens the ceremony.</summary>
public abstract class LeagueTableScreen : CloseableScreen<LeaguePopupProperties>
{
    const float HurrySeconds = 3;

    Bar promotionBar = null!;
    LeagueChestTeasingRewards leagueChestTeasingRewards = null!;
    LeagueColorHandlerCompound leagueColorHandler = null!;

    [Inject]
    protected readonly LeagueManager LeagueManager = null!;

    [Inject]
    protected readonly LeaguePopupsController LeaguePopupsController = null!;

    [Inject]
    readonly RewardManager rewardManager = null!;

    readonly AnimationAccelerator animationAccelerator = new();
    Routine? rankUpRoutine;
    bool isLeagueUpConfirmPending;

    /// <summary>The league that the player has left, if the table has not finished showing the promotion.</summary>
    int? uncelebratedLeague;

    internal LeagueLeaderboardListView MemberList { get; private set; } = null!;

    protected LeagueHeader? LeagueHeader { get; set; }
    protected Button? LeaguesInfoButton { get; set; }

    /// <summary>Whether a promotion is still confirmed and celebrated if the player closes the table during the replay.</summary>
    protected virtual bool FinishesPromotionWhenClosed => true;

    public override void Sample()
    {
        ShowLeague(0);
        promotionBar.Show(37, 50);
        MemberList.SetMembers(SampleTables.Of(rows: 41, playerIndex: 4), leagueIndex: 0);
    }

    /// <summary>Builds the progress bar to the next league, with the chest at its end.</summary>
    protected Element Promotion()
    {
        leagueColorHandler = Object.Add<LeagueColorHandlerCompound>();
        return Row(Icon("currency/cup", 80), promotionBar = Bar().High(60), leagueChestTeasingRewards = Insert<LeagueChestTeasingRewards>())
            .Gaps(12)
            .Pad(16, 0)
            .High(130);
    }

    protected Element Table() => MemberList = Insert<LeagueLeaderboardListView>().FullWidth().Also(list => list.Hurried += Hurry);

    protected Button Info() => LeaguesInfoButton = IconPush(Neutral, "ui/info").OnTap(OnInfoClicked);

    protected void Hurry()
    {
        animationAccelerator.SetNormalSpeed();
        animationAccelerator.SpeedUpAnimations(HurrySeconds, fireAnimEvents: false);
    }

    protected override void OnOpening()
    {
        base.OnOpening();
        ShowClimb();
        LeagueManager.OnUpdateLeaderboard += ShowLateClimb;
        WhileOpen.OnClear(() => LeagueManager.OnUpdateLeaderboard -= ShowLateClimb);
    }

    /// <summary>
    /// The stopped routine no longer reaches the lines after its wait, so the confirmation and the
    /// info button, which Replay had turned off, are dealt with here.
    /// </summary>
    protected override void OnClosing()
    {
        base.OnClosing();
        rankUpRoutine?.Stop();
        MemberList.StopRankUpAnimation();
        if (FinishesPromotionWhenClosed)
            ConfirmLeagueUpOnce();
        LeaguesInfoButton?.IsInteractable = true;
    }

    /// <summary>
    /// uncelebratedLeague still has a value if Replay was stopped during a promotion before its
    /// wait ended. The popup that Celebrate would have opened is then requested here.
    /// </summary>
    protected override void OnClosed()
    {
        animationAccelerator.Dispose();
        if (FinishesPromotionWhenClosed && uncelebratedLeague is { } left)
            LeaguePopupsController.OpenRankUpPopupOnceConfirmed(left);
        uncelebratedLeague = null;
        isLeagueUpConfirmPending = false;
    }

    /// <summary>Replays the climb that the player has not seen yet, or shows the table as it is.</summary>
    void ShowClimb()
    {
        leagueChestTeasingRewards.RefreshState();
        if (LeagueManager.HasPendingRankUp)
            rankUpRoutine = Start(Replay(LeagueManager.PlayerRankUp!));
        else
            ShowCurrentLeague();
        // A replay under way goes on to Celebrate by itself. This start is for a chest still owed
        // with no replay playing, and takes the league below the current one as the one left.
        if (!MemberList.IsRankUpPlaying && LeagueManager.IsChestOwed)
            rankUpRoutine = Start(Celebrate(LeagueManager.CurrentLeagueIndex - 1));

        // This call comes last, because it overwrites the place from which the replay starts.
        LeagueManager.SetSeenPlayerRankedUp();
    }

    /// <summary>Cups that the player has won on another device may arrive while the table is open.</summary>
    void ShowLateClimb()
    {
        // A running Replay or Celebrate is left alone, since ShowClimb could start a second
        // routine beside it.
        if (rankUpRoutine is not { IsRunning: true } && LeagueManager.HasPendingRankUp)
            ShowClimb();
    }

    IEnumerator<Wait> Replay(RankUpInfo climb)
    {
        int league = climb.PreviousLeagueIndex;
        isLeagueUpConfirmPending = climb.IsLeagueUp;
        if (climb.IsLeagueUp)
        {
            rewardManager.GetLeagueChestReward(recalculate: true);
            uncelebratedLeague = league;
        }
        LeaguesInfoButton?.IsInteractable = false;
        ShowLeague(league);
        MemberList.SetMembers(climb.PreviousLeaderboard, league);
        MemberList.PlayRankUpAnimation(
            climb.PreviousPlayerIndex,
            climb.PreviousPlayerStars,
            LeagueManager.CurrentStarsCount,
            animationAccelerator,
            canBeginAnimation: () => IsShown,
            onPreFinish: ConfirmLeagueUpOnce
        );
        // onPreFinish starts the confirmation, so both conditions are needed: the league index
        // read below must be the one after the confirmation.
        yield return Wait.Until(() => !MemberList.IsRankUpPlaying && !LeagueManager.IsConfirmingLeagueUp);
        uncelebratedLeague = null;
        // Storing the new routine lets OnClosing stop it and ShowLateClimb see that it runs. After
        // a climb from league 2 to 3, Celebrate gets 3 - 1 = 2.
        if (LeagueManager.CurrentLeagueIndex > league || LeagueManager.IsChestOwed)
            rankUpRoutine = Start(Celebrate(LeagueManager.CurrentLeagueIndex - 1));
        else
            Finish();
    }

    IEnumerator<Wait> Celebrate(int previousLeague)
    {
        ShowCurrentLeague();
        LeagueManager.SetSeenPlayerRankedUp();
        yield return Wait.Until(() => IsShown);
        LeaguePopupsController.OpenRankUpPopup(previousLeague, LeagueManager.CurrentLeagueIndex).Forget();
        // Opening the popup is not awaited, so the first condition covers the time before it is
        // shown. Without it, the wait could end before the popup appears.
        yield return Wait.Until(() => !UIManager.IsOpenPending<LeagueRankUpPopup>() && !LeaguePopupsController.IsRankUpPopupOpened());
        leagueChestTeasingRewards.RefreshState();
        Finish();
    }

    void Finish()
    {
        LeaguesInfoButton?.IsInteractable = true;
        if (Properties?.AutoCloseOnRankUpFinish == true)
            UI_Close();
    }

    /// <summary>
    /// Reached from the end of the list's animation and from OnClosing. Clearing the flag keeps the
    /// second call from confirming again.
    /// </summary>
    void ConfirmLeagueUpOnce()
    {
        if (isLeagueUpConfirmPending && !LeagueManager.IsConfirmingLeagueUp)
            LeagueManager.ConfirmLeagueUp();
        isLeagueUpConfirmPending = false;
    }

    void ShowCurrentLeague()
    {
        ShowLeague(LeagueManager.CurrentLeagueIndex);
        MemberList.SetMembers(LeagueManager.CurrentLeaderboardTable ?? new(), LeagueManager.CurrentLeagueIndex);
        MemberList.ScrollToPlayer();
    }

    /// <summary>
    /// The bar runs from the cup limit of the league below to PromotionStars: with 100 and 300, 150
    /// cups fill (150 - 100) / 200 = 0.25. For league 0, ElementAtOrDefault(-1) gives null and the
    /// floor is 0. The divisor is at least 1, so equal limits do not divide by zero. The top league
    /// has no next one, so its bar is full and its caption shows the cups alone.
    /// </summary>
    void ShowLeague(int index)
    {
        LeagueHeader?.Refresh(index);
        leagueColorHandler.Refresh(index);
        int cups = LeagueManager.CurrentStarsCount;
        int floor = LeagueManager.LeagueTierConfigsAll.ElementAtOrDefault(index - 1)?.Leaderboard.MaxStarsCount ?? 0;
        bool isTop = index == LeagueManager.LeagueTierConfigsAll.Count - 1;
        promotionBar.Show(cups, LeagueManager.PromotionStars).Value = isTop
            ? 1
            : (cups - floor) / Math.Max(1f, LeagueManager.PromotionStars - floor);
        if (isTop)
            promotionBar.Caption.Show(cups);
    }

    /// <summary>
    /// Equal indexes make IsRankUp false, so the popup shows the list without a celebration.
    /// </summary>
    void OnInfoClicked() =>
        LeaguePopupsController.OpenRankUpPopup(LeagueManager.CurrentLeagueIndex, LeagueManager.CurrentLeagueIndex).Forget();
}
