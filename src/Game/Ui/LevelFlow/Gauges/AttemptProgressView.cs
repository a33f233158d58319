using Tumbrix.Gameplay.Levels;

namespace Tumbrix.Ui.LevelFlow.Gauges;

/// <summary>How far this attempt has come: a bar that runs towards the finishing flag, with the percentage below it.</summary>
public sealed class AttemptProgressView : View
{
    Bar bar = null!;
    Label percent = null!;

    [Inject]
    readonly LevelManager levelManager = null!;

    /// <summary>From 0 to 99: a level that is not won is never complete.</summary>
    internal int Percent { get; private set; }

    /// <summary>The text key of a few encouraging words for this progress.</summary>
    public string Cheer =>
        Percent switch
        {
            >= 75 => "CHEER_SO_CLOSE",
            >= 40 => "CHEER_GOOD_RUN",
            _ => "CHEER_YOU_CAN",
        };

    protected override Element Sketch() =>
        Column(
                Stack(bar = Bar("green").Sized(580, 60), Icon("ui/finish", 104).Straddle(Anchor.Right, 24, 14)).Pad(30, 14, 50, 0),
                percent = Strong()
            )
            .Gaps(10);

    /// <summary>Shows the progress, but hides itself on snake and block levels.</summary>
    public void Show()
    {
        IsShown = !levelManager.Traits.IsFormation;
        Show((int)levelManager.GetLevelPercentPassed(100));
    }

    public override void Sample() => Show(82);

    void Show(int passed)
    {
        Percent = Math.Clamp(passed, 0, 99);
        percent.Say("LEVEL_COMPLETED", Percent);
        bar.Value = 0;
        bar.SlideTo(Percent / 100f);
    }
}
