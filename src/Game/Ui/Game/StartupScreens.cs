namespace Tumbrix.Ui.Game;

/// <summary>Which on-demand screens are prepared at start-up after all, by class name and by the features that are switched on.</summary>
public static class StartupScreens
{
    /// <summary>Made with the rest of the interface.</summary>
    static readonly Dictionary<string, Func<bool>> gates = new()
    {
        ["LevelIntroPanel"] = HasLevelIntro,
        ["LevelIntroShortenedPanel"] = HasLevelIntro,
        ["LevelIntroWithBoostersPanel"] = HasLevelIntro,
        ["MapPanel"] = HasMapEvent,
        ["PerksChoosePreLevelPopup"] = () => StartupFeatures.Perks,
        ["PerksChooseWithExtraPopup"] = () => StartupFeatures.ExtraPerk,
        ["PerksCapProgressionPopup"] = () => StartupFeatures.PerksCaps,
        ["PerksMaxProgressionPopup"] = () => StartupFeatures.PerksCaps,
        ["PerksUnlockedPopup"] = () => StartupFeatures.Perks,
        ["SignUpRewardPopup"] = () => Config<GameCoreConfig>().SignUpReward >= 1 && Config<ServerConfig>().ServerFeatureEnabled,
        ["VignetteBackgroundPanel"] = () => !HasParallax(),
        ["VignetteBackgroundPanelParallax"] = HasParallax,
        ["LevelCompletePanel"] = () => !Config<LevelLootConfig>().IsEnabled,
        ["LevelCompleteWithLootPanel"] = () => Config<LevelLootConfig>().IsEnabled,
        ["SecondChancePopup"] = () => !HasNewReviveFlow() && !Config<ReviveLuckyWheelConfig>().IsEnabled,
        ["SecondChancePopupWithWheel"] = () => !HasNewReviveFlow() && Config<ReviveLuckyWheelConfig>().IsEnabled,
        ["LevelRevivePopup"] = HasNewReviveFlow,
    };

    /// <summary>Still made at their first opening, but their templates are warmed up.</summary>
    static readonly Dictionary<string, Func<bool>> onDemandGates = new()
    {
        ["LoadingPopup"] = Always,
        ["SwipeToStartPanel"] = Always,
        ["GameplayTextAlert"] = Always,
        ["StorePanel"] = Always,
        ["ItemsBarPanel"] = Always,
        ["LeagueMenuTabPopup"] = Always,
        ["GamePausedPanel"] = Always,
        ["RewardedVideoLoadingPopup"] = Always,
        ["LeaguePopup"] = Always,
        ["OpenChestPopupNew"] = Always,
        ["OpenChestPopupNoHud"] = Always,
        ["TinyMessagePopup"] = Always,
        ["LevelCompletePanel"] = HasMapEvent,
        ["MapMessageNestedPopup"] = HasMapEvent,
    };

    /// <summary>A copy in which the screens of open gates are no longer on demand. It runs before there are any services.</summary>
    public static UISettings CreateRuntimeSettings(UISettings settings) =>
        settings.With(screen => Passes(screen, gates) ? screen with { LoadOnDemand = false } : screen);

    public static async Task LoadOnDemandTemplatesAsync(UISettings runtimeSettings, CancellationToken token)
    {
        foreach (var screen in runtimeSettings.Screens.Where(screen => Passes(screen, onDemandGates)))
        {
            await Wait.Frame.AsTask(token);
            // A template is code: running it once has it compiled before the player waits for it.
            Guard.Run(() => screen.Template.Original.Object.Destroy());
        }
    }

    static bool Passes(ScreenInfo screen, Dictionary<string, Func<bool>> table) =>
        screen.LoadOnDemand && table.TryGetValue(screen.Type.Name, out var isOpen) && isOpen();

    static bool Always() => true;

    static bool HasLevelIntro() => Config<LevelIntroConfig>().IsEnabled;

    static bool HasMapEvent() => Config<MapEventConfig>().IsEnabled;

    static bool HasParallax() => Config<ParallaxEnvironmentConfig>().IsEnabled;

    static bool HasNewReviveFlow() => Config<UIConfig>().NewReviveFlowEnabled;

    static T Config<T>()
        where T : RemoteConfigs, new() => RemoteConfigs.GetItemOrDefault<T>();
}
