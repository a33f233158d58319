using Tumbrix.Ui.Shared;

namespace Tumbrix.Ui.LevelFlow.Intro;

/// <summary>The curtain after a level, with the character, who is grey after a defeat. A tap makes the curtain leave.</summary>
[OnLayer(ScreenLayer.Panels, order: 80, LoadOnDemand = true)]
sealed class LevelOutroPanel : GameScreen<LevelOutroPanelScreenProperties>
{
    const float SweepSeconds = 0.22f;
    const float LeaveAt = 1.3f;

    Picture rays = null!;
    Picture hero = null!;
    Label verdict = null!;
    Timeline timeline = null!;

    protected override Element Sketch() =>
        Insert<IntroCurtain>()
            .With(rays = Rays(1700, Blue).Faded(0.5f), Column(verdict = Shout(), hero = Icon("hero/whole", 480)).Wide(1000))
            .Also(Script);

    public override void Sample()
    {
        Show(isWin: true);
        timeline.Time = LeaveAt;
        timeline.Evaluate();
    }

    protected override void OnOpening() => Show(Properties?.IsWin == true);

    protected override void OnOpened() => timeline.Play();

    protected override void OnUpdate()
    {
        if (Input.WentDown && timeline.Time < LeaveAt)
            timeline.Time = LeaveAt;
    }

    void Script(IntroCurtain curtain)
    {
        timeline = Object.Add<Timeline>(it => it.OnRealTime = true);
        timeline.Add("Curtain", curtain.Sweep(SweepSeconds, LeaveAt).Scale(hero, (0.15f, 0), (0.45f, 1, Ease.OutBack)));
        timeline.Event(LeaveAt + SweepSeconds, nameof(OnFinished)).On(nameof(OnFinished), OnFinished);
    }

    void Show(bool isWin)
    {
        rays.IsShown = isWin;
        hero.Greyed(!isWin);
        verdict.Gold(isWin).Say(isWin ? "OUTRO_WIN" : "OUTRO_LOSE");
    }

    void OnFinished()
    {
        Properties?.OnFinished?.Invoke();
        UI_Close();
    }
}
