using Tumbrix.Ui.Shared;

namespace Tumbrix.Ui.LevelFlow.Intro;

/// <summary>A curtain that sweeps over the field and off it again. A tap can skip to the next checkpoint of the timeline.</summary>
public abstract class LevelIntroPanelBase : GameScreen<LevelIntroPanelBaseScreenProperties>, IPreparedAtStart
{
    protected const float SweepSeconds = 0.22f;
    const string SkipCheckpoint = "SkipCheckpoint";
    const string SweepSound = "Whoosh";

    [Inject]
    readonly AudioManager audioManager = null!;

    protected Timeline Timeline { get; private set; } = null!;
    public static bool IsPreparedAtStart => RemoteConfigs.GetItemOrDefault<LevelIntroConfig>().IsEnabled;

    protected virtual bool CanSkip => true;

    /// <summary>Makes the timeline. The curtain begins to leave at <paramref name="leaveAt"/>.</summary>
    protected Timeline Script(IntroCurtain curtain, float leaveAt)
    {
        Timeline = Object.Add<Timeline>(it => it.OnRealTime = true);
        Timeline.On(nameof(OnStartCutScene), OnStartCutScene);
        Timeline.On(nameof(OnFinished), OnFinished);
        // A jump to the exact time of an event would skip the event, so the checkpoint is just before the event.
        return Timeline
            .Add("Curtain", curtain.Sweep(SweepSeconds, leaveAt))
            .Mark(leaveAt - 0.02f, SkipCheckpoint)
            .Event(leaveAt - 0.01f, nameof(OnStartCutScene))
            .Event(leaveAt + SweepSeconds, nameof(OnFinished));
    }

    protected override void OnOpened()
    {
        audioManager.PlaySound(SweepSound);
        Timeline.Play();
    }

    protected override void OnUpdate()
    {
        // A press at time 0 is the one that started the level.
        if (!Input.WentDown || !CanSkip || Timeline.Time == 0)
            return;
        float checkpoint = Timeline.Markers(SkipCheckpoint).Where(time => time > Timeline.Time).DefaultIfEmpty().Min();
        if (checkpoint == 0)
            return;
        Pose(checkpoint);
        Properties?.OnSkip?.Invoke();
    }

    protected void AddCheckpoint(float time) => Timeline.Mark(time, SkipCheckpoint);

    protected void Pose(float time)
    {
        Timeline.Time = time;
        Timeline.Evaluate();
    }

    void OnStartCutScene()
    {
        audioManager.PlaySound(SweepSound);
        Properties?.OnStartCutScene?.Invoke();
    }

    void OnFinished()
    {
        Properties?.OnFinished?.Invoke();
        UI_Close();
    }
}
