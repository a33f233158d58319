namespace Tumbrix.Ui.Kit.Widgets;

/// <summary>A progress bar that fills from the left, with a caption over it.</summary>
public sealed class Bar : Widget
{
    Picture fill = null!;
    Picture change = null!;
    float shown;
    Tween slide;

    public Label Caption { get; private set; } = null!;

    public string Colour
    {
        set => fill.Sprite = $"ui/bar-{value}";
    }

    /// <summary>How far the bar is filled, from 0 to 1.</summary>
    public float Value
    {
        get => shown;
        set
        {
            slide.Kill();
            Draw(value);
        }
    }

    /// <summary>How much the fill is lit up, from 0 to 1.</summary>
    public float Flash
    {
        set => fill.Image.Flash = White.WithAlpha(value);
    }

    /// <summary>How far a white fill extends behind the coloured one. It shows what was just won or lost.</summary>
    public float Change
    {
        set => Stretch(change, value > shown + 0.002f ? Mathf.Clamp01(value) : 0);
    }

    protected override Element Sketch() =>
        Surface("ui/bar")
            .AtLeast(120)
            .With(
                Stack(change = Surface("ui/bar-white").Cover().Hidden(), fill = Surface("ui/bar-yellow").Cover().Hidden()).Cover(4),
                Caption = Small().Cover()
            );

    /// <summary>Fills the bar in proportion, and shows the numbers on it, as in "3/20".</summary>
    public Bar Show(long have, long need)
    {
        Value = need > 0 ? (float)have / need : 1;
        Caption.Text = FormattableString.Invariant($"{have}/{need}");
        return this;
    }

    public Tween SlideTo(float value, float seconds = Motions.CountSeconds)
    {
        slide.Kill();
        return slide = Tween.Value(shown, value, seconds, Draw).OnRealTime().TiedTo(Object);
    }

    void Draw(float value)
    {
        shown = float.IsNaN(value) ? 0 : Mathf.Clamp01(value);
        Stretch(fill, shown);
    }

    static void Stretch(Picture fill, float part)
    {
        fill.Hidden(part == 0).Box.AnchorMax = new(part, 1);
        // Even the smallest part is wide enough to be seen.
        fill.Box.OffsetMin = default;
        fill.Box.OffsetMax = new((1 - part) * 24, 0);
    }
}
