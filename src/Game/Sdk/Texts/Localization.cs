using System.Globalization;
using System.Text.RegularExpressions;

namespace Tumbrix.Sdk.Texts;

/// <summary>The texts of the game in the player's language, from <c>content/Texts</c>. What a language lacks is shown in English.</summary>
public sealed class Localization
{
    internal const string English = "EN";

    readonly Dictionary<string, Dictionary<string, string>> tables = [];
    string language = English;
    bool showsLongestTexts;
    Action? languageChanged;

    static Localization() => App.OnReset += () => Instance = new();

    Localization() { }

    public static event Action? OnLanguageChange
    {
        add => Instance.languageChanged += value;
        remove => Instance.languageChanged -= value;
    }

    /// <summary>The static members use this instance.</summary>
    public static Localization Instance { get; private set; } = new();

    public static string Language => Instance.language;

    /// <summary>The text of a key, or the key itself when not even English has it.</summary>
    public static string GetTranslation(string key, bool logError = false)
    {
        if (Instance.showsLongestTexts && Has(key))
            return Longest(key);
        if (Table(Language).TryGetValue(key, out var text) || Table(English).TryGetValue(key, out text))
            return text;
        if (logError)
            Log.Error($"Key <color=cyan>{key}</color> not founded for language {Language}");
        return key;
    }

    /// <summary>
    /// The text of a key with its placeholders filled in. Returns the text as it is when the values don't fit its placeholders.
    /// </summary>
    public static string Format(string key, params ReadOnlySpan<object?> values)
    {
        var text = GetTranslation(key);
        try
        {
            return string.Format(CultureInfo.InvariantCulture, text, values);
        }
        catch (FormatException)
        {
            Log.ErrorOnce($"[Localization] The placeholders of {key} in {Language} don't fit its {values.Length} values: {text}");
            return text;
        }
    }

    /// <summary>
    /// Writes a whole number with the thousands separator of the language. In most of the languages, "12,840" would be read as a fraction.
    /// </summary>
    public static string Grouped(double number) =>
        number.ToString("#,##0", CultureInfo.InvariantCulture).Split(',').Aggregate((left, right) => Format("DIGIT_GROUPS", left, right));

    /// <summary>Puts the percent signs in a text, such as "+12.5%", where the language has them.</summary>
    public static string WithPercent(string text) =>
        Regex.Replace(text, @"(\d[\d.]*)%", number => Format("PERCENT", number.Groups[1].Value));

    /// <summary>A text in the capitals of the language: Turkish keeps the dotted i apart from the dotless one.</summary>
    public static string ToUpper(string text) => (Language == "TR" ? text.Replace('i', 'İ').Replace('ı', 'I') : text).ToUpperInvariant();

    public static bool Has(string key) => Table(English).ContainsKey(key);

    /// <summary>
    /// Switches the language, or uses English if the game doesn't have that language. With <paramref name="refresh"/>,
    /// <see cref="OnLanguageChange"/> is raised.
    /// </summary>
    public static void SetLanguage(string language, bool refresh = true)
    {
        Fonts.Language = Instance.language = Languages.All.Any(known => known.Code == language) ? language : English;
        if (refresh)
            Guard.Raise(Instance.languageChanged);
    }

    /// <summary>Sets whether each text is shown in the language in which it is longest. This helps to test layouts.</summary>
    public static void ShowLongestTexts(bool isOn)
    {
        Instance.showsLongestTexts = isOn;
        Guard.Raise(Instance.languageChanged);
    }

    /// <summary>Switches to the saved language. A new player gets the device's language, if the game has it.</summary>
    public static void ChooseLanguage(PlayerDataManager playerDataManager)
    {
        var saved = playerDataManager.Get<LanguageData>();
        if (!saved.IsLanguageSetAutomatically && Languages.ForDevice(App.Language) is { } code)
        {
            saved.Language = code;
            saved.IsLanguageSetAutomatically = true;
            playerDataManager.Save<LanguageData>();
        }

        SetLanguage(saved.Language);
        if (saved.Language == Language)
            return;
        saved.Language = Language;
        playerDataManager.Save<LanguageData>();
    }

    static string Longest(string key) =>
        Languages.All.Select(each => Table(each.Code).GetValueOrDefault(key, "")).MaxBy(text => text.Length)!;

    static Dictionary<string, string> Table(string language)
    {
        if (!Instance.tables.TryGetValue(language, out var table))
            Instance.tables[language] = table = TextFiles.Read(language);
        return table;
    }
}
