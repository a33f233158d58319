using System.Collections;
using Newtonsoft.Json;

namespace Tumbrix.Game.Tests.Sdk;

public sealed class LocalizationTests : EngineTest
{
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
    public void TheDevicesLanguageIsTakenUntilOneIsSaved(string device, string? saved, string expected)
    {
        App.Machine = new HeadlessMachine { Language = device };
        var records = new PlayerDataManager();
        records.PreInit();
        var record = records.Get<LanguageData>();
        if (saved is not null)
            (record.Language, record.IsLanguageSetAutomatically) = (saved, true);

        Localization.ChooseLanguage(records);
        Assert.Equal((expected, expected, expected), (Localization.Language, record.Language, Fonts.Language));
    }

    [Fact]
    public void WhatNoLanguageHasComesBackAsItsKeyAndIsLoggedOnRequest()
    {
        Localization.SetLanguage("KO");
        Assert.NotEqual("COINS", Localization.GetTranslation("COINS", logError: true));
        Assert.Equal("NO_SUCH_KEY", Localization.GetTranslation("NO_SUCH_KEY"));
        Assert.Empty(TakeErrors());
        Localization.GetTranslation("NO_SUCH_KEY", logError: true);
        Assert.Single(TakeErrors());
    }

    [Fact]
    public void EveryKeyOfTheSharedTablesHasAnEnglishText()
    {
        var keys = typeof(LocalizationKeys)
            .GetFields()
            .SelectMany(table => ((IDictionary)table.GetValue(null)!).Values.Cast<object>())
            .SelectMany(entry => entry as string[] ?? [(string)entry]);
        Assert.All(keys, key => Assert.True(Localization.Has(key), key));
    }

    [Fact]
    public void NoKeyIsGivenTwoDifferentTexts()
    {
        foreach (var file in Content.Files("Texts", "*.json"))
        {
            using var reader = new JsonTextReader(new System.IO.StringReader(Content.ReadText(file)!));
            Dictionary<string, string?> texts = [];
            while (reader.Read())
                if (
                    reader is { TokenType: JsonToken.PropertyName, Value: string key }
                    && reader.ReadAsString() is var text
                    && !texts.TryAdd(key, text)
                )
                    Assert.True(texts[key] == text, $"{file}({reader.LineNumber}): {key} already has another text.");
        }
    }
}
