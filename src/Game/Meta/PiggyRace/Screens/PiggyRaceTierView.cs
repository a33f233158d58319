/*
 * Draws one stage's row and the number that floats up from its prize. The owner feeds the row
 * through separate setters, each changing only its own part of what Sketch built. SetChildMember
 * hangs a racer's face on the track, while SetOthers shows a count in place of faces.
 * AnimateRankUp pulses the stage's badge, and SpawnCoinsReward makes a PiggyRaceTierReward, which
 * plays once and then destroys itself.
 */
namespace Tumbrix.Meta.PiggyRace.Screens;

/// <summary>One stage of the race: its number, its track, and the diamonds that the bowl gains when a racer passes the stage.</summary>
sealed class PiggyRaceTierView : View
{
    internal enum RankType
    {
        Default = 0,
        Gold = 1,
        Silver = 2,
        Bronze = 3,
    }

    public const float Height = 150;
    const float GrowScaleFactor = 1.2f;
    const float GrowDuration = 0.05f;
    const float ShrinkDuration = 0.15f;

    Picture backgroundImage = null!;
    Element rank = null!;
    Picture rankImage = null!;
    Label rankText = null!;
    Element memberPivot = null!;
    Element others = null!;
    Label othersText = null!;
    Element rewardSpawnPivot = null!;
    Label prizeText = null!;

    Sequence rankUpSequence;
    /// <summary>
    /// Null until the first SetHasPlayer, so that the first call sets the card whichever value it
    /// brings.
    /// </summary>
    bool? hasPlayer;
    int shownOthers;

    protected override Element Sketch() =>
        backgroundImage = Card(
                rank = Column(
                        Note("PIGGY_RACE_STAGE").InPoints(28),
                        Stack(
                            rankImage = Icon("ui/round-blue", 84),
                            rankText = Strong("1").InPoints(42).Outlined().Straddle(Anchor.Center, y: 4)
                        )
                    )
                    .Gaps(-2)
                    .Wide(116),
                rewardSpawnPivot = Column(Icon("currency/diamond", 56), prizeText = Small("+9")).Gaps(-6).Wide(96).Pin(Anchor.Right, 12, 4),
                Icon("piggy/finish").Sized(28, 112).Pin(Anchor.Right, 116, 3),
                Space(),
                Surface("ui/bar").Free().Also(it => it.Box.Stretch(new(180, 64, 160, 66))),
                others = Stack(Icon("ui/round-grey", 84), othersText = Small().Outlined().Straddle(Anchor.Center, y: 3))
                    .Pin(Anchor.Left, 126, 3)
                    .Hidden(),
                memberPivot = Stack().Free().Also(it => it.Box.Stretch(new(274, 64, 160, 66)))
            )
            .Pad(14, 0, 14, 8)
            .High(Height);

    /// <summary>
    /// The index counts from 0 and the badge from 1, so index 0 shows 1.
    /// </summary>
    public void SetTierIndex(int tierIndex) => rankText.Show(tierIndex + 1);

    public void SetPrize(int diamonds) => prizeText.Text = $"+{NumberText.Of(diamonds)}";

    /// <summary>Shows how many racers of this stage have no room for their faces.</summary>
    public void SetOthers(int count)
    {
        // The text is rebuilt only for a new count, but visibility is set on each call. A first
        // count of 0 leaves the text untouched, which does no harm because the badge is hidden
        // then.
        if (count != shownOthers)
            othersText.Text = $"+{NumberText.Of(count)}";
        shownOthers = count;
        others.IsShown = count > 0;
    }

    public void SetHasPlayer(bool isPlayers)
    {
        if (hasPlayer != isPlayers)
        {
            backgroundImage.Sprite = isPlayers ? "ui/card-pink" : "ui/card";
            backgroundImage.IsLight = !isPlayers;
        }
        hasPlayer = isPlayers;
    }

    public void SetRankType(RankType rankType) =>
        rankImage.Sprite = rankType switch
        {
            RankType.Default => "ui/round-blue",
            RankType.Gold => "ui/round-yellow",
            RankType.Silver => "ui/round-grey",
            RankType.Bronze => "ui/round-orange",
            _ => throw new ArgumentOutOfRangeException(nameof(rankType)),
        };

    public void SetChildMember(PiggyRaceMemberView member, float progress)
    {
        // A face that comes from another stage is moved here first. If it already hangs here, only
        // its position changes.
        if (member.Transform.Parent != memberPivot.Transform)
            memberPivot.With(member);
        // Progress is the horizontal anchor within memberPivot: 0 is its left edge, 0.5 its middle
        // and 1 its right edge. It isn't clamped here, so a value beyond that range puts the face
        // off the track.
        member.Box.HangAt(new(progress, 0.5f), new(0, 10));
    }

    public void AnimateRankUp()
    {
        // Without this, two sequences would drive the same scale when racers pass in quick
        // succession. The new pulse starts from the scale that the old one had reached and still
        // ends at 1.
        rankUpSequence.Kill();
        rankUpSequence = Tween
            .Sequence()
            .Append(rank.Transform.ScaleTo(GrowScaleFactor, GrowDuration))
            .Append(rank.Transform.ScaleTo(1, ShrinkDuration));
    }

    /// <summary>Shows one number at a time: racers pass in crowds, and numbers on top of each other can't be read.</summary>
    public void SpawnCoinsReward(int amount)
    {
        // An amount that arrives while a number is still rising is dropped, not queued. Only the
        // display is skipped, as nothing is paid here.
        if (!rewardSpawnPivot.Object.All<PiggyRaceTierReward>().Any())
            Views.Make<PiggyRaceTierReward>(rewardSpawnPivot.Transform).Straddle(Anchor.Center, y: 14).Play(amount);
    }

    public override void Sample() => this.Wide(860).SetRankType(RankType.Gold);
}

/// <summary>The number of diamonds that rises from a stage's prize when a racer passes the stage.</summary>
sealed class PiggyRaceTierReward : View
{
    const float Seconds = 1;

    /// <summary>How high the number rises. It must not reach the next stage.</summary>
    const float Rise = 46;

    Label rewardText = null!;

    protected override Element Sketch() => rewardText = Strong("+9").Tint(Blue);

    public void Play(int rewardAmount)
    {
        rewardText.Text = $"+{NumberText.Of(rewardAmount)}";
        // Destroying the object also lets SpawnCoinsReward show the next number, since it looks
        // for a living PiggyRaceTierReward.
        Box.MoveYTo(Rise, Seconds).OnComplete(Object.Destroy);
        // The fade lasts as long as the rise, so the number is gone when it is destroyed. InQuart
        // keeps it readable for long: halfway through, only 0.5^4, about 6%, of the opacity is
        // lost.
        rewardText.Renderer.FadeTo(0, Seconds).Ease(Ease.InQuart);
    }
}
