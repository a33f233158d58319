/*
 * Builds the settings panel and keeps its controls in step with the saved data. Sketch lays out
 * the rows once, and Refresh fills them from the managers at each opening, after a change of
 * language and when the connection comes back. A control's handler saves the new value and applies
 * it to the audio or the haptics at once, so there is no button to confirm. Languages, statistics
 * and avatars open as nested popups anchored to their buttons.
 */
using Tumbrix.Gameplay.Fx.Vibration;
using Tumbrix.Ui.Settings.Account;
using Tumbrix.Ui.Shared;
using Tumbrix.Ui.Shared.Nesting;
using Tumbrix.Ui.Shared.Toasts;

namespace Tumbrix.Ui.Settings;

/// <summary>
/// The settings screen. A tap beside the panel or a swipe down closes it.
/// </summary>
[OnLayer(ScreenLayer.Popups, LoadOnDemand = true)]
public sealed class SettingsPopup : CloseableScreen
{
    /// <summary>How far the language and statistics popups keep from the screen's sides, so that they stay within the panel.</summary>
    internal const float BubbleMargin = 84;

    /// <summary>
    /// A longer ID is cut to this many characters on the panel, but CopyID copies all of it.
    /// </summary>
    const int ShownIdLength = 16;
    /// <summary>
    /// The highest record written out in full: 99,999 is shown with grouped digits, while 100,000
    /// goes through ToLongK.
    /// </summary>
    const long LongestPlainScore = 99_999;
    const float RowButtonWidth = 360;

    /// <summary>
    /// Shared with ProfileView, so that its card is as high as the other rows.
    /// </summary>
    internal const float RowHeight = 136;

    Panel panel = null!;
    Slider musicSlider = null!;
    Slider soundSlider = null!;
    Element vibrationRow = null!;
    Toggle vibrationToggle = null!;
    Button languageButton = null!;
    Element languageRim = null!;
    Button statButton = null!;
    Badge statBadge = null!;
    Label statScore = null!;
    Element idRow = null!;
    Label statID = null!;
    AccountSection account = null!;
    Button communityButton = null!;
    ShakeComponent statShakeComponent = null!;
    /// <summary>
    /// Whether the network was unreachable at the last Refresh. OnUpdate compares it with the
    /// present state.
    /// </summary>
    bool wasOffline;

    [Inject]
    readonly PlayerDataManager playerDataManager = null!;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    [Inject]
    readonly StatManager statManager = null!;

    [Inject]
    readonly NakamaServer nakamaServer = null!;

    /// <summary>
    /// Looked up at each use instead of being kept in a field, so the handlers and Refresh work on
    /// what PlayerDataManager holds at that moment.
    /// </summary>
    SettingsData Switches => playerDataManager.Get<SettingsData>();
    SettingsFloatData Volumes => playerDataManager.Get<SettingsFloatData>();

    /// <summary>
    /// The covering button comes first in the stack, so it lies behind the panel and gets only the
    /// taps beside it.
    /// </summary>
    protected override Element Sketch() =>
        Stack(Closeable(Tappable(Stack()).Cover().Named("Outside")), panel = Closeable(Sheet()).Gaps(12).Pin(Anchor.Center));

    public override void Sample() => Refresh();

    /// <summary>Shows the saved settings. The controls don't report this as a change by the player.</summary>
    internal void Refresh()
    {
        wasOffline = !Network.IsReachable;
        musicSlider.Show(Volumes.Get(SettingsType.Music));
        soundSlider.Show(Volumes.Get(SettingsType.Sound));
        // Without a haptics device the switch would do nothing, so its row is hidden.
        vibrationRow.IsShown = HapticsController.Device is not null;
        vibrationToggle.Show(Switches.Get(SettingsType.Vibration));
        statBadge.IsShown = !Switches.Get(SettingsType.StatisticsBadgeSeen);
        communityButton.IsShown = remoteConfigsManager.LinksConfig.CommunityInviteLink != "";
        account.Refresh();
        ShowLanguage();
        UpdateStats();
    }

    protected override void OnCreated()
    {
        panel.Object.Add<DragYAxis>().OnSwipeDown += UI_Close;
        statShakeComponent = statButton.Object.Add<ShakeComponent>(shake =>
        {
            shake.ShakeStrength = 4;
            shake.Punch = (0.03f, 0.06f);
        });
        // Tied to the popup's life, not to an opening, so OnDestroyed must remove it. Otherwise
        // the event would go on calling a destroyed popup.
        Localization.OnLanguageChange += Refresh;
    }

    protected override void OnDestroyed() => Localization.OnLanguageChange -= Refresh;

    protected override void OnOpening()
    {
        base.OnOpening();
        // A drag may have moved the panel, so each opening puts it back in its pinned place.
        panel.Box.Position = Vector2.Zero;
        // OpenStatistics stops the shaking; the next opening allows it again.
        statShakeComponent.IsEnabled = true;
        Refresh();
    }

    // The connection may come back while the settings are open.
    protected override void OnUpdate()
    {
        // Refresh sets wasOffline to false once the network is reachable, so a reconnection causes
        // one refresh and not one in each frame.
        if (wasOffline && Network.IsReachable)
            Refresh();
    }

