using Tumbrix.Gameplay.Levels;
using Tumbrix.Ui.Shared.Progress;

namespace Tumbrix.Ui.LevelFlow.Victory;

/// <summary>Stars, a cheer and the bar that runs on to the next level's number.</summary>
sealed class VictoryBanner : View
{
    const float ProgressSeconds = 0.5f;
    const float FirstStarAt = 0.15f;
    const float StarToStar = 0.16f;

    Picture rays = null!;
    Picture[] stars = [];
    Label title = null!;
    Element infoRibbon = null!;
    Label infoText = null!;
    Element gap = null!;
    Element progressArea = null!;
    LevelProgressView levelProgressView = null!;
    Label progressText = null!;

    [Inject]
    readonly LevelManager levelManager = null!;

    [Inject]
    readonly AudioManager audioManager = null!;

    Sequence show;
    Tween throb;

    protected override Element Sketch()
    {
        stars = [Star(160, 16), Star(214, 0), Star(160, -16)];
        return Column(
                Stack(rays = Rays(1150), Row(stars).Gaps(0).Align(Anchor.Bottom)),
                title = Shout("VICTORY"),
                infoRibbon = Ribbon("green", infoText = Heading()),
                gap = Space(0),
                progressArea = Column(
                        levelProgressView = Insert<LevelProgressView>().Also(it => it.ShowAsCompleted = true),
                        progressText = Strong("LEVEL_COMPLETED", 100)
                    )
                    .Gaps(-12)
            )
            .Gaps(4)
            .Wide(1000);

        static Picture Star(float size, float tilt) => Icon("currency/star", size).Tilted(tilt);
    }

    /// <summary>Leaves so much room between the cheer and the bar.</summary>
    public void Part(float room) => gap.High(room);

    public void Play()
    {
        bool isMapLevel = levelManager.Model?.Parameters.LevelType == LevelType.MapEvent;
        // The level's number has moved on by now.
        infoText.Say(isMapLevel ? "BATTLE_WON" : "LEVEL_CLEARED", levelManager.LevelNumber - 1);
        rays.Arrive();
        title.Arrive();
        infoRibbon.Arrive(2 * Motions.Stagger);
        show = Tween.Sequence().OnRealTime().TiedTo(Object);
        // Each star sounds a whole tone higher.
        foreach (var (turn, star) in stars.Index())
            Pop(star, FirstStarAt + turn * StarToStar, pitch: MathF.Pow(2, turn / 6f));
        progressArea.IsShown = !isMapLevel && !levelManager.Traits.IsFormation;
        if (progressArea.IsShown)
            FillBar();
    }

    public override void Sample()
    {
        infoText.Say("LEVEL_CLEARED", 14);
        levelProgressView.Sample();
        levelProgressView.Slider.Value = 1;
    }

    protected override void OnDisable()
    {
        show.Kill();
        throb.Kill();
    }

    void Pop(Picture star, float at, float pitch)
    {
        star.Arrive(at).Ease(Ease.OutBack, strength: 4);
        show.InsertCallback(at, () => audioManager.PlaySound("Star", pitch));
    }

    void FillBar()
    {
        progressArea.Arrive(3 * Motions.Stagger);
        levelProgressView.Slider.Value = 0;
        levelProgressView.Slider.SlideTo(1, ProgressSeconds).Delay(Motions.ArriveSeconds);
        progressText.Tint(null).Rest();
        show.InsertCallback(ProgressSeconds, () => throb = progressText.Throb(Green, ProgressSeconds));
        show.InsertCallback(Motions.ArriveSeconds + ProgressSeconds, () => progressArea.Bump());
    }
}
