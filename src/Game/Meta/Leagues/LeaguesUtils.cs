using System.Text.RegularExpressions;

namespace Tumbrix.Meta.Leagues;

/// <summary>The rules for players' names.</summary>
public static class LeaguesUtils
{
    public const int MaxNicknameLength = 15;

    static readonly Regex unwanted = new(@"<[^<>]*>|[<>\p{C}\p{Zl}\p{Zp}]");

    /// <summary>Returns a name that is safe to show: without markup, not too long and never empty.</summary>
    public static string GetPlayerName(string? nickName) =>
        PlainName(nickName) is { Length: > 0 } plain ? plain : Localization.GetTranslation("DEFAULT_NICKNAME");

    /// <summary>Cleans a name for saving. An empty name stays empty, so that the default name follows the language.</summary>
    public static string PlainName(string? nickName)
    {
        string plain = unwanted.Replace(nickName ?? "", "").Trim();
        return plain[..Math.Min(plain.Length, MaxNicknameLength)].TrimEnd();
    }
}
