using Tumbrix.Meta.Leaderboards.Screens;

namespace Tumbrix.Meta.PiggyRace.Screens;

/// <summary>The race's stages, one above the other, with the racers. The list can replay what the player has missed.</summary>
sealed class PiggyRaceTierMembersListView : View
{
    internal enum State
    {
        Current = 0,
        LastSeen = 1,
        Animating = 2,
    }

    const int StepCountOnTier = 10;
    const int MedalTiers = 3;

    /// <summary>At least this many stages are shown, even if nobody has reached the highest of them yet.</summary>
    const int LeastTiers = 6;
    const float UnreachedAlpha = 0.7f;

    /// <summary>The most faces that a stage shows.</summary>
    const int MostFaces = 6;
    const float LeastGap = 0.2f;

    /// <summary>Larger than <see cref="LeastGap"/>, because the player's face is larger than the others.</summary>
    const float PlayersGap = 0.3f;
    const float LastSeenToCurrentDelay = 2;
    const float StartDelayFactorPerPlace = 0.1f;
    const float MoveDurationPerTier = 1.5f;
    const float AdditionalMoveDuration = 0.5f;
    const float TierSwitchProgressOffset = 0.2f;
    const float LongestReplay = 20;

    /// <summary>
    /// If set, a replay doesn't move the racers on stages above the player's, and doesn't show the diamonds that racers add to the bowl.
    /// </summary>
    public bool FocusPlayerTier;

    Scroll tierScroll = null!;
    Repeat<PiggyRaceTierView> tiers = null!;
    Element poolParent = null!;

    readonly List<Racer> racers = [];
    readonly List<PiggyRaceMemberView> memberPool = [];
    int reachedTiers;

    /// <summary>Raised with a stage's index when a racer passes that stage during a replay.</summary>
    public event Action<int>? OnMemberTierUp;

    /// <summary>Raised when the player taps the list.</summary>
    public event Action? Hurried;

    /// <summary>Raised with the player's rank as the list shows it, also during a replay.</summary>
    public event Action<PiggyRaceRank>? PlayerMoved;

    public Func<int, int> GetTierReward { get; set; } = _ => 100;
    public State CurrentState { get; private set; }
    public PiggyRaceLeaderboardTable? CurrentLeaderboard { get; private set; }
    public PiggyRaceMemberView PlayerView => Player.View;

    Racer Player => racers[CurrentLeaderboard!.PlayerIndex];

    protected override Element Sketch() =>
        Stack(
                tierScroll = Scroll(tiers = Repeat<PiggyRaceTierView>().Gaps(8).FullWidth()).Grow().OnTap(() => Hurried?.Invoke()),
                poolParent = Stack().Hidden()
            )
            .Even();

    public void SetLeaderboard(PiggyRaceLeaderboardTable currentLeaderboard) => CurrentLeaderboard = currentLeaderboard;

    public void ShowCurrentState() => SetMembers(State.Current, TierTable(lastSeen: false).MaxTierIndex);

    public void ShowLastSeenState() => SetMembers(State.LastSeen, TierTable(lastSeen: true).MaxTierIndex);

    public void PrepareLastSeenToCurrentStateAnimation()
    {
        SetMembers(State.LastSeen, Math.Max(TierTable(lastSeen: true).MaxTierIndex, TierTable(lastSeen: false).MaxTierIndex));
        ScrollToPlayer();
    }

    public void ShowLastSeenAndAnimateToCurrentState()
    {
        StopAnimations();
        Start(Replay());
    }

    public void ScrollToPlayer()
    {
        Box.Rebuild();
        tierScroll.Reveal(Tier(Player.Shown.TierIndex));
    }

    public void StopAnimations()
    {
        StopAll();
        foreach (var racer in racers)
        {
            racer.Movement.Kill();
            racer.View.SetTrail(false);
        }
    }

    public override void Sample()
    {
        this.Sized(860, 940)
            .SetLeaderboard(SampleTables.Of(rows: 50, playerIndex: 11, step: 47).ToPiggyTable(tier => 250 + 60 * tier, (_, _) => false));
        ShowCurrentState();
    }

