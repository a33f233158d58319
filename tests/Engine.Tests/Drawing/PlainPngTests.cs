using System.Buffers.Binary;
using System.IO;

namespace Tumbrix.Engine.Tests.Drawing;

public sealed class PlainPngTests
{
    [Fact]
    public void The_shipped_pictures_are_read_as_the_general_reader_reads_them()
    {
        // Every fortieth: they have hundreds of rows of each of the five filters.
        var files = Directory.GetFiles(Content.FullPath("Art"), "*.png", SearchOption.AllDirectories).Order(StringComparer.Ordinal);
        foreach (string file in files.Where((_, index) => index % 40 == 0))
        {
            byte[] png = File.ReadAllBytes(file);
            int width = BinaryPrimitives.ReadInt32BigEndian(png.AsSpan(16));
            int height = BinaryPrimitives.ReadInt32BigEndian(png.AsSpan(20));
            byte[] expected = new FileSheet(file, width, height).ReadAnyPicture(png);
            Assert.True(expected.AsSpan().SequenceEqual(PlainPng.Read(png, width, height)), file);
        }
    }
}
