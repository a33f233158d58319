namespace Tumbrix.Ui.Kit.Widgets;

/// <summary>A groove that fills from the left, with a caption over it.</summary>
public sealed class Bar : Widget
{
    Picture fill = null!;
    float shown;
    Tween slide;

    public Label Caption { get; private set; } = null!;

    public string Colour
    {
        set => fill.Sprite = $"ui/bar-{value}";
    }

    /// <summary>From 0 to 1.</summary>
    public float Value
    {
        get => shown;
        set
        {
            slide.Kill();
            Draw(value);
        }
    }

    protected override Element Sketch() =>
        Surface("ui/bar").AtLeast(120).With(Stack(fill = Surface("ui/bar-yellow").Cover().Hidden()).Cover(4), Caption = Small().Cover());

    /// <summary>Fills it and writes "3/20" on it.</summary>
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
        fill.Hidden(shown == 0).Box.AnchorMax = new(shown, 1);
        // The least bit is still a round bead.
        fill.Box.OffsetMin = default;
        fill.Box.OffsetMax = new((1 - shown) * 24, 0);
    }
}