    static PiggyRaceRank Snapped(PiggyRaceRank rank) =>
        rank with
        {
            TierProgress = MathF.Floor(rank.TierProgress * StepCountOnTier) / StepCountOnTier,
        };

    PiggyRaceTierTable TierTable(bool lastSeen) =>
        PiggyRaceTables.ToPiggyTierTable(CurrentLeaderboard!.Members, CurrentLeaderboard.PlayerIndex, lastSeen);

    PiggyRaceTierView Tier(int index) => tiers.Rows[tiers.Rows.Count - 1 - Math.Clamp(index, 0, tiers.Rows.Count - 1)];

    void SetMembers(State state, int maxTierIndex)
    {
        StopAnimations();
        CurrentState = state;
        reachedTiers = maxTierIndex + 1;
        tiers.Fill(Enumerable.Range(0, Math.Max(reachedTiers, LeastTiers)).Reverse(), ShowTier);
        racers.Clear();
        memberPool.ForEach(view => poolParent.With(view));
        foreach (var (index, member) in CurrentLeaderboard!.Members.Index())
        {
            if (index == memberPool.Count)
                memberPool.Add(Views.Make<PiggyRaceMemberView>(poolParent.Transform).Straddle(Anchor.Center));
            var racer = new Racer(member, memberPool[index]) { Shown = member.Rank(lastSeen: state == State.LastSeen) };
            racer.View.SetAvatar(member.Avatar);
            racer.View.SetAsPlayer(index == CurrentLeaderboard.PlayerIndex);
            racers.Add(racer);
        }
        GiveFaces(areMoving: false);
        foreach (var racer in racers)
            Tier(racer.Shown.TierIndex).SetChildMember(racer.View, Snapped(racer.Shown).TierProgress + racer.Lead);
        RefreshMembers();
    }

    void ShowTier(PiggyRaceTierView view, int index)
    {
        int fromTop = reachedTiers - index;
        view.Faded(fromTop > 0 ? 1 : UnreachedAlpha).SetTierIndex(index);
        view.SetPrize(GetTierReward(index));
        view.SetRankType(fromTop is > 0 and <= MedalTiers ? (PiggyRaceTierView.RankType)fromTop : PiggyRaceTierView.RankType.Default);
    }

    IEnumerable<Racer> FromTheFirst() =>
        racers.OrderByDescending(racer => (racer.Shown.TierIndex, racer.Shown.TierProgress, racer == Player));

    /// <summary>
    /// Chooses whose faces are shown, because a stage doesn't have room for all of them. The player's face is always shown. During a
    /// replay, faces that are already shown take precedence over others.
    /// </summary>
    void GiveFaces(bool areMoving)
    {
        foreach (var stage in FromTheFirst().GroupBy(racer => racer.Shown.TierIndex).Select(stage => stage.ToList()))
        {
            int middle = Math.Max(0, stage.IndexOf(Player));
            bool hasPlayer = stage.Contains(Player);
            List<float> taken = [];
            foreach (
                var (index, racer) in stage
                    .Index()
                    .OrderBy(one => (one.Item != Player, areMoving && !one.Item.HasFace, one.Index > 0, Math.Abs(one.Index - middle)))
            )
            {
                float progress = areMoving ? racer.Shown.TierProgress : Snapped(racer.Shown).TierProgress;
                float share = areMoving && racer.HasFace ? 0.5f : 0.95f;
                bool IsCrowded() =>
                    taken
                        .Index()
                        .Any(other =>
                            MathF.Abs(other.Item - progress - racer.Lead) < share * (hasPlayer && other.Index == 0 ? PlayersGap : LeastGap)
                        );
                if (index == 0 && !areMoving && IsCrowded() && progress + PlayersGap <= 1)
                    racer.Lead = PlayersGap;
                racer.HasFace = taken.Count < MostFaces && !IsCrowded();
                if (racer.HasFace)
                    taken.Add(progress + racer.Lead);
            }
        }
    }

