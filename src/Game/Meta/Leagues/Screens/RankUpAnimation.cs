/*
 * Plays one clip that replaces the old medal with the new one and then reports back. Show sets the
 * pictures and texts, and Play keeps the callback and starts the clip; the clip's events play the
 * burst sound, throw sparks and finally invoke the callback. Animate builds the clip along with
 * the layout, so Show can change the sprites without touching it.
 */
namespace Tumbrix.Meta.Leagues.Screens;

/// <summary>Shows a promotion: the old emblem bursts, and the new one takes its place. A tap speeds up the animation.</summary>
sealed class RankUpAnimation : View
{
    const string State = "Appearence";
    const float BurstTime = 0.9f;
    const float EndTime = 3;
    /// <summary>
    /// A tap sets this speed for the rest of the run; at 6, the whole 3 s clip would last 0.5 s.
    /// Play sets the speed back to 1.
    /// </summary>
    const float HurriedSpeed = 6;

    Picture previousRank = null!;
    Picture currentRank = null!;
    Element rays = null!;
    Element flash = null!;
    Element words = null!;
    Label rankUpTopText = null!;
    Label rankUpBottomText = null!;
    Label leagueName = null!;
    Sparks sparks = null!;
    Animator anim = null!;

    [Inject]
    readonly AudioManager audioManager = null!;

    Action? onFinish;

    protected override Element Sketch() =>
        Stack(
                rays = Stack(Rays(1500, White).InLeague(LeagueColorGroup.GroupType.Glow)).Straddle(Anchor.Center),
                previousRank = Icon("league/medal-1").Sized(560, 520).Straddle(Anchor.Center),
                currentRank = Icon("league/medal-2").Sized(680, 620).Straddle(Anchor.Center),
                sparks = Sparks(),
                words = Column(rankUpTopText = Shout(), rankUpBottomText = Shout()).Gaps(-30).Wide(1000).Straddle(Anchor.Center, y: 560),
                leagueName = Title().Wide(1000).Straddle(Anchor.Center, y: -440),
                flash = Surface("").Cover()
            )
            .Sized(Screen.Width, Screen.Height)
            .OnTap(() => anim.Speed = HurriedSpeed)
            .Also(_ => Animate());

    public void Show(LeagueTierSkin previous, LeagueTierSkin current)
    {
        previousRank.Sprite = previous.Medal;
        currentRank.Sprite = current.Medal;
        leagueName.Say(current.NameKey);
        // Split at the first space into at most two lines, so three words put one on top and two
        // below. A single word leaves one part, and the bottom label is hidden.
        string[] lines = Localization.GetTranslation("RANK_UP").Split(' ', 2);
        rankUpTopText.Text = lines[0];
        rankUpBottomText.Hidden(lines.Length == 1).Text = lines[^1];
    }

    public void Play(Action onFinished)
    {
        onFinish = onFinished;
        anim.Speed = 1;
        anim.Play(State);
        audioManager.PlaySound("Whoosh");
    }

    public override void Sample()
    {
        Show(new() { Medal = "league/medal-4" }, new() { Id = "Gold", Medal = "league/medal-5" });
        anim.Play(State, progress: 0.7f);
    }

    void Animate()
    {
        anim = Object.Add<Animator>(animator => animator.OnRealTime = true);
        // The times hang on BurstTime: at 0.9 s the old medal has shrunk to nothing, the new one
        // starts to grow and the flash is at its strongest, which covers the swap. The league name
        // reaches full size at 1.65 s, before the end event at 3 s.
        anim.State(
            State,
            new AnimationClip()
                .Scale(previousRank, (0, 0), (0.25f, 1, Ease.OutBack), (BurstTime - 0.15f, 1.12f), (BurstTime, 0, Ease.InBack))
                .Track(
                    angle => previousRank.Tilted(angle),
                    (0.3f, 0),
                    (0.4f, -5),
                    (0.5f, 6),
                    (0.58f, -8),
                    (0.66f, 10),
                    (0.72f, -12),
                    (BurstTime, 0)
                )
                .Scale(currentRank, (BurstTime, 0), (BurstTime + 0.45f, 1, Ease.OutBack))
                .Scale(rays, (BurstTime, 0), (BurstTime + 0.4f, 1, Ease.OutCubic))
                .Fade(flash, (BurstTime - 0.05f, 0), (BurstTime, 0.85f), (BurstTime + 0.3f, 0))
                .Scale(words, (BurstTime + 0.25f, 0), (BurstTime + 0.5f, 1, Ease.OutBack))
                .Scale(leagueName, (BurstTime + 0.5f, 0), (BurstTime + 0.75f, 1, Ease.OutBack))
                .Event(BurstTime, nameof(OnBurst))
                .Event(BurstTime + 0.4f, nameof(sparks))
                .Event(EndTime, nameof(OnAnimationFinishCallback))
        );
        // Events are matched by name, so a name given to Event above needs its handler here.
        // Without the last one, onFinish would not run.
        anim.On(nameof(OnBurst), OnBurst);
        anim.On(nameof(sparks), sparks.Throw);
        anim.On(nameof(OnAnimationFinishCallback), OnAnimationFinishCallback);
    }

    void OnBurst()
    {
        audioManager.PlaySound("RankUp");
        sparks.Throw();
    }

    void OnAnimationFinishCallback()
    {
        var then = onFinish;
        // Cleared before the call, so the callback runs once per Play, and a callback that calls
        // Play again keeps its new onFinish.
        onFinish = null;
        then?.Invoke();
    }
}
