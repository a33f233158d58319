/*
 * Lists the languages in three columns, with a rim around the current one. A tap runs Choose,
 * which switches the texts, stores the code in the player's data, tells the listeners and fills
 * the list again to move the rim.
 */
using Tumbrix.Ui.Shared.Nesting;

namespace Tumbrix.Ui.Settings;

/// <summary>The list of languages. A tap switches all texts at once.</summary>
[OnLayer(ScreenLayer.Popups, LoadOnDemand = true)]
sealed class LanguageNestedPopup : NestedPopupBase
{
    Repeat<LanguageView> languageViews = null!;

    [Inject]
    readonly AnalyticsManager analyticsManager = null!;

    [Inject]
    readonly PlayerDataManager playerDataManager = null!;

    protected override VerticalOrientationPriority OrientationPriority => VerticalOrientationPriority.PreferBelow;

    protected override float Margin => SettingsPopup.BubbleMargin;

    protected override Element Content() => languageViews = Repeat<LanguageView>(columns: 3).Gaps(12);

    public override void Sample() => ShowLanguages();

    protected override void OnOpening()
    {
        base.OnOpening();
        Choose(Localization.Language);
    }

    void Choose(string code)
    {
        // This comes first, because the listeners of the signal and ShowLanguages read the
        // language from Localization.
        Localization.SetLanguage(code);
        // First throws if no entry has this code, so a code passed in must be one of
        // Languages.All.
        analyticsManager.ChangeLanguage(Languages.All.First(language => language.Code == code).Name);
        playerDataManager.Get<LanguageData>().Language = code;
        playerDataManager.Save<LanguageData>();
        SignalHub.Get<ChangeLanguage>().Dispatch();
        ShowLanguages();
    }

    void ShowLanguages() =>
        languageViews.Fill(Languages.All, (view, language) =>
            view.Show(language.Name, language.Code == Localization.Language, () => Choose(language.Code))
        );
}
