using Tumbrix.Gameplay.Levels;

namespace Tumbrix.Bench;

/// <summary>Measures frames of the real game: full levels, drawn but not rasterised, and an average level that isn't drawn.</summary>
sealed class LevelMeasure : IMeasure
{
    /// <summary>How many frames are measured together. Six frames hold exactly five physics steps.</summary>
    public const int Frames = 6;

    /// <summary>The limit for a frame that isn't drawn: a hundredth of a frame's time, in the unit of <see cref="Meter.Sorts"/>.</summary>
    const double HundredTimesRealTime = 0.256;

    /// <summary>More dragons than any flock has.</summary>
    const int MostDragons = 8;

    public IEnumerable<Figure> Take()
    {
        var full = Several(new StagedLevel(balls: 60, bullets: 300, drops: 100), new Compositor(new Nowhere()).Draw);
        // Bytes are measured first: their many rounds give the runtime time to optimise all this code.
        yield return new("full-level-frame-bytes", Meter.Bytes(full) / Frames, 2 * 1024);
        yield return new("full-level-frame-sorts", Meter.Sorts(full) / Frames, 1.2);

        var bridge = Several(
            new StagedLevel(balls: 60, bullets: 300, drops: 100, type: LevelType.DestroyableFloor),
            new Compositor(new Nowhere()).Draw
        );
        yield return new("full-bridge-frame-bytes", Meter.Bytes(bridge) / Frames, 4 * 1024);
        yield return new("full-bridge-frame-sorts", Meter.Sorts(bridge) / Frames, 2.5);

        StagedLevel dragons = new(balls: 60, bullets: 300, drops: 100, type: LevelType.Dragon);
        dragons.AddDragons(MostDragons);
        var flock = Several(dragons, new Compositor(new Nowhere()).Draw);
        yield return new("full-dragon-frame-bytes", Meter.Bytes(flock) / Frames, 4 * 1024);
        yield return new("full-dragon-frame-sorts", Meter.Sorts(flock) / Frames, 2.5);

        var average = Several(new StagedLevel(balls: 15, bullets: 60, drops: 10), draw: null);
        yield return new("average-level-headless-frame-sorts", Meter.Sorts(average) / Frames, HundredTimesRealTime);
    }

    public static Action Several(StagedLevel level, Action? draw) =>
        () =>
        {
            for (int i = 0; i < Frames; i++)
            {
                level.Refill();
                FrameOrder.Run(Time.FrameSeconds, draw);
            }
        };
}
