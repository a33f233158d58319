namespace Tumbrix.Engine.Drawing.Lettering;

/// <summary>
/// Draws a text, in the world or on a canvas. It knows <c>color</c>, <c>sprite</c>, <c>b</c>, <c>br</c> and <c>link</c> tags.
/// The renderer's colour tints only the fill of letters without a colour of their own; its alpha fades everything.
/// </summary>
public sealed class Text : Graphic
{
    const int FitSteps = 8;

    readonly TextLayout layout = new();
    char[] characters = [];
    int length;
    string? value = "";
    float largest = 40;
    float smallest = 40;

    // The language when the text was last parsed. Null if the text must be parsed again.
    // The space for which the lines were last broken. Null if they must be broken again.
    string? readIn;
    Vector2? brokenFor;
    float fitted;

    public TextStyle Style = TextStyle.Outlined;
    public TextAlign Align = TextAlign.Center;

    /// <summary>Returns the pose of the letter with this index. Called whenever the text is drawn.</summary>
    public Func<int, LetterPose>? Pose;

    /// <summary>The icons for <c>&lt;sprite=N&gt;</c> tags in texts without icons of their own. A tag may also name any sprite.</summary>
    public static IReadOnlyList<Sprite> DefaultIcons { get; set; } = [];

    public string Value
    {
        get => value ??= new string(characters, 0, length);
        set
        {
            Set(value);
            this.value = value;
        }
    }

    /// <summary>The font size in pixels, which <see cref="Fit"/> may have reduced.</summary>
    public float Size
    {
        get => Arrange(PixelLength).Size;
        set => Fit(value, value);
    }

    /// <summary>Whether tags such as <c>color</c> take effect. If not, they are shown as text.</summary>
    public bool IsRich
    {
        get;
        set => Change(ref field, value);
    } = true;

    /// <summary>Whether lines break at the width of the rectangle.</summary>
    public bool Wraps
    {
        get;
        set => Change(ref field, value);
    } = true;

    public IReadOnlyList<Sprite>? Icons
    {
        get;
        set => Change(ref field, value);
    }

    /// <summary>The number of characters and inline sprites, without the markup.</summary>
    public int LetterCount => Layout.Letters.Length;

    /// <summary>What the player reads: the text without its markup and sprites.</summary>
    public string Shown =>
        string.Concat(Layout.Letters.ToArray().Where(letter => letter.Icon is null).Select(letter => char.ConvertFromUtf32(letter.Code)));

    /// <summary>Whether the text is too long for its rectangle even at its smallest size.</summary>
    public bool Overflows => GivenRect is { } rect && !Layout.Fits(rect.Size / Arrange(PixelLength).Em);

    TextLayout Layout
    {
        get
        {
            if (readIn != Fonts.Language)
            {
                layout.Read(characters.AsSpan(0, length), IsRich, Icons ?? DefaultIcons);
                readIn = Fonts.Language;
                brokenFor = null;
            }
            return layout;
        }
    }

    /// <summary>Changes the text without making a string.</summary>
    public void Set(ReadOnlySpan<char> text)
    {
        if (text.SequenceEqual(characters.AsSpan(0, length)))
            return;
        if (text.Length > characters.Length)
            characters = new char[Math.Max(16, text.Length * 2)];
        text.CopyTo(characters);
        length = text.Length;
        value = null;
        readIn = null;
        AnnounceSize();
    }

    /// <summary>Keeps the text at the largest size, from min to max, at which it fits its rectangle.</summary>
    public void Fit(float min, float max)
    {
        Change(ref smallest, MathF.Min(min, max));
        Change(ref largest, max);
    }

    /// <summary>The size of the text at its largest permitted font size.</summary>
    public override Vector2 PreferredSize(float width = float.PositiveInfinity)
    {
        Layout.BreakLines(Wraps ? width / largest : float.PositiveInfinity);
        brokenFor = null;
        return layout.Size * largest;
    }

    /// <summary>The rectangle of one letter in the object's own space, as high as the letter's line.</summary>
    public Rect LetterRect(int index) => Arrange(PixelLength).CellOf(layout.Letters[index]);

    /// <summary>Returns the name of the link at a point in the object's own space, or null if there is none.</summary>
    public string? LinkAt(Vector2 local)
    {
        var block = Arrange(PixelLength);
        foreach (var letter in layout.Letters)
            if (!letter.Link.Equals(default) && block.CellOf(letter).Contains(local))
                return Value[letter.Link].Trim('"');
        return null;
    }

    internal override void Draw(Painter painter)
    {
        var block = Arrange(painter.PixelLength);
        if (Pose is not null || painter.Shows(block.Extent.Grown(block.Em)))
            new Scribe(painter, block, Style, Pose).Write();
    }

    void Change<T>(ref T setting, T to)
    {
        if (EqualityComparer<T>.Default.Equals(setting, to))
            return;
        setting = to;
        readIn = null;
        AnnounceSize();
    }

    TextBlock Arrange(float pixelLength)
    {
        var given = GivenRect;
        var room = given?.Size / pixelLength ?? Vector2.PositiveInfinity;
        var lines = Layout;
        if (brokenFor != room)
        {
            fitted = FitInto(room);
            lines.Balance();
            brokenFor = room;
        }
        return new TextBlock(lines, given ?? AroundPivot(lines.Size * fitted * pixelLength), Align, fitted, pixelLength);
    }

    float FitInto(Vector2 room)
    {
        if (FitsAt(largest) || smallest == largest)
            return largest;
        var fits = smallest;
        var tooLarge = largest;
        for (var step = 0; step < FitSteps; step++)
        {
            var middle = (fits + tooLarge) / 2;
            (fits, tooLarge) = FitsAt(middle) ? (middle, tooLarge) : (fits, middle);
        }
        FitsAt(fits);
        return fits;

        bool FitsAt(float size)
        {
            layout.BreakLines(Wraps ? room.X / size : float.PositiveInfinity);
            return layout.Fits(room / size);
        }
    }
}
