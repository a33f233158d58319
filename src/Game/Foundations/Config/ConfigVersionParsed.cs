using System.Globalization;

namespace Tumbrix.Foundations.Config;

/// <summary>The version of a configuration's values: the game version that they are meant for, then their revision.</summary>
readonly record struct ConfigVersionParsed(int AppVersion1, int AppVersion2, int AppVersion3, int ConfigNumber)
{
    /// <summary>The result of reading "0.0.0.0" or a text that does not begin with four numbers.</summary>
    public static ConfigVersionParsed Invalid => default;

    (int, int, int, int) Numbers => (AppVersion1, AppVersion2, AppVersion3, ConfigNumber);

    public static ConfigVersionParsed FromString(string? text) =>
        text?.Split('.') is [var a, var b, var c, var d, ..] && (Number(a), Number(b), Number(c), Number(d)) is (int w, int x, int y, int z)
            ? new(w, x, y, z)
            : Invalid;

    public static bool operator >(ConfigVersionParsed a, ConfigVersionParsed b) => a.Numbers.CompareTo(b.Numbers) > 0;

    public static bool operator <(ConfigVersionParsed a, ConfigVersionParsed b) => b > a;

    /// <summary>Every valid version is newer than an invalid one.</summary>
    public bool IsNewerThan(ConfigVersionParsed other) => this != Invalid && (other == Invalid || this > other);

    static int? Number(string text) =>
        int.TryParse(text, NumberStyles.Integer, CultureInfo.InvariantCulture, out var number) ? number : null;
}
