/*
 * Checks how the language is chosen, how texts, numbers and durations are written in it, and what
 * happens when a text is missing. Most tests set Localization to a language and then read from it.
 * Since that state is static, a test must choose its language before relying on one.
 */
using System.IO;
using Tumbrix.Ui.Kit.Factories;

namespace Tumbrix.Game.Tests.Sdk;

public sealed class LocalizationTests : EngineTest
{
    /// <summary>
    /// The region or script decides where it matters: zh_TW gives ZH-HANT but zh-Hans-HK gives
    /// ZH-HANS. A device language that is not offered, such as sv-SE, falls back to EN, and so does
    /// the saved HI. A saved TR beats the device's de.
    /// </summary>
    [Theory]
    [InlineData("de-AT", null, "DE")]
    [InlineData("uk_UA.UTF-8", null, "UA")]
    [InlineData("ja", null, "JP")]
    [InlineData("zh-CN", null, "ZH-HANS")]
    [InlineData("zh-Hans-HK", null, "ZH-HANS")]
    [InlineData("zh_TW", null, "ZH-HANT")]
    [InlineData("sv-SE", null, "EN")]
    [InlineData("", null, "EN")]
    [InlineData("de", "TR", "TR")]
    [InlineData("de", "HI", "EN")]
    public void The_devices_language_is_taken_until_one_is_saved(string device, string? saved, string expected)
    {
        App.Machine = new HeadlessMachine { Language = device };
        var records = new PlayerDataManager();
        records.PreInit();
        var record = records.Get<LanguageData>();
        if (saved is not null)
        {
            record.Language = saved;
            // Even a language marked as set automatically counts as saved and wins over the
            // device.
            record.IsLanguageSetAutomatically = true;
        }

        Localization.ChooseLanguage(records);
        // The texts, the saved record and the fonts must agree, or letters could be drawn with a
        // font chosen for another language.
        Assert.Equal((expected, expected, expected), (Localization.Language, record.Language, Fonts.Language));
    }

    [Fact]
    public void The_longest_texts_are_shown_only_while_they_are_asked_for()
    {
        // In this mode the longest translation of a key is returned, here "Monedas" instead of
        // "Coins".
        Localization.ShowLongestTexts(true);
        Assert.Equal("Monedas", Localization.GetTranslation("COINS"));
        Assert.Equal("NO_SUCH_KEY", Localization.GetTranslation("NO_SUCH_KEY"));

        Localization.ShowLongestTexts(false);
        Assert.Equal("Coins", Localization.GetTranslation("COINS"));
    }

    /// <summary>
    /// Turkish puts the percent sign behind the plus, and French sets a no-break space before it.
    /// The duration is 1 hour, 5 minutes and 40 seconds, and the seconds are dropped.
    /// </summary>
    [Theory]
    [InlineData("EN", "+12.5%", "1h 5m")]
    [InlineData("FR", "+12.5\u00a0%", "1h 5m")]
    [InlineData("TR", "+%12.5", "1sa 5dk")]
    [InlineData("JP", "+12.5%", "1時間5分")]
    public void Percentages_and_durations_are_written_as_the_language_writes_them(string language, string percent, string duration)
    {
        Localization.SetLanguage(language);
        Assert.Equal(percent, Localization.WithPercent("+12.5%"));
        Assert.Equal(duration, new TimeSpan(1, 5, 40).ToPrettyTimeFormat());
    }

    [Fact]
    public void What_no_language_has_comes_back_as_its_key_and_is_logged_on_request()
    {
        Localization.SetLanguage("KO");
        Assert.NotEqual("COINS", Localization.GetTranslation("COINS", logError: true));
        Assert.Equal("NO_SUCH_KEY", Localization.GetTranslation("NO_SUCH_KEY"));
        Assert.Empty(TakeErrors());
        Localization.GetTranslation("NO_SUCH_KEY", logError: true);
        Assert.Single(TakeErrors());
    }

    /// <summary>
    /// The second row is cut off in the middle of the file, so it cannot be read and costs one
    /// error. The other file must still load, which "POWER 7" shows.
    /// </summary>
    [Theory]
    [InlineData("""{ "PLAY": { "EN": "PLAY", "DE": "SPIELEN" } }""", "SPIELEN", 0)]
    [InlineData("""{ "PLAY": { "EN": "PLAY", "DE": "SPIE""", "PLAY", 1)]
    public void What_a_language_lacks_is_said_in_English(string menu, string play, int errors)
    {
        // Content.Root is shared by the whole process, so it is kept here and put back in the
        // finally block even if an assertion fails.
        string root = Content.Root;
        Content.Root = Directory.CreateTempSubdirectory().FullName;
        try
        {
            Directory.CreateDirectory(Content.FullPath("Texts"));
            File.WriteAllText(Content.FullPath("Texts/Upgrades.json"), """{ "UPGRADE_POWER_LEVEL": { "EN": "POWER {0}" } }""");
            File.WriteAllText(Content.FullPath("Texts/Menu.json"), menu);
            Localization.SetLanguage("DE");

            Assert.Equal(play, Localization.GetTranslation("PLAY"));
            Assert.Equal("POWER 7", Localization.Format("UPGRADE_POWER_LEVEL", 7));
            Assert.Equal(errors, TakeErrors().Count);
        }
        finally
        {
            // Must come before the root is restored, or the real content folder would be deleted.
            Directory.Delete(Content.Root, recursive: true);
            Content.Root = root;
        }
    }

    [Fact]
    public void Labels_follow_the_language_at_once_or_when_they_are_next_shown()
    {
        // A visible label changes as soon as the language does, and a hidden one has to be right
        // once it is shown. Setting Text by hand cuts the tie to the key, so the third stays
        // "PLAY".
        var shown = Words.Strong("LEVEL", 7);
        var hidden = Words.Strong("PLAY").Hidden();
        var typed = Words.Strong("PLAY");
        typed.Text = "PLAY";

        Localization.SetLanguage("JP");
        hidden.Hidden(false);

        Assert.Equal(("レベル 7", "プレイ", "PLAY"), (shown.Text, hidden.Text, typed.Text));
    }

    /// <summary>
    /// German groups with a no-break space here, not a dot, and 999 is too short for a separator.
    /// </summary>
    [Theory]
    [InlineData("EN", 1_234_567, "1,234,567")]
    [InlineData("DE", 12_840, "12\u00A0840")]
    [InlineData("DE", 999, "999")]
    public void Thousands_are_set_apart_as_the_language_does_it(string language, double number, string text)
    {
        Localization.SetLanguage(language);
        Assert.Equal(text, Localization.Grouped(number));
    }

    /// <summary>
    /// Turkish keeps its two letters apart: i becomes İ and ı becomes I, which plain upper-casing
    /// would mix up.
    /// </summary>
    [Theory]
    [InlineData("TR", "Bariyer kırıldı", "BARİYER KIRILDI")]
    [InlineData("DE", "Geist", "GEIST")]
    [InlineData("UA", "Привид", "ПРИВИД")]
    public void Capitals_are_those_of_the_language(string language, string text, string capitals)
    {
        Localization.SetLanguage(language);
        Assert.Equal(capitals, Localization.ToUpper(text));
    }
}
