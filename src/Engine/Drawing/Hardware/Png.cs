/*
 * Encodes raw pixels as a PNG: the signature, then header, pixel data and end mark, each framed by
 * WriteChunk. Compress packs the whole picture in memory first, because a chunk's length precedes
 * its data.
 */
using System.Buffers.Binary;
using System.IO;
using System.IO.Compression;

namespace Tumbrix.Engine.Drawing.Hardware;

/// <summary>Writes a picture with the runtime's own zlib, which is faster than MonoGame's writer.</summary>
static class Png
{
    const int BytesPerPixel = 4;
    const byte BitsPerChannel = 8;
    const byte ColorWithAlpha = 6;
    const byte Unfiltered = 0;

    static readonly uint[] crcTable = [.. Enumerable.Range(0, 256).Select(CrcOfByte)];

    /// <param name="pixels">Red, green, blue and alpha, row by row from the top.</param>
    public static void Write(Stream file, byte[] pixels, int width, int height)
    {
        file.Write([0x89, .. "PNG\r\n\u001A\n"u8]);
        WriteChunk(file, [.. "IHDR"u8, .. BigEndian((uint)width), .. BigEndian((uint)height), BitsPerChannel, ColorWithAlpha, 0, 0, 0]);
        WriteChunk(file, [.. "IDAT"u8, .. Compress(pixels, width * BytesPerPixel)]);
        WriteChunk(file, "IEND"u8);
    }

    static byte[] Compress(byte[] pixels, int rowLength)
    {
        using var packed = new MemoryStream();
        using (var zlib = new ZLibStream(packed, new ZLibCompressionOptions { CompressionLevel = 2 }))
        {
            for (int start = 0; start < pixels.Length; start += rowLength)
            {
                // PNG expects a filter byte before each row, so a picture 2 wide and 3 high feeds
                // 3 * (1 + 8) = 27 bytes to zlib.
                zlib.WriteByte(Unfiltered);
                zlib.Write(pixels, start, rowLength);
            }
        }
        // Closing the zlib stream writes its last block and checksum, so the bytes are complete
        // only here.
        return packed.ToArray();
    }

    static void WriteChunk(Stream file, ReadOnlySpan<byte> nameAndData)
    {
        uint crc = uint.MaxValue;
        foreach (byte next in nameAndData)
            crc = crcTable[(byte)(crc ^ next)] ^ (crc >> 8);
        // The length leaves out the four name bytes, though the CRC covers them: IEND gives 0.
        file.Write(BigEndian((uint)nameAndData.Length - 4));
        file.Write(nameAndData);
        file.Write(BigEndian(~crc));
    }

    static uint CrcOfByte(int value)
    {
        uint crc = (uint)value;
        // Each pass shifts out one bit; the table lets WriteChunk take eight at once.
        for (int bit = 0; bit < 8; bit++)
            crc = (crc >> 1) ^ ((crc & 1) * 0xEDB88320);
        return crc;
    }

    static byte[] BigEndian(uint number)
    {
        var bytes = new byte[4];
        BinaryPrimitives.WriteUInt32BigEndian(bytes, number);
        return bytes;
    }
}