    /// <summary>
    /// Updates the racers' places and drawing order. Leaders are drawn in front of those behind them, and the player in front of all.
    /// </summary>
    void RefreshMembers()
    {
        var player = Player;
        int place = racers.Count;
        foreach (var racer in FromTheFirst().Reverse())
        {
            racer.View.IsShown = racer.HasFace;
            racer.View.SetPlace(--place);
            racer.Raise();
            if (racer == player)
                PlayerMoved?.Invoke(racer.Shown with { PlaceIndex = place });
        }
        player.Raise();
        for (int tier = 0; tier < tiers.Rows.Count; tier++)
        {
            Tier(tier).SetHasPlayer(!FocusPlayerTier && tier == player.Shown.TierIndex);
            Tier(tier).SetOthers(racers.Count(racer => !racer.HasFace && racer.Shown.TierIndex == tier));
        }
    }

    IEnumerator<Wait> Replay()
    {
        yield return Wait.Seconds(LastSeenToCurrentDelay);
        CurrentState = State.Animating;
        float delay = 0;
        foreach (var racer in racers)
            if (racer.Member.HasUpdateFromLastSeen && !(FocusPlayerTier && racer.Shown.TierIndex > Player.Shown.TierIndex))
                Move(racer, delay += StartDelayFactorPerPlace);
        for (double end = Time.Now + LongestReplay; Time.Now < end && racers.Exists(racer => racer.Movement.IsActive); )
        {
            GiveFaces(areMoving: true);
            RefreshMembers();
            yield return Wait.Frame;
        }

        // The replay rounds the racers' progress, so their places may still be wrong.
        if (!FocusPlayerTier)
            ShowCurrentState();
        CurrentState = State.Current;
    }

    void Move(Racer racer, float delay)
    {
        var start = Snapped(racer.Member.LastSeenRank);
        var finish = Snapped(racer.Member.CurrentRank);
        float seconds =
            MathF.Abs(PiggyRaceRank.RankToFloat(finish) - PiggyRaceRank.RankToFloat(start)) * MoveDurationPerTier + AdditionalMoveDuration;
        racer.Movement = Tween
            .Value(0, 1, seconds, part => Advance(racer, PiggyRaceRank.LerpRankExtended(start, finish, part, TierSwitchProgressOffset)))
            .Ease(Ease.InOutSine)
            .Delay(delay)
            .TiedTo(Object)
            .OnComplete(() => racer.View.SetTrail(false));
    }

    void Advance(Racer racer, PiggyRaceRank rank)
    {
        racer.Lead = Mathf.MoveTowards(racer.Lead, 0, Time.Delta * LeastGap);
        Tier(rank.TierIndex).SetChildMember(racer.View, rank.TierProgress + racer.Lead);
        if (racer == Player)
            racer.View.SetTrail(rank.TierProgress is > 0 and < 1);
        if (rank.TierProgress > 1 && racer.Shown.TierProgress <= 1)
            OnFinishLine(racer, rank.TierIndex);
        racer.Shown = rank;
    }

    void OnFinishLine(Racer racer, int tier)
    {
        OnMemberTierUp?.Invoke(tier);
        if (racer == Player)
            tierScroll.Reveal(Tier(tier + 1), glide: true);
        if (!FocusPlayerTier || tier == Player.Shown.TierIndex)
            Tier(tier).AnimateRankUp();
        if (!FocusPlayerTier)
            Tier(tier).SpawnCoinsReward(GetTierReward(tier));
    }

    sealed class Racer(PiggyRaceMember member, PiggyRaceMemberView view)
    {
        public PiggyRaceRank Shown;
        public Tween Movement;
        public bool HasFace;

        /// <summary>How far a stage's first racer is shown ahead of the true place, to keep clear of the player's face.</summary>
        public float Lead;

        public PiggyRaceMember Member => member;
        public PiggyRaceMemberView View => view;

        public void Raise() => view.Transform.SiblingIndex = view.Transform.Parent!.Children.Count - 1;
    }
}
