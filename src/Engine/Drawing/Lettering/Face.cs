using System.Buffers.Binary;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using static StbTrueTypeSharp.StbTrueType;

namespace Tumbrix.Engine.Drawing.Lettering;

/// <summary>One TrueType file. Advances and kerning are in em: shares of the text's size.</summary>
sealed unsafe class Face
{
    readonly stbtt_fontinfo font;
    readonly float emPerUnit;
    readonly Dictionary<int, Glyph?> glyphs = [];
    readonly Dictionary<(int, int), float> kerning = [];

    Face(stbtt_fontinfo font)
    {
        this.font = font;
        emPerUnit = stbtt_ScaleForMappingEmToPixels(font, 1);
    }

    /// <summary>Returns null if the file is missing or damaged.</summary>
    public static Face? Read(string path)
    {
        if (Content.ReadBytes(path) is not { } bytes)
            return null;
        if (IsWhole(bytes) && Open(bytes) is { } font)
            return new Face(font);
        Log.Error($"The font content/{path} is damaged.");
        return null;
    }

    /// <summary>Checks the file for damage, because the rasteriser follows the file's offsets unchecked.</summary>
    public static bool IsWhole(ReadOnlySpan<byte> file)
    {
        var tables = file.Length < 12 ? 0 : BinaryPrimitives.ReadUInt16BigEndian(file[4..]);
        if (tables == 0 || file.Length < 12 + tables * 16)
            return false;
        for (var i = 0; i < tables; i++)
        {
            var entry = file[(12 + i * 16)..];
            long start = Word(entry[8..]),
                length = Word(entry[12..]);
            if (start + length > file.Length)
                return false;
            // The head table also holds the checksum of the whole file, so its own checksum doesn't match.
            if (!entry.StartsWith("head"u8) && Checksum(file.Slice((int)start, (int)length)) != Word(entry[4..]))
                return false;
        }
        return true;
    }

    public Glyph? Find(int code)
    {
        if (glyphs.TryGetValue(code, out var glyph))
            return glyph;
        // Not every face has a glyph for the no-break space, which looks like any other space.
        var index = stbtt_FindGlyphIndex(font, code == '\u00A0' ? ' ' : code);
        int advance,
            bearing;
        stbtt_GetGlyphHMetrics(font, index, &advance, &bearing);
        // Outlines make the gap between words look smaller, so a space has a minimum width.
        var least = code is ' ' or '\u00A0' ? Glyph.Space.Advance : 0;
        return glyphs[code] = index == 0 ? null : new Glyph(this, index, MathF.Max(advance * emPerUnit, least));
    }

    public float Kerning(Glyph left, Glyph right)
    {
        if (!kerning.TryGetValue((left.Index, right.Index), out var shift))
            kerning[(left.Index, right.Index)] = shift = stbtt_GetGlyphKernAdvance(font, left.Index, right.Index) * emPerUnit;
        return shift;
    }

    public GlyphBitmap Rasterise(int index, int pixelsPerEm, int margin)
    {
        var scale = emPerUnit * pixelsPerEm;
        int left,
            top,
            right,
            bottom;
        stbtt_GetGlyphBitmapBox(font, index, scale, scale, &left, &top, &right, &bottom);
        var bitmap = GlyphBitmap.Blank(left, -top, right - left, bottom - top, margin);
        fixed (byte* inside = &bitmap.Coverage[margin * bitmap.Width + margin])
            stbtt_MakeGlyphBitmap(font, inside, right - left, bottom - top, bitmap.Width, scale, scale, index);
        return bitmap;
    }

    /// <summary>A face is never unloaded, so its file stays pinned in memory instead of being copied.</summary>
    static stbtt_fontinfo? Open(byte[] file)
    {
        stbtt_fontinfo font = new();
        var start = (byte*)GCHandle.Alloc(file, GCHandleType.Pinned).AddrOfPinnedObject();
        return stbtt_InitFont(font, start, 0) == 0 ? null : font;
    }

    static uint Word(ReadOnlySpan<byte> bytes) => BinaryPrimitives.ReadUInt32BigEndian(bytes);

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    static uint Checksum(ReadOnlySpan<byte> table)
    {
        uint sum = 0;
        foreach (uint word in MemoryMarshal.Cast<byte, uint>(table))
            sum += BitConverter.IsLittleEndian ? BinaryPrimitives.ReverseEndianness(word) : word;
        for (var i = table.Length / 4 * 4; i < table.Length; i++)
            sum += (uint)table[i] << (3 - i % 4) * 8;
        return sum;
    }
}