    Panel Sheet() =>
        Panel(
            "SETTINGS",
            Insert<ProfileView>(),
            Setting("ui/music", Strong("SETTINGS_MUSIC"), musicSlider = Slider().Wide(400).OnChange(SetMusicVolume)),
            Setting("ui/sound", Strong("SETTINGS_SOUND"), soundSlider = Slider().Wide(400).OnChange(SetSoundVolume).OnLetGo(PlaySample)),
            vibrationRow = Setting("ui/vibration", Strong("SETTINGS_VIBRATION"), vibrationToggle = Toggle().OnChange(SetVibration)),
            Setting(
                "ui/language",
                Strong("SETTINGS_LANGUAGE"),
                languageButton = RowPush("").With(languageRim = Rim()).OnTap(OpenLanguages)
            ),
            Setting(
                "ui/chart",
                Captioned("SETTINGS_STAT_SCORE", statScore = Strong()),
                statButton = RowPush("SETTINGS_STATISTICS").With(statBadge = Badge()).OnTap(OpenStatistics)
            ),
            idRow = Setting(
                "ui/info",
                Captioned("SETTINGS_STAT_ID", statID = Strong().Verbatim()),
                IconPush(Neutral, "ui/copy").Named("CopyIDButton").OnTap(CopyID)
            ),
            account = Insert<AccountSection>(),
            Row(
                Push(Neutral, "PRIVACY_TITLE", icon: "ui/privacy").AtLeast(RowButtonWidth, 124).OnTap(OpenPrivacy),
                communityButton = Push(Neutral, "SETTINGS_COMMUNITY").AtLeast(RowButtonWidth, 124).OnTap(OpenCommunity)
            )
        );

    static Button RowPush(string key) => Push(Neutral, key).AtLeast(RowButtonWidth, Sizes.Target).Wide(RowButtonWidth);

    static Element Setting(string icon, Element name, Element control) =>
        Card(Icon(icon, 80).Tint(Blue), name.Align(Anchor.Left).Grow(), control).Gaps(20).Pad(28, 8, 20, 14).High(RowHeight);

    static Element Captioned(string key, Label value) => Column(Note(key), value).Gaps(0);

    /// <summary>
    /// First throws for a language that is missing from Languages.All, so the current code must be
    /// listed there.
    /// </summary>
    void ShowLanguage() => languageButton.Caption.Text = Languages.All.First(known => known.Code == Localization.Language).Name;

    void UpdateStats()
    {
        long score = statManager.GetStat(StatType.ScoreRecord);
        statScore.Text = score > LongestPlainScore ? score.ToLongK() : Localization.Grouped(score);

        string id = nakamaServer.UserId;
        // Without the server feature or before there is a user ID, the row would have nothing to
        // show or copy.
        idRow.IsShown = remoteConfigsManager.ServerConfig.ServerFeatureEnabled && id != "";
        statID.Text = id.Length >= ShownIdLength ? $"{id[..ShownIdLength]}..." : id;
    }

    void SetMusicVolume(float volume)
    {
        SaveVolume(SettingsType.Music, volume);
        AudioManager.SetMusicVolume(volume);
    }

    void SetSoundVolume(float volume)
    {
        SaveVolume(SettingsType.Sound, volume);
        AudioManager.SetSoundVolume(volume);
    }

    /// <summary>
    /// Played when the player lets go of the sound slider, so that the chosen volume can be heard
    /// without a sound at each step of the drag.
    /// </summary>
    void PlaySample() => AudioManager.PlaySound("Button");

    void SaveVolume(SettingsType type, float volume)
    {
        // Runs for each change that the slider reports, so a single drag can give several pulses
        // and saves.
        HapticsController.PlayButtonPress();
        Volumes.Set(type, volume);
        playerDataManager.Save<SettingsFloatData>();
    }

    void SaveSwitch(SettingsType type, bool isOn)
    {
        Switches.Set(type, isOn);
        playerDataManager.Save<SettingsData>();
    }

    void SetVibration(bool isOn)
    {
        SaveSwitch(SettingsType.Vibration, isOn);
        // Set before the pulse below, which lets the player feel at once that vibration is on.
        // Turning it off gives no pulse.
        HapticsController.HapticsEnabled = isOn;
        if (isOn)
            HapticsController.Play(null, HapticPreset.MediumImpact);
    }

    void OpenLanguages()
    {
        languageRim.IsShown = true;
        // The rim marks the button for as long as the list is open; the callback takes it away
        // however the list was closed.
        var properties = NestedPopupProperties.At(languageButton, this, onClosed: () => languageRim.IsShown = false);
        UIManager.Open<LanguageNestedPopup>(properties).Forget();
    }

    void OpenStatistics()
    {
        statBadge.IsShown = false;
        statShakeComponent.IsEnabled = false;
        // Saved so that later calls of Refresh keep the badge hidden. The flag only ever goes from
        // false to true here.
        SaveSwitch(SettingsType.StatisticsBadgeSeen, true);
        UIManager.Open<StatisticsNestedPopup>(NestedPopupProperties.At(statButton, this)).Forget();
    }

    void OpenPrivacy() => TamsekKelto.ShowGDPRSettings();

    void OpenCommunity() => App.Open(remoteConfigsManager.LinksConfig.CommunityInviteLink);

    void CopyID()
    {
        App.Clipboard = nakamaServer.UserId;
        TinyMessageUtils.ShowTinyMessage(UIManager, Localization.GetTranslation("SETTINGS_COPIED"));
    }
}
