using System.Buffers.Binary;
using System.IO;
using System.IO.Compression;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using System.Runtime.Intrinsics;

namespace Tumbrix.Engine.Drawing.Sprites;

/// <summary>Reads the kind of PNG that tools/Forge writes. The general reader takes longer and needs more memory.</summary>
static class PlainPng
{
    const int SizeAt = 16;
    const int KindAt = 24;
    const int FirstChunkAt = 8;

    /// <summary>The bytes of a chunk besides its data: the length and the name before it, and the checksum after it.</summary>
    const int ChunkFrame = 12;

    enum Filter
    {
        None,
        Left,
        Above,
        Mean,
        Paeth,
    }

    /// <summary>Eight bits each of red, green, blue and alpha, not interlaced.</summary>
    static ReadOnlySpan<byte> Kind => [8, 6, 0, 0, 0];

    /// <summary>Returns RGBA rows from the top, or null for another kind or size of picture. May throw for a damaged file.</summary>
    public static byte[]? Read(ReadOnlySpan<byte> file, int width, int height)
    {
        if (!file[KindAt..].StartsWith(Kind) || Number(file[SizeAt..]) != width || Number(file[(SizeAt + 4)..]) != height)
            return null;

        using ZLibStream rows = new(PackedRows(file), CompressionMode.Decompress);
        var pixels = new byte[4 * width * height];
        Span<byte> above = new byte[4 * width];
        for (int y = 0; y < height; y++)
        {
            var filter = (Filter)rows.ReadByte();
            var row = pixels.AsSpan(y * above.Length, above.Length);
            if (filter is < Filter.None or > Filter.Paeth || rows.ReadAtLeast(row, row.Length, throwOnEndOfStream: false) < row.Length)
                throw new InvalidDataException($"Row {y} is damaged.");
            Unfilter(filter, MemoryMarshal.Cast<byte, uint>(row), MemoryMarshal.Cast<byte, uint>(above));
            above = row;
        }
        return pixels;
    }

    static int Number(ReadOnlySpan<byte> bytes) => BinaryPrimitives.ReadInt32BigEndian(bytes);

    static MemoryStream PackedRows(ReadOnlySpan<byte> file)
    {
        MemoryStream packed = new(file.Length);
        for (var chunk = file[FirstChunkAt..]; !chunk[4..].StartsWith("IEND"u8); )
        {
            var data = chunk.Slice(8, Number(chunk));
            if (chunk[4..].StartsWith("IDAT"u8))
                packed.Write(data);
            chunk = chunk[(ChunkFrame + data.Length)..];
        }
        packed.Position = 0;
        return packed;
    }

    /// <summary>Restores a row of pixels from the stored differences between neighbouring pixels.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    static void Unfilter(Filter filter, Span<uint> row, ReadOnlySpan<uint> rowAbove)
    {
        Vector128<short> left = default;
        Vector128<short> corner = default;
        for (int x = 0; x < row.Length && filter != Filter.None; x++)
        {
            var above = Channels(rowAbove[x]);
            var guess = filter switch
            {
                Filter.Left => left,
                Filter.Above => above,
                Filter.Mean => (left + above) >> 1,
                _ => Paeth(left, above, corner),
            };
            left = (Channels(row[x]) + guess) & Vector128.Create((short)byte.MaxValue);
            corner = above;
            row[x] = Vector128.Narrow(left, left).AsUInt32().ToScalar();
        }
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    static Vector128<short> Channels(uint pixel) => Vector128.WidenLower(Vector128.CreateScalar(pixel).AsByte()).AsInt16();

    /// <summary>
    /// Returns the neighbour nearest to left + above - corner. In a tie, left comes before above, and above before corner.
    /// </summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    static Vector128<short> Paeth(Vector128<short> left, Vector128<short> above, Vector128<short> corner)
    {
        var toLeft = Vector128.Abs(above - corner);
        var toAbove = Vector128.Abs(left - corner);
        var toCorner = Vector128.Abs(left + above - corner - corner);
        var other = Vector128.ConditionalSelect(Vector128.LessThanOrEqual(toAbove, toCorner), above, corner);
        return Vector128.ConditionalSelect(Vector128.LessThanOrEqual(toLeft, Vector128.Min(toAbove, toCorner)), left, other);
    }
}
