/*
 * Sweep lays out mirrored segments of equal width and starts an endless tween that moves
 * ArrowPosition from one end to the other and back. Multiplier looks up that position in the same
 * segments, so what the player sees and what is paid agree. StopArrow only ends the tween; the
 * position stays, and Multiplier and Highlight can still be used afterwards.
 */
namespace Tumbrix.Ui.Shared.Multiplying;

/// <summary>A row of multipliers with an arrow that sweeps along below it.</summary>
sealed class SpinnerDial : View
{
    const float Width = 850;
    const float SweepSeconds = 1;

    static readonly Ease[] easeTypes = [Ease.Linear, Ease.InOutSine, Ease.InOutQuad];

    Repeat<SpinnerSegmentView> fields = null!;
    Picture arrow = null!;

    SpinnerResultSegment[] segments = [];
    Tween sweep;

    /// <summary>The position of the arrow: 0 in the middle, and up to <see cref="SpinnerResultSegment.Reach"/> to either side.</summary>
    public float ArrowPosition { get; private set; }

    /// <summary>
    /// A position on a shared edge counts for the left segment, because the first match wins.
    /// Before the first Sweep there are no segments, and the result is 2.
    /// </summary>
    public float Multiplier => SpinnerResultSegment.At(segments, ArrowPosition).Multiplier;

    protected override Element Sketch() =>
        Stack(
                Surface("ui/bar").Free().Also(it => it.Box.Stretch(new(-8, -8, -8, 60))),
                fields = RepeatAcross<SpinnerSegmentView>().Gaps(0),
                arrow = Icon("ui/arrow-up", 96).Straddle(Anchor.Bottom, y: 48)
            )
            .Pad(0, 0, 0, 68);

    public void Sweep(IReadOnlyList<float> values)
    {
        segments = SpinnerResultSegment.Mirrored(values);
        // Three values give five fields, each 850 / 5 = 170 wide, whose distances from the middle
        // are 2, 1, 0, 1, 2.
        fields.Fill(segments, (view, segment, i) =>
            view.Show(segment.Multiplier, Math.Abs(i - segments.Length / 2), Width / segments.Length)
        );
        // Puts the arrow at the start at once, so that no position from an earlier sweep remains.
        MoveArrow(-SpinnerResultSegment.Reach);
        sweep.Kill();
        sweep = Tween
            .Value(-SpinnerResultSegment.Reach, SpinnerResultSegment.Reach, SweepSeconds, MoveArrow)
            .Ease(easeTypes[Rng.Look.Range(0, easeTypes.Length)])
            .Loops(Tween.Forever, LoopType.YoYo)
            .OnRealTime()
            .TiedTo(Object);
    }

    public void StopArrow() => sweep.Kill();

    /// <summary>Makes the arrow and the multiplier above it throb until the dial is hidden.</summary>
    public void Highlight()
    {
        Swell(arrow, 1.6f, 0.3f);
        // Outside all segments the index is -1, which yields no row, and then only the arrow
        // throbs.
        if (fields.Rows.ElementAtOrDefault(SpinnerResultSegment.At(segments, ArrowPosition).Index) is { } chosen)
            Swell(chosen.Caption, 1.4f, 1);
    }

    public override void Sample()
    {
        Sweep(new MultiplySpinnerConfig().MultiplierWinValues);
        StopArrow();
        MoveArrow(20);
    }

    protected override void OnDisable()
    {
        StopArrow();
        arrow.Rest();
        foreach (var view in fields.Rows)
            view.Caption.Rest();
    }

    static void Swell(Element element, float to, float seconds) =>
        element.Scale(to, seconds).Ease(Ease.Linear).Loops(Tween.Forever, LoopType.YoYo);

    void MoveArrow(float position)
    {
        ArrowPosition = position;
        // Scales the path to the width of the row: 250 becomes 425, and 20 becomes 34.
        arrow.Box.Position = arrow.Box.Position with { X = position / SpinnerResultSegment.Reach * Width / 2 };
    }
}
