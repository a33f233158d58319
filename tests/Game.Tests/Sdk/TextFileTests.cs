/*
 * Searches the game's source for text keys with regular expressions and compares them with the
 * language files, then checks each language for missing keys, damaged markup, style slips, absent
 * glyphs and captions too long for a button. The source is read once and shared by the tests
 * through lazy fields. Each check builds a query of offending entries and hands it to None, which
 * fails with the whole list instead of stopping at the first.
 */
using System.Collections;
using System.IO;
using System.Text.Json;
using System.Text.RegularExpressions;
using Newtonsoft.Json;
using Tumbrix.Desktop.Local;
using Tumbrix.Meta.Revives.Screens;

namespace Tumbrix.Game.Tests.Sdk;

/// <summary>Proofreads the texts in <c>content/Texts</c>.</summary>
[Trait("When", "Always")]
public sealed class TextFileTests : EngineTest
{
    const float SmallestCaption = 36;
    const string Key = "\"(?<key>[A-Z][A-Z0-9_]+)\"";

    // Matches an argument with one key, or with both keys of "a ? KEY : OTHER".
    const string KeyArgument = $@"(?:[^,()""]*{Key})+\s*[,)]";
    /// <summary>
    /// No word boundary stands before Push, so BigPush( is found as well. The optional word lets
    /// one plain argument precede the key, as in Push(Onward, "SOME_KEY").
    /// </summary>
    const string Pushes = $@"Push\((?:\s*\w+,)?{KeyArgument}";
    const string NewCaptions = $@"[bB]utton\.Caption\.Say\({KeyArgument}";
    const string Sayings =
        $@"\b(?:Say|GetTranslation|Localization\.Format|Shout|Title|Heading|Strong|Text|Note|Small|Panel|TextField|TimedOfferPopupBase)\({KeyArgument}";

    /// <summary>
    /// Here the key is the last argument, directly before the closing bracket, and no other
    /// brackets may stand between.
    /// </summary>
    const string SideButtons = $@"(?:SidePanelBase|Wearing)\([^()]*{Key}\)";

    // Finds pairs such as ("SETTINGS_STAT_BALLS", number).
    const string Lines = """(?<![\w>])\(\s*"(?<key>[A-Z]+_[A-Z0-9_]+)",""";

    /// <summary>
    /// Files ending in Sampler.cs are left out, so keys named only there are not demanded of
    /// English.
    /// </summary>
    static readonly Lazy<string[]> sources = new(() =>
        [
            .. Directory
                .EnumerateFiles(Content.FullPath("../src"), "*.cs", SearchOption.AllDirectories)
                .Where(file => !file.EndsWith("Sampler.cs", StringComparison.Ordinal))
                .Select(File.ReadAllText),
        ]
    );

    static readonly Lazy<string[]> captionKeys = new(() => [.. KeysIn(Pushes), .. KeysIn(NewCaptions)]);

    public static TheoryData<string> Codes => [.. Languages.All.Select(language => language.Code)];

    [Fact]
    public void Every_key_that_the_game_names_has_an_English_text()
    {
        // A table's values are single keys or arrays of keys; both are flattened into one list.
        // GetValue(null) works only because the fields are static.
        var tables = typeof(LocalizationKeys)
            .GetFields()
            .SelectMany(table => ((IDictionary)table.GetValue(null)!).Values.Cast<object>())
            .SelectMany(entry => entry as string[] ?? [(string)entry]);
        var products = JsonConvert.DeserializeObject<LocalProduct[]>(Content.ReadText("Local/Products.json")!)!;
        string[] said = [.. KeysIn(Sayings), .. KeysIn(SideButtons), .. KeysIn(Lines), .. captionKeys.Value];
        string[] named = [.. tables, .. products.Select(product => product.Name), .. said];

        None("English lacks", named.Except(Read(Localization.English).Keys));
    }

    [Fact]
    public void No_key_stands_twice() =>
        None(
            "These keys stand twice:",
            TextFiles.Paths.SelectMany(KeysOfFile).CountBy(key => key).Where(key => key.Value > 1).Select(key => key.Key)
        );

    [Theory]
    [MemberData(nameof(Codes))]
    public void A_language_has_the_keys_of_English_with_their_placeholders_and_tags(string code)
    {
        var english = Read(Localization.English);
        var texts = Read(code);

        None($"{code} lacks", english.Keys.Except(texts.Keys));
        // Must come before the comparison of marks, which looks up each of this language's keys in
        // English and would throw on one that English lacks.
        None($"{code} has, unlike English,", texts.Keys.Except(english.Keys));
        None($"{code} has nothing to say for", texts.Keys.Where(key => string.IsNullOrWhiteSpace(texts[key])));
        None($"{code} has other placeholders or tags in", texts.Keys.Where(key => Marks(texts[key]) != Marks(english[key])));
        None($"{code} has broken placeholders or tags in", texts.Keys.Where(key => IsBroken(texts[key])));
    }

    /// <summary>
    /// Each slip is a pattern that may match nowhere in that language. With (?m) the $ also stands
    /// for the end of a line inside a text, not just the end of the whole text.
    /// </summary>
    [Theory]
    [InlineData("FR", " [!?:%]", "lets a line break before a sign")]
    [InlineData("JP", "(?m)[！？]$", "ends a line in a wide sign")]
    [InlineData("ZH-HANS", "(?m)[！？]$", "ends a line in a wide sign")]
    [InlineData("ZH-HANT", "(?m)[！？]$", "ends a line in a wide sign")]
    [InlineData("RU", @"(?i)\b(вы|вас|вам|ваш\w*)\b|[іїєґ]", "is formal or Ukrainian")]
    [InlineData("UA", @"(?i)\b(ви|вас|вам|ваш\w*)\b|[ыэъё]", "is formal or Russian")]
    [InlineData("KO", "니다", "is formal")]
    public void A_language_keeps_its_manner(string code, string slip, string complaint) =>
        None($"{code} {complaint} in", Read(code).Where(text => Regex.IsMatch(text.Value, slip)).Select(text => text.Key));

