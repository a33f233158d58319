/*
 * Checks how a text is cleaned of tags, broken into lines, fitted and measured, and how its glyphs
 * become distance fields. The tests share one Text of size 100 and read its layout back through
 * LetterRect, PreferredSize and Size, without drawing. At that size a full-width letter takes one
 * unit of the area, so widths can be read as numbers of such letters.
 */
namespace Tumbrix.Engine.Tests.Drawing;

public sealed class TextTests : EngineTest
{
    readonly Text text;

    public TextTests() => text = new SceneObject("Text").Add<Text>(text => text.Size = 100);

    [Theory]
    [InlineData("<b>a</b><color=#FF0000>b<color=white>c</color></color>", true, "abc")]
    [InlineData("1 < 2 > 0 <size=9> <color=nope> <", true, "1 < 2 > 0 <size=9> <color=nope> <")]
    [InlineData("</color></b>x<sprite=0><sprite index=0>", true, "x")]
    [InlineData("<b>name</b><sprite=7>", false, "<b>name</b><sprite=7>")]
    [InlineData("a\r\n\u202Eb", false, "a\nb")]
    public void Only_real_tags_are_taken_out(string value, bool isRich, string shown)
    {
        // With a single icon only index 0 names a real one.
        text.Icons = [Sprite.Disc];
        text.IsRich = isRich;
        text.Value = value;

        Assert.Equal(shown, text.Shown);
    }

    /// <summary>
    /// Five full-width letters fit into 5.2, but a line may not begin with 。, so 化 moves down with
    /// it. In the later cases whole words are kept together although more letters would fit.
    /// </summary>
    [Theory]
    [InlineData("mmm mmm mmm", 4, "mmm |mmm |mmm")]
    [InlineData("mmm mmm mmm m", 8.5f, "mmm mmm |mmm m")]
    [InlineData("a\nb", 9, "a\n|b")]
    [InlineData("武器を強化。武器", 5.2f, "武器を強|化。武器")]
    [InlineData("新しいレーザー・キャノン", 6.2f, "新しい|レーザー・|キャノン")]
    [InlineData("武器を強くする!", 6.2f, "武器を強く|する!")]
    [InlineData("武器を強化\n武器", 4.2f, "武器を|強化\n|武器")]
    public void Lines_break_where_a_reader_would(string value, float width, string lines)
    {
        text.Value = value;
        text.Area = new(width, 9);

        // Letters of one line share the same Y, so grouping by it recovers the lines; a line feed
        // belongs to the line that it ends.
        var rows = value.Index().GroupBy(letter => text.LetterRect(letter.Index).Y, letter => letter.Item);

        Assert.Equal(lines, string.Join('|', rows.Select(row => string.Concat(row))));
    }

    [Fact]
    public void A_text_fits_the_size_it_asked_for_and_shrinks_rather_than_split_a_word()
    {
        text.Fit(20, 100);
        text.Value = "Geschwindigkeit";
        text.Area = text.PreferredSize() / Renderer.PixelsPerUnit;
        Assert.Equal(100, text.Size);

        // The height grows so that only the width limits the size. Two lines would now have room,
        // but the single word must shrink to about 50 instead of being split.
        text.Area *= new Vector2(0.5f, 5);
        Assert.InRange(text.Size, 49, 50.1f);
        Assert.False(text.Overflows);

        // Fitting would now take a size of about 5, so the lower limit of 20 holds and the text
        // overflows.
        text.Area *= 0.1f;
        Assert.Equal((20, true), (text.Size, text.Overflows));
    }

    [Fact]
    public void A_link_is_found_under_its_own_letters_only()
    {
        text.Value = "Read <link=\"terms\">this</link> now";

        // Letters are counted without the tags: "this" takes 5 to 8 in "Read this now".
        Assert.Equal([null, "terms", "terms", null], new[] { 3, 5, 8, 10 }.Select(letter => text.LinkAt(text.LetterRect(letter).Center)));
    }

    [Fact]
    public void Words_change_their_face_with_the_language_and_numbers_do_not()
    {
        var word = WidthOf("Oyna");
        var number = WidthOf("1.25K");

        Fonts.Language = "TR";

        Assert.Equal(number, WidthOf("1.25K"));
        Assert.NotEqual(word, WidthOf("Oyna"));

        Fonts.Language = "JP";
        var japanese = WidthOf("威力 128");
        Fonts.Language = "ZH-HANS";
        // The value is the same as before the switch, so the text has to measure again for the
        // language alone.
        Assert.NotEqual(japanese, WidthOf("威力 128"));

        float WidthOf(string value)
        {
            text.Value = value;
            return text.PreferredSize().X;
        }
    }

    [Fact]
    public void A_glyphs_field_is_bright_inside_and_falls_off_evenly_outside()
    {
        var box = GlyphBitmap.Box(DistanceField.PixelsPerEm, DistanceField.Reach);
        // The field has half the resolution of the bitmap, so the box, which starts Reach pixels
        // in, begins at half of that here.
        int width = box.Width / 2,
            edge = DistanceField.Reach / 2;

        var row = DistanceField.Of(box).AsSpan(box.Height / 4 * width, width);

        Assert.InRange(row[edge + 2], 145, 160);
        // The edge runs between these two pixels, so their mean is the middle level, about 127.5.
        Assert.InRange((row[edge - 1] + row[edge]) / 2, 125, 130);
        Assert.InRange((row[edge - 7] + row[edge - 6]) / 2f / 255, DistanceField.LevelAt(0.1f), DistanceField.LevelAt(0.085f));
    }
}
