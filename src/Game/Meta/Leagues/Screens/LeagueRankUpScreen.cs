/*
 * Opens in one of two ways, chosen by IsRankUp of the properties. Without a promotion, OnOpening
 * goes straight to ShowLadder, and Explain then alternates two texts until the screen closes. With
 * one, RankUpAnimation plays first and calls ShowLadder when it ends; the avatar then moves to its
 * new row, the praise fades in and the owed chests open. Subclasses supply the top element and the
 * popup that shows a chest.
 */
using System.Globalization;
using Tumbrix.Meta.Chests;
using Tumbrix.Meta.Chests.Screens;
using Tumbrix.Ui.Shared;

namespace Tumbrix.Meta.Leagues.Screens;

/// <summary>Lists all leagues and marks the player's league. After a promotion, a celebration comes first and a chest last.</summary>
abstract class LeagueRankUpScreen : CloseableScreen<LeagueRankUpPopupProperties>
{
    /// <summary>
    /// Counted from ShowLadder. The avatar starts to move at 0.5 s and arrives at 1.5 s, just as
    /// the praise begins to fade in. The chest opens at 2.2 s, and the close button returns at
    /// about 2.9 s (1.5 + 0.5 + 0.4 + 0.5). Changing one of these times shifts it against the
    /// others.
    /// </summary>
    const float ChestDelay = 2.2f;
    const float StepDelay = 0.5f;
    const float StepSeconds = 1;
    const float PraiseDelay = 1.5f;
    const float PraiseFade = 0.5f;
    const float TextSeconds = 3;
    const float HurrySeconds = 0.1f;

    RankUpAnimation rankAnimator = null!;
    Element uiContainer = null!;
    Scroll scrollRect = null!;
    Repeat<LeagueRankItem> ranks = null!;
    LeaguePlayerProfileView playerProfileView = null!;
    Label praiseText = null!;
    ChestPicture chest = null!;
    Button closeButton = null!;
    Element raycastLocker = null!;
    LeagueColorHandlerCompound colorHandler = null!;

    [Inject]
    readonly LeagueManager leagueManager = null!;

    readonly AnimationAccelerator animationAccelerator = new();
    Routine? explaining;
    Tween leagueChestDelayedCall;
    bool isLeagueChestPending;

    /// <summary>
    /// Stays null in a subclass whose Top inserts no header, so its uses need the null check.
    /// </summary>
    protected LeagueHeader? LeagueHeader { get; set; }
    protected internal override UITransition? Transition => null;
    protected virtual bool HasCloseButton => true;

    /// <summary>Whether closing the screen early opens the chest at once, instead of after its delay.</summary>
    protected abstract bool OpensChestOnClosing { get; }

    IReadOnlyList<LeagueTierSkin> Skins => leagueManager.LeagueTierSkinsAll;
    LeagueLadder Ladder => new(Skins.Count, leagueManager.LeagueTierDatasAll);

    protected override Element Sketch()
    {
        colorHandler = Object.Add<LeagueColorHandlerCompound>();
        return Stack(
            LeagueWall.Sketch(),
            uiContainer = Column(
                    Top(),
                    praiseText = Text().Outlined().Sized(960, 110),
                    DarkWell(
                            scrollRect = Scroll(
                                ranks = Repeat<LeagueRankItem>().Gaps(6).FullWidth(),
                                playerProfileView = Insert<LeaguePlayerProfileView>()
                                    .Straddle(Anchor.TopRight, 76)
                                    .Also(it => it.Transform.LocalScale = new(0.84f))
                            )
                        )
                        .Pad(16, 8)
                        .Grow(),
                    Stack(
                            closeButton = Closeable(BigPush(Onward, "CONTINUE")),
                            chest = Chest(ChestType.LeagueChest.PictureName(), 190).Hidden()
                        )
                        .High(190)
                )
                .Gaps(12)
                .Pad(Sizes.Edge, 50, Sizes.Edge, 24)
                .Grow(),
            raycastLocker = Stack().Cover().OnTap(() => animationAccelerator.SpeedUpAnimations(HurrySeconds, fireAnimEvents: false)),
            rankAnimator = Insert<RankUpAnimation>()
        );
    }

    public override void Sample()
    {
        colorHandler.Refresh(3);
        ShowLadder(
            new(3, 3),
            new LeagueLadder(Skins.Count, [.. Skins.Select((_, i) => new LeagueTierData { ShownMembersCount = 184 / (1 + i * i) })])
        );
    }

    protected abstract Element Top();

    protected abstract void OpenChest(OpenChestPopupProperties chestProperties);

    protected override void OnOpening()
    {
        base.OnOpening();
        var climb = Properties!;
        // Set before the animation, so that closing the screen during the celebration still finds
        // the chest pending.
        isLeagueChestPending = climb.IsRankUp;
        colorHandler.Refresh(climb.CurrentLeagueIndex);
        SetInteractive(false);
        if (!climb.IsRankUp)
        {
            ShowLadder(climb, Ladder);
            return;
        }
        uiContainer.Faded(0);
        rankAnimator.Hidden(false).Show(Skins[climb.PreviousLeagueIndex], Skins[climb.CurrentLeagueIndex]);
        rankAnimator.Play(() => ShowLadder(climb, Ladder));
    }

    /// <summary>
    /// Explain loops without end and has to be stopped here. The delayed chest call does not get
    /// this screen's tag as the other tweens do, so it is killed separately, and just when the
    /// chest is opened at once in its place.
    /// </summary>
    protected override void OnClosing()
    {
        base.OnClosing();
        explaining?.Stop();
        animationAccelerator.Dispose();
        Tween.KillAll(this);
        if (!OpensChestOnClosing)
            return;
        leagueChestDelayedCall.Kill();
        OpenLeagueChestIfPending();
    }

