using System.Globalization;

namespace Tumbrix.Ui.Kit;

/// <summary>
/// A text that fits into its box. A single line shrinks, and wraps only when it can't shrink further; a paragraph wraps first. By default,
/// the text is light with an outline, or dark on a light surface.
/// </summary>
public sealed class Label : Element, ILayout
{
    public const float SmallestSize = 28;

    const float LeastTitle = 48;
    const float NarrowestWidth = 90;
    const float ParagraphWidth = 360;

    string? key;
    object?[] values = [];
    Color? tint;
    float size;
    bool isParagraph;
    TextStyle outline = TextStyle.Outlined;

    /// <summary>Gives access to what this class has no method for, such as links and single characters.</summary>
    public Text Renderer => field ??= Object.Add<Text>();

    /// <summary>The shown text. A text that is set here is never translated: use this for numbers and names.</summary>
    public string Text
    {
        get => Renderer.Value;
        set
        {
            Counting.Kill();
            key = null;
            Renderer.Value = value;
        }
    }

    internal bool IsTitle => size >= LeastTitle;

    internal bool IsQuiet { get; set; }
    internal Tween Counting { get; set; }

    /// <summary>Shows the translation of a key, with the values in its placeholders. The text changes with the language.</summary>
    public Label Say(string key, params object?[] values)
    {
        Counting.Kill();
        this.key = key;
        this.values = values;
        Translate();
        return this;
    }

    public void Show(long number) => Text = number.ToString(CultureInfo.InvariantCulture);

    /// <summary>Gives the text the same colour on any surface. Null brings back the usual colour.</summary>
    public Label Tint(Color? color)
    {
        tint = color;
        Dress();
        return this;
    }

    /// <summary>Colours a price red if the player can't afford it.</summary>
    public Label Affordable(bool isAffordable) => Tint(isAffordable ? null : Salmon);

    /// <summary>Makes the text white with an outline, even on a light surface.</summary>
    public Label Outlined() => Tint(White);

    /// <summary>Turns golden letters on or off.</summary>
    public Label Gold(bool isGold = true)
    {
        outline = isGold ? TextStyle.Gold : TextStyle.Outlined;
        return Tint(isGold ? White : null);
    }

    /// <summary>Gives the text another outline, or none.</summary>
    public Label Styled(TextStyle style)
    {
        outline = style;
        return Tint(tint);
    }

    /// <summary>Shows markup as plain text. This is needed for whatever players have typed.</summary>
    public Label Verbatim()
    {
        Renderer.IsRich = false;
        return this;
    }

    public Extent Measure(Axis axis)
    {
        var line = Renderer.PreferredSize();
        if (axis == Axis.X)
            return new(MathF.Min(line.X, NarrowestWidth), line.X, Slack: isParagraph ? MathF.Max(0, line.X - ParagraphWidth) : 0);

        // Slightly more than the box, so that rounding never wraps a text that was given exactly its width.
        float width = Box.Rect.Width + 0.5f;
        float shrunk = isParagraph ? 1 : SmallestSize / size;
        Renderer.Wraps = line.X * shrunk > width;
        float height = Renderer.Wraps ? MathF.Max(line.Y, Renderer.PreferredSize(width / shrunk).Y * shrunk) : line.Y;
        return new(MathF.Min(height, line.Y), height);
    }

    public void Arrange(Axis axis) => Dress();

    internal Label InPoints(float points, bool isParagraph = false)
    {
        size = points;
        this.isParagraph = isParagraph;
        // The text gets smaller than SmallestSize only in a box that is too small even for that size.
        Renderer.Fit(SmallestSize * 0.7f, points);
        Box.Invalidate();
        return this;
    }

    protected override void OnEnable()
    {
        Localization.OnLanguageChange += Translate;
        Translate();
    }

    protected override void OnDisable() => Localization.OnLanguageChange -= Translate;

    void Translate()
    {
        if (key is not null)
            Renderer.Value = values.Length == 0 ? Localization.GetTranslation(key) : Localization.Format(key, values);
    }

    /// <summary>Updates the colour and the outline, which may depend on the surface behind the text.</summary>
    internal void Dress()
    {
        bool isDark = tint is null && IsOnLight();
        var color = tint ?? (isDark ? (IsQuiet ? Slate : Navy) : (IsQuiet ? Mist : White));
        Renderer.Style = isDark ? TextStyle.Plain : outline;
        Renderer.Color = color.WithAlpha(Renderer.Alpha);
    }

    bool IsOnLight()
    {
        for (var at = Object.Parent; at is not null; at = at.Parent)
            if (at.Get<Picture>()?.IsLight is { } isLight)
                return isLight;
        return false;
    }
}
