/*
 * Checks that art which is missing, cut or altered is noticed and replaced without stopping the
 * game. The sheet tests write small descriptions, and sometimes part of a real picture, into a
 * temporary folder and read it with Atlases. What went wrong is then read from the error log,
 * where each fault may appear only once. The folder belongs to one test and is deleted in Dispose.
 */
using System.IO;

namespace Tumbrix.Engine.Tests.Drawing;

public sealed class DamagedArtTests : EngineTest
{
    readonly DirectoryInfo folder = Directory.CreateTempSubdirectory();

    public override void Dispose()
    {
        folder.Delete(recursive: true);
        base.Dispose();
    }

    [Fact]
    public void An_unknown_sprite_is_a_stand_in_and_one_line()
    {
        Assert.All([Sprite.Named("no/such"), Sprite.Named("no/such")], sprite => Assert.Equal(new Vector2(100), sprite.Size));
        Assert.Contains("no/such", Assert.Single(TakeErrors()));
    }

    [Theory]
    [InlineData(-1)]
    [InlineData(0)]
    [InlineData(20)]
    [InlineData(3000)]
    public void A_missing_or_cut_sheet_keeps_its_sizes_and_is_drawn_chequered(int bytesLeft)
    {
        // This description breaks off in the middle; it must cost one line in the log and not keep
        // sheet.json from being read.
        File.WriteAllText($"{folder}/broken.json", "{ \"scale\": ");
        File.WriteAllText($"{folder}/sheet.json", """{ "scale": 2, "sprites": { "ball": { "w": 200, "h": 100 } } }""");
        // At −1 there is no picture at all, 0 leaves an empty file, 20 ends within the PNG header
        // and 3000 after it.
        if (bytesLeft >= 0)
            File.WriteAllBytes($"{folder.CreateSubdirectory("sheet")}/ball.png", Content.ReadBytes("Art/balls/ball/red.png")![..bytesLeft]);

        var ball = Atlases.Read(folder.FullName)["ball"];

        // The size comes from the description alone, 200 / 2 by 100 / 2, so a layout holds even
        // without the picture.
        Assert.Equal(new Vector2(100, 50), ball.Size);
        Assert.True(Bitmaps.Chequered(ball.Sheet.Width, ball.Sheet.Height).AsSpan().SequenceEqual(ball.Sheet.ReadLevels()[0]));
        Assert.Collection(TakeErrors(), line => Assert.Contains("broken.json", line), line => Assert.Contains("ball.png", line));
    }

    [Fact]
    public void A_sprite_with_a_scale_of_its_own_is_as_large_as_its_neighbour()
    {
        File.WriteAllText(
            $"{folder}/sheet.json",
            """{ "scale": 2, "sprites": { "coarse": { "w": 125, "h": 50, "scale": 1.25 }, "fine": { "w": 200, "h": 80 } } }"""
        );

        // The sprite's own scale replaces that of the sheet: 125 / 1.25 and 200 / 2 are both 100.
        Assert.Equal([new(100, 40), new Vector2(100, 40)], Atlases.Read(folder.FullName).Values.Select(sprite => sprite.Size));
    }

    [Fact]
    public void Every_shipped_font_is_whole_and_a_damaged_one_is_refused()
    {
        var fonts = Content.Files("Fonts", "*.ttf").Select(file => Content.ReadBytes(file)!).ToList();
        Assert.All(fonts, font => Assert.True(Face.IsWhole(font)));

        Assert.False(Face.IsWhole(fonts[0].AsSpan(0, fonts[0].Length / 2)));
        // One flipped bit leaves the length as it was, so only a check of the contents can notice
        // it.
        fonts[0][fonts[0].Length / 2] ^= 1;
        Assert.False(Face.IsWhole(fonts[0]));
    }
}
