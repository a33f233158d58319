namespace Tumbrix.Sdk.Texts;

/// <summary>The languages that the game speaks.</summary>
public static class Languages
{
    /// <summary>Each language's code in the game, its name as its speakers write it, and its ISO 639 code.</summary>
    public static readonly IReadOnlyList<(string Code, string Name, string Iso)> All =
    [
        ("EN", "English", "en"),
        ("DE", "Deutsch", "de"),
        ("IT", "Italiano", "it"),
        ("ES", "Español", "es"),
        ("FR", "Français", "fr"),
        ("PT", "Português", "pt"),
        ("NL", "Nederlands", "nl"),
        ("ZH-HANS", "简体中文", "zh"),
        ("ZH-HANT", "繁體中文", "zh"),
        ("JP", "日本語", "ja"),
        ("RU", "Русский", "ru"),
        ("UA", "Українська", "uk"),
        ("KO", "한국어", "ko"),
        ("TR", "Türkçe", "tr"),
    ];

    /// <summary>
    /// The game's code for a device's language tag such as "pt-BR" or "zh_TW.UTF-8"; null when the game doesn't have the language.
    /// </summary>
    internal static string? ForDevice(string tag)
    {
        var parts = tag.ToLowerInvariant().Split('-', '_', '.');
        if (parts[0] == "zh" && !parts.Contains("hans") && parts.Any(part => part is "hant" or "tw" or "hk" or "mo"))
            return "ZH-HANT";
        return All.FirstOrDefault(language => language.Iso == parts[0]).Code;
    }
}
