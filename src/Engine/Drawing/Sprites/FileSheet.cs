using System.IO;
using StbImageSharp;

namespace Tumbrix.Engine.Drawing.Sprites;

/// <summary>A sheet in a PNG file. A file that can't be read is drawn as a chequerboard.</summary>
sealed class FileSheet(string file, int width, int height) : Sheet(width, height)
{
    Task<byte[][]>? decoding;
    bool wasRead;

    /// <summary>Reads no more than the file's head, which tells the size.</summary>
    public static FileSheet Open(string file)
    {
        try
        {
            using var stream = File.OpenRead(file);
            if (ImageInfo.FromStream(stream) is { Width: > 0 and <= 16384, Height: > 0 and <= 16384 } info)
                return new FileSheet(file, info.Width, info.Height);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            // Reported once, when the pixels are asked for.
        }
        return new FileSheet(file, 1024, 1024);
    }

    /// <summary>Starts decoding on another thread, so that the first drawing seldom has to wait.</summary>
    public void Prepare()
    {
        if (!wasRead)
            decoding ??= Task.Run(Decode);
    }

    public override byte[][] ReadLevels()
    {
        try
        {
            return decoding?.GetAwaiter().GetResult() ?? Decode();
        }
        catch (Exception exception)
        {
            Log.Error($"The picture {file} {(exception is IOException ? $"can't be read: {exception.Message}" : "is damaged.")}");
            return [Bitmaps.Chequered(Width, Height)];
        }
        finally
        {
            (decoding, wasRead) = (null, true);
        }
    }

    /// <summary>Safe on any thread; throws where the file can't be read.</summary>
    public byte[][] Decode()
    {
        var image = ImageResult.FromMemory(File.ReadAllBytes(file), ColorComponents.RedGreenBlueAlpha);
        if (image.Width != Width || image.Height != Height)
            throw new InvalidDataException("its size has changed");
        Bitmaps.Premultiply(image.Data);
        return Bitmaps.WithHalvings(image.Data, Width, Height);
    }
}
