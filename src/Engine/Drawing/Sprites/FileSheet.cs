using System.IO;
using StbImageSharp;

namespace Tumbrix.Engine.Drawing.Sprites;

/// <summary>A single sprite, read from its own PNG file. A file that can't be read is drawn as a chequerboard.</summary>
sealed class FileSheet(string file, int width, int height) : Sheet(OnGrid(width), OnGrid(height))
{
    const int Grid = 1 << Bitmaps.Halvings;

    Task<byte[][]>? decoding;

    public string Source => file;
    public override bool IsKeptInFile => true;

    public override bool Prepare() => (decoding ??= Task.Run(Decode)).IsCompleted;

    public override void Forget() => decoding = null;

    public override byte[][] ReadLevels()
    {
        try
        {
            return decoding?.GetAwaiter().GetResult() ?? Decode();
        }
        catch (Exception exception)
        {
            Log.ErrorOnce($"The picture {file} {(exception is IOException ? $"can't be read: {exception.Message}" : "is damaged.")}");
            return [Bitmaps.Chequered(Width, Height)];
        }
        finally
        {
            Forget();
        }
    }

    /// <summary>Can be called on any thread. Throws an exception if the file can't be read.</summary>
    public byte[][] Decode()
    {
        byte[] png = File.ReadAllBytes(file);
        byte[] pixels = PlainPng.Read(png, Width, Height) ?? ReadAnyPicture(png);
        Bitmaps.Premultiply(pixels);
        return Bitmaps.WithHalvings(pixels, Width, Height);
    }

    public byte[] ReadAnyPicture(byte[] bytes)
    {
        var image = ImageResult.FromMemory(bytes, ColorComponents.RedGreenBlueAlpha);
        return image.Width == Width && image.Height == Height ? image.Data : throw new InvalidDataException("its size has changed");
    }

    static int OnGrid(int length) => (length + Grid - 1) / Grid * Grid;
}