    protected override void OnClosed() => ranks.Clear();

    void ShowLadder(LeagueRankUpPopupProperties climb, LeagueLadder ladder)
    {
        rankAnimator.Hidden();
        uiContainer.FadeIn();
        LeagueHeader?.Refresh(climb.CurrentLeagueIndex);
        LeagueHeader?.Arrive();
        ranks.Fill(Enumerable.Range(0, Skins.Count).Reverse(), (row, league) =>
            row.RefreshUI(Skins[league], ladder.Text(league), ladder.Fill(league), isPlayers: league == climb.CurrentLeagueIndex)
        );
        if (Skins.Count == 0)
            return;
        // Reveal and HeightOf read the places of the rows just filled, so the layout has to be
        // computed first.
        Box.Rebuild();
        scrollRect.Reveal(RowOf(climb.CurrentLeagueIndex));
        playerProfileView.SetAvatar(leagueManager.PlayerAvatar);
        playerProfileView.Box.Position = playerProfileView.Box.Position with { Y = HeightOf(climb.PreviousLeagueIndex) };

        var table = leagueManager.CurrentLeaderboardTable ?? new();
        string percent = ladder
            .TopPercent(climb.PreviousLeagueIndex, table.PlayerIndex, table.Members.Count)
            .ToString(Constants.League.RankUpBetterThanUsersPercentFormat, CultureInfo.InvariantCulture);
        if (!climb.IsRankUp)
        {
            explaining = Start(Explain(percent));
            return;
        }
        var step = playerProfileView.Box.MoveYTo(HeightOf(climb.CurrentLeagueIndex), StepSeconds).Delay(StepDelay).Ease(Ease.InOutBack);
        animationAccelerator.RegisterTween(step.OnRealTime().Tag(this));
        animationAccelerator.RegisterTween(Praise(percent));
        chest.Arrive();
        leagueChestDelayedCall = Tween.After(ChestDelay, OpenLeagueChestIfPending).OnRealTime();
        animationAccelerator.RegisterTween(leagueChestDelayedCall);
    }

    /// <summary>
    /// The rows run from the highest league down, so the index is mirrored: with 10 leagues, league
    /// 3 is in row 10 - 1 - 3 = 6.
    /// </summary>
    LeagueRankItem RowOf(int league) => ranks.Rows[Skins.Count - 1 - league];

    /// <summary>
    /// The avatar view is anchored to the top right, so its Y counts from the top edge. A row
    /// center at 1400 in content 2000 high gives 1400 - 2000 = -600.
    /// </summary>
    float HeightOf(int league) => scrollRect.Content.Box.FromWorld(RowOf(league).Box.WorldCenter).Y - scrollRect.Content.Box.Rect.Height;

    Sequence Praise(string percent)
    {
        praiseText.Say("RANK_UP_PRAISE", percent).Renderer.Alpha = 0;
        return Tween
            .Sequence()
            .AppendInterval(PraiseDelay)
            .Append(praiseText.Renderer.FadeTo(1, PraiseFade))
            .Append(praiseText.Transform.PunchScale(new(0.25f), 0.4f, vibrato: 2, elasticity: 0.5f))
            .AppendInterval(PraiseFade)
            .AppendCallback(() => SetInteractive(true))
            .OnRealTime()
            .Tag(this);
    }

    /// <summary>
    /// Never ends by itself. Interaction is allowed at once, since there is no celebration to wait
    /// for. The first text is RANK_UP_TEXT, and RANK_UP_PRAISE then takes turns with it.
    /// </summary>
    IEnumerator<Wait> Explain(string percent)
    {
        SetInteractive(true);
        for (bool isPraise = false; ; isPraise = !isPraise)
        {
            praiseText.Say(isPraise ? "RANK_UP_PRAISE" : "RANK_UP_TEXT", percent).Renderer.Alpha = 0;
            yield return Fade(1, Motions.ArriveSeconds);
            yield return Wait.RealSeconds(TextSeconds);
            yield return Fade(0, Motions.ArriveSeconds);
        }
    }

    Wait Fade(float alpha, float seconds) => praiseText.Renderer.FadeTo(alpha, seconds).OnRealTime().Tag(this).Done;

    /// <summary>
    /// While the locker covers the screen, a tap hurries the animations instead of reaching what
    /// lies below. The button stays hidden if HasCloseButton is false, even when interaction is
    /// allowed.
    /// </summary>
    void SetInteractive(bool isInteractive)
    {
        closeButton.IsShown = isInteractive && HasCloseButton;
        raycastLocker.IsShown = !isInteractive;
    }

    /// <summary>
    /// Reached from the delayed tween and from OnClosing. The first call clears the flag, so a
    /// second one opens nothing.
    /// </summary>
    void OpenLeagueChestIfPending()
    {
        if (isLeagueChestPending)
            OpenOwedChests();
        isLeagueChestPending = false;
        chest.Hidden();
    }

    /// <summary>
    /// Passes itself as onClosed, so that a closed chest popup leads to another look at
    /// IsChestOwed. The chain ends once nothing is owed.
    /// </summary>
    void OpenOwedChests()
    {
        if (leagueManager.IsChestOwed)
            OpenChest(new(ChestType.LeagueChest, chest.Transform.Position, onClosed: OpenOwedChests));
    }
}