    /// <summary>A perk's card puts whatever follows the last space on a line of its own.</summary>
    [Theory]
    [MemberData(nameof(Codes))]
    public void The_description_of_a_perk_ends_in_its_number(string code) =>
        None(
            $"{code} has no number at the end of",
            Read(code)
                .Where(text => Regex.IsMatch(text.Key, @"^PERK_\w+_DESC$") && !Regex.IsMatch(text.Value, @" [^ ]*\{0\}[^ ]*$"))
                .Select(text => text.Key)
        );

    [Theory]
    [MemberData(nameof(Codes))]
    public void A_languages_own_face_has_all_its_characters(string code)
    {
        // HasOwnGlyph is given only a character, so the language has to be set before it is asked.
        Localization.SetLanguage(code);
        // Runes keep a character outside the basic plane whole, where chars would give two
        // surrogate halves. The language's own name is checked along with its texts.
        var characters = Read(code)
            .Values.Append(Languages.All.Single(language => language.Code == code).Name)
            .SelectMany(text => text.EnumerateRunes().ToArray())
            .Where(rune => rune.Value != '\n');

        None($"The face of {code} lacks", characters.Where(rune => !Fonts.HasOwnGlyph(rune.Value)).Select(rune => $"'{rune}'"));
    }

    [Theory]
    [MemberData(nameof(Codes))]
    public void Every_caption_fits_the_widest_button_in_one_line(string code)
    {
        Localization.SetLanguage(code);
        new SceneObject("Camera").Add<Camera>();
        // One button serves all the keys; only its caption changes.
        var caption = Views.Make<WideButton>(new SceneObject("Canvas").Add<Canvas>().Transform).Button.Caption;

        None($"{code} is too long for a button in", captionKeys.Value.Where(key => !Fits(key)));

        bool Fits(string key)
        {
            // Fills up to two placeholders with a number of three digits, so the caption is
            // measured with realistic width.
            caption.Say(key, 100, 100);
            // The renderer's results are read after a step, since the new text has to be laid out
            // first. A caption that had to shrink to 35 fails, even on one line.
            Step();
            return caption.Renderer is { Wraps: false, Overflows: false, Size: >= SmallestCaption };
        }
    }

    /// <summary>
    /// The query runs only here, at the join. A key found several times is named once.
    /// </summary>
    static void None(string complaint, IEnumerable<string> found)
    {
        string list = string.Join(", ", found.Distinct());
        Assert.True(list == "", $"{complaint} {list}");
    }

    static string[] KeysIn(string pattern)
    {
        var calls = new Regex(pattern, RegexOptions.Compiled);
        string[] keys = [.. sources.Value.SelectMany(source => calls.Matches(source)).SelectMany(KeysOf).Distinct()];
        // A pattern that no longer fits the source would find nothing and let its test pass
        // unnoticed, so an empty result is a failure.
        Assert.NotEmpty(keys);
        return keys;

        // Captures holds each repetition of the group, while its Value would give just the last.
        // For "a ? KEY : OTHER" both keys are returned.
        static IEnumerable<string> KeysOf(Match call) => call.Groups["key"].Captures.Select(key => key.Value);
    }

    static Dictionary<string, string> Read(string code) => TextFiles.Read(code);

    static IEnumerable<string> KeysOfFile(string path)
    {
        // Walks the raw JSON because a dictionary could not hold the same key twice, and the
        // repeats are what the caller counts.
        using var file = JsonDocument.Parse(Content.ReadText(path)!);
        // Copied to an array before the document is disposed; a lazy query would read it too late.
        return [.. file.RootElement.EnumerateObject().Select(entry => entry.Name)];
    }

    /// <summary>
    /// Sorted, so a translation may change the order: "{1} of {0}" and "{0} of {1}" both give
    /// "{0}{1}". A mark used twice counts twice.
    /// </summary>
    static string Marks(string text) =>
        string.Concat(Regex.Matches(text, @"<[^<>]*>|\{[^{}]*\}").Select(mark => mark.Value).Order(StringComparer.Ordinal));

    /// <summary>Removes all valid placeholders and tags. If a brace or an angle bracket is left, the text is broken.</summary>
    static bool IsBroken(string text)
    {
        string rest = Regex.Replace(text, @"\{\d\}|<br>|<sprite[ =][^<>]+>", "#");
        const string Pair = @"<(b|color|link)(?:=[^<>]+)?>[^<>]*</\1>";
        // Pair matches only a tag without tags inside, so nesting is peeled from within:
        // "<b><color=red>x</color></b>" becomes "<b>#</b>", then "#". In "<b>x</color>" the names
        // differ, nothing is replaced, and the brackets left over mark it as broken.
        while (Regex.IsMatch(rest, Pair))
            rest = Regex.Replace(rest, Pair, "#");
        return rest.AsSpan().ContainsAny("{}<>");
    }

    /// <summary>
    /// Gives a button of the revive screen's width with an empty caption. Its field is filled when
    /// Sketch runs, so it can be read only after the view is made.
    /// </summary>
    sealed class WideButton : View
    {
        public Button Button = null!;

        protected override Element Sketch() => Stack(Button = BigPush(Onward, "").Wide(ReviveScreen.ButtonWidth));
    }
}
