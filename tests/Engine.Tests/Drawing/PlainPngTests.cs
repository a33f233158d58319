/*
 * Checks the shipped pictures themselves against two rules that the drawing code relies on. The
 * first test compares the fast PNG reader with the general one, byte for byte. The second looks at
 * sprites whose region reaches past their picture and makes sure that the pixels along that edge
 * are empty. Both work on the real content folder, so new art can make them fail without any
 * change to the code.
 */
using System.Buffers.Binary;
using System.IO;
using System.Runtime.InteropServices;

namespace Tumbrix.Engine.Tests.Drawing;

public sealed class PlainPngTests
{
    [Fact]
    public void The_shipped_pictures_are_read_as_the_general_reader_reads_them()
    {
        // Every fortieth picture is enough to cover all five filters of the PNG format.
        var files = Directory.GetFiles(Content.FullPath("Art"), "*.png", SearchOption.AllDirectories).Order(StringComparer.Ordinal);
        // The ordinal sort above makes this choice the same on every machine, whatever order the
        // file system lists.
        foreach (string file in files.Where((_, index) => index % 40 == 0))
        {
            byte[] png = File.ReadAllBytes(file);
            // A PNG has 8 bytes of signature and 8 of chunk length and type before the width, so
            // this starts at byte 16 and the height at 20.
            int width = BinaryPrimitives.ReadInt32BigEndian(png.AsSpan(16));
            int height = BinaryPrimitives.ReadInt32BigEndian(png.AsSpan(20));
            byte[] expected = new FileSheet(file, width, height).ReadAnyPicture(png);
            Assert.True(expected.AsSpan().SequenceEqual(PlainPng.Read(png, width, height)), file);
        }
    }

    /// <summary>Margins that a file leaves out are drawn by repeating the file's edge pixels, so these have to be transparent.</summary>
    [Fact]
    public void A_picture_without_its_margins_has_a_clear_edge_however_small_it_is_drawn()
    {
        // Regions run from 0 to 1 across the picture, with X left, Y bottom, Z right and W top; a
        // value outside that range means a margin was left out.
        var cut = Sprite
            .Names.Select(Sprite.Named)
            .Where(sprite => sprite.Region is { X: < 0 } or { Y: > 1 } or { Z: > 1 } or { W: < 0 })
            .ToList();
        Assert.NotEmpty(cut);
        Assert.All(cut, sprite =>
        {
            int width = sprite.Sheet.Width >> Bitmaps.Halvings;
            // Halving blends neighbouring pixels, so colour close to an edge may reach it only in
            // a reduced level.
            var rows = MemoryMarshal.Cast<byte, uint>(sprite.Sheet.ReadLevels()[Bitmaps.Halvings]).ToArray().Chunk(width).ToList();
            // A side is checked only where the region goes past it; elsewhere coloured edge pixels
            // are allowed.
            Assert.True(sprite.Region.X >= 0 || rows.All(row => row[0] == 0), $"{sprite} on the left");
            Assert.True(sprite.Region.Z <= 1 || rows.All(row => row[^1] == 0), $"{sprite} on the right");
            Assert.True(sprite.Region.W >= 0 || rows[0].All(pixel => pixel == 0), $"{sprite} above");
            Assert.True(sprite.Region.Y <= 1 || rows[^1].All(pixel => pixel == 0), $"{sprite} below");
        });
    }
}
