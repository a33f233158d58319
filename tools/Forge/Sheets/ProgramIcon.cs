using System.Buffers.Binary;

namespace Tumbrix.Forge.Sheets;

/// <summary>Writes the window's icon as a program icon for Linux, Windows and macOS.</summary>
static class ProgramIcon
{
    public static void Write(string folder)
    {
        Directory.CreateDirectory(folder);
        File.WriteAllBytes(Path.Combine(folder, "Tumbrix.png"), Picture(256));
        File.WriteAllBytes(Path.Combine(folder, "Tumbrix.ico"), ForWindows([16, 32, 48, 256]));
        File.WriteAllBytes(
            Path.Combine(folder, "Tumbrix.icns"),
            Block("icns"u8, [.. Block("ic07"u8, Picture(128)), .. Block("ic09"u8, Picture(512))])
        );
    }

    static byte[] Picture(int side)
    {
        using var image = Logo.ProgramIcon.Render(side / (Logo.ProgramIcon.Width * Logo.ProgramIcon.Zoom));
        using var png = image.Encode(SKEncodedImageFormat.Png, 100);
        return png.ToArray();
    }

    static byte[] ForWindows(int[] sides)
    {
        var pictures = sides.Select(Picture).ToList();
        using var file = new MemoryStream();
        using var writer = new BinaryWriter(file);
        writer.Write([0, 0, 1, 0, (byte)sides.Length, 0]);
        int offset = 6 + 16 * sides.Length;
        foreach (var (side, picture) in sides.Zip(pictures))
        {
            // A side of 256 is written as 0. The other values mean no palette, one plane and 32 bits a pixel.
            writer.Write([(byte)side, (byte)side, 0, 0, 1, 0, 32, 0]);
            writer.Write(picture.Length);
            writer.Write(offset);
            offset += picture.Length;
        }
        pictures.ForEach(writer.Write);
        return file.ToArray();
    }

    /// <summary>A macOS icon file is a block that contains a block for each picture. A block starts with its name and its length.</summary>
    static byte[] Block(ReadOnlySpan<byte> name, byte[] data)
    {
        byte[] block = [.. name, 0, 0, 0, 0, .. data];
        BinaryPrimitives.WriteInt32BigEndian(block.AsSpan(name.Length), block.Length);
        return block;
    }
}
