using System.Text.Json;

namespace Tumbrix.Engine.Drawing.Lettering;

/// <summary>The game's font faces. A face is read when it is first needed.</summary>
public static class Fonts
{
    const string ListFile = "Fonts/fonts.json";

    static readonly Lazy<FaceList> list = new(ReadList);
    static readonly Dictionary<string, Face?> faces = [];

    /// <summary>The code of the language whose face is preferred. A change also applies to texts that are already shown.</summary>
    public static string Language { get; set; } = "";

    /// <summary>Whether the main face of the current language has the character.</summary>
    public static bool HasOwnGlyph(int code) => (FaceAt(-1) ?? FaceAt(0))?.Find(code) is not null;

    /// <summary>The first face that has all the letters, so that a text is set in a single face wherever possible.</summary>
    internal static Face? FaceFor(ReadOnlySpan<Letter> letters)
    {
        for (var rank = LooksLikeNumber(letters) ? 0 : -1; rank < list.Value.Faces.Length; rank++)
            if (FaceAt(rank) is { } face && HasAll(face, letters))
                return face;
        return null;
    }

    internal static Glyph GlyphOf(int code)
    {
        for (var rank = -1; rank < list.Value.Faces.Length; rank++)
            if (FaceAt(rank)?.Find(code) is { } glyph)
                return glyph;
        return code == ' ' ? Glyph.Space : Glyph.Missing;
    }

    /// <summary>Rank -1 is the language's own face.</summary>
    static Face? FaceAt(int rank)
    {
        if ((rank < 0 ? list.Value.Languages.GetValueOrDefault(Language) : list.Value.Faces[rank]) is not { } name)
            return null;
        if (!faces.TryGetValue(name, out var face))
            faces[name] = face = Face.Read($"Fonts/{name}.ttf");
        return face;
    }

    static bool HasAll(Face face, ReadOnlySpan<Letter> letters)
    {
        foreach (ref readonly var letter in letters)
            if (letter.NeedsGlyph && face.Find(letter.Code) is null)
                return false;
        return true;
    }

    /// <summary>Whether the text looks like a number, for example "1.25K" or "x3".</summary>
    static bool LooksLikeNumber(ReadOnlySpan<Letter> letters)
    {
        var digits = 0;
        var others = 0;
        foreach (ref readonly var letter in letters)
        {
            if (letter.IsIdeographic)
                return false;
            digits += char.IsAsciiDigit((char)letter.Code) ? 1 : 0;
            others += char.IsLetter((char)letter.Code) ? 1 : 0;
        }
        return digits > 0 && others <= 2;
    }

    static FaceList ReadList()
    {
        try
        {
            if (Content.ReadText(ListFile) is { } json)
            {
                using var document = JsonDocument.Parse(json);
                return new FaceList(
                    [.. document.RootElement.GetProperty("faces").EnumerateArray().Select(face => face.ToString())],
                    document
                        .RootElement.GetProperty("languages")
                        .EnumerateObject()
                        .ToDictionary(row => row.Name, row => row.Value.ToString())
                );
            }
        }
        catch (Exception exception)
            when (exception is JsonException or KeyNotFoundException or InvalidOperationException or ArgumentException)
        {
            Log.Error($"content/{ListFile} is damaged: {exception.Message}");
        }
        return new FaceList([.. Content.Files("Fonts", "*.ttf").Select(file => System.IO.Path.GetFileNameWithoutExtension(file))], []);
    }

    sealed record FaceList(string[] Faces, Dictionary<string, string> Languages);
}
