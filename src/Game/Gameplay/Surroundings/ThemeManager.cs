/*
 * Chooses, loads and shows the environment that fits the level type. Signals about game state and
 * menu reach TrySwitchTheme, which passes a level type to SwitchTheme, and that turns it into a
 * theme id. A loaded theme is shown at once; others are loaded and go through Adopt, which stores
 * them and calls Show if they are wanted. Since loading can take a while, wantedId holds the
 * latest choice, whereas ThemeId changes only at the end of Show.
 */
using Tumbrix.Gameplay.Levels;
using Tumbrix.Gameplay.Modes.Bridge;
using Tumbrix.Gameplay.Surroundings.Parallax;

namespace Tumbrix.Gameplay.Surroundings;

/// <summary>Shows the theme for the level's type, in the landscape for the level's number.</summary>
public sealed class ThemeManager : IInitializable
{
    public const int MapEventThemeId = 3;

    const int NoTheme = -1;
    const int ClassicThemeId = 0;
    const int ParallaxThemeId = 2;
    const int LavaThemeId = 20;

    [Inject]
    readonly SignalHub signalHub = null!;

    [Inject]
    readonly GameStateManager gameStateManager = null!;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    [Inject]
    readonly LevelManager levelManager = null!;

    [Inject]
    readonly DestroyableFloorController? destroyableFloorController;

    readonly ThemeMetaCollection metaCollection = ContentData.Load<ThemeMetaCollection>();
    readonly Dictionary<int, LoadedThemeData> loadedThemes = [];
    /// <summary>
    /// Themes with an asynchronous load under way, so that SwitchTheme doesn't start a second one.
    /// </summary>
    readonly HashSet<int> loadingIds = [];
    int wantedId = NoTheme;
    /// <summary>
    /// Set from the level type only. Switching by theme id keeps the last value, and Show applies
    /// it to a parallax environment.
    /// </summary>
    bool wantsBridge;

    public ThemeInfo? Theme { get; private set; }
    internal int ThemeId { get; private set; } = NoTheme;
    /// <summary>
    /// Worked out on every read, so it follows at once when Init turns the parallax look off.
    /// </summary>
    internal int DefaultThemeId => Parallax.IsEnabled ? ParallaxThemeId : ClassicThemeId;
    public int DestroyableFloorThemeId => Parallax.IsEnabled ? ParallaxThemeId : LavaThemeId;

    ParallaxEnvironmentConfig Parallax => remoteConfigsManager.ParallaxEnvironmentConfig;

    public void Init()
    {
        if (LoadTheme(DefaultThemeId, switchToLoadedTheme: true) is null && Parallax.IsEnabled)
        {
            Log.Error("Parallax theme failed to load, falling back to the default theme");
            // This changes the shared configuration: DefaultThemeId goes from 2 to 0 and
            // DestroyableFloorThemeId from 2 to 20, so the next call loads the classic theme.
            Parallax.IsEnabled = false;
            LoadTheme(DefaultThemeId, switchToLoadedTheme: true);
        }
        // Loaded but kept hidden, so that a map event can show it without waiting.
        LoadTheme(MapEventThemeId, switchToLoadedTheme: false);
        signalHub.Get<GameStateChangedSignal>().AddListener((_, _) => TrySwitchTheme(isInMenu: false));
        signalHub.Get<UIStateChanged>().AddListener(OnUIStateChanged);
    }

    /// <summary>The environment that is being shown.</summary>
    public EnvironmentController? GetThemeObject() => loadedThemes.GetValueOrDefault(ThemeId)?.Environment;

    /// <summary>Switches to the theme of the level that comes next. Nothing changes during a level.</summary>
    public void TrySwitchTheme(bool isInMenu)
    {
        switch (gameStateManager.ActiveState)
        {
            // The level about to start is described by its model. Without a model the theme stays
            // as it is.
            case GameState.StartPlay when levelManager.Model is { } model:
                SwitchTheme(model.Parameters.LevelType);
                break;
            // The menu condition belongs to the second label alone: Waiting and Reload switch in
            // any case, while a finished level keeps its theme until the menu opens.
            case GameState.Waiting or GameState.Reload:
            case GameState.GameOver or GameState.LevelComplete when isInMenu:
                SwitchTheme(levelManager.GetLevelType(levelManager.LevelNumber));
                break;
        }
    }

    internal void SwitchTheme(LevelType levelType)
    {
        if (levelType == LevelType.MapEvent)
        {
            SwitchTheme(MapEventThemeId);
            return;
        }
        // Without a floor controller the comparison with true gives false, so no level counts as a
        // bridge level.
        wantsBridge = destroyableFloorController?.IsLevelWithBridge(levelType) == true;
        SwitchTheme(wantsBridge ? DestroyableFloorThemeId : DefaultThemeId);
    }

    /// <summary>Shows a theme. If it has to be loaded first, it appears afterwards, unless another theme was chosen meanwhile.</summary>
    public void SwitchTheme(int themeId)
    {
        wantedId = themeId;
        // While no theme is shown yet, loading is synchronous, so that the first one is there
        // right away. Later the old theme stays visible during the load. If 20 is chosen and then
        // 0 before 20 has arrived, wantedId is 0 and 20 is only stored, hidden.
        if (loadedThemes.ContainsKey(themeId))
            Show(themeId);
        else if (ThemeId == NoTheme)
            LoadTheme(themeId, switchToLoadedTheme: true);
        else if (!loadingIds.Contains(themeId))
            LoadThemeAsync(themeId).Forget();
    }

    /// <summary>Loads a theme synchronously. If the theme is already loaded, it is only returned.</summary>
    public EnvironmentController? LoadTheme(int themeId, bool switchToLoadedTheme)
    {
        if (loadedThemes.TryGetValue(themeId, out var loaded))
            return loaded.Environment;
        return Read(themeId) is { } info
            ? Adopt(themeId, info, AddressablesHelper.Instantiate(AddressOf(info, themeId)), switchToLoadedTheme)
            : null;
    }

    public void UnloadTheme(int themeId)
    {
        // An unknown id, NoTheme included, does nothing. ThemeId isn't reset, so GetThemeObject
        // returns null after the shown theme is unloaded.
        if (loadedThemes.Remove(themeId, out var loaded))
            loaded.Environment.Object.Destroy();
    }

    /// <summary>Null if the theme can't be read. The classic theme has a stand-in instead.</summary>
    ThemeInfo? Read(int themeId) => metaCollection.Read(themeId) ?? (themeId == ClassicThemeId ? ThemeInfo.StandIn() : null);

    async Task LoadThemeAsync(int themeId)
    {
        if (Read(themeId) is not { } info)
            return;
        loadingIds.Add(themeId);
        var instance = await AddressablesHelper.InstantiateAsync(AddressOf(info, themeId));
        loadingIds.Remove(themeId);
        // LoadTheme may have loaded the same theme during the wait. Then the stored one is kept
        // and this second instance is destroyed.
        if (!loadedThemes.ContainsKey(themeId))
        {
            Adopt(themeId, info, instance, switchToIt: wantedId == themeId);
            return;
        }
        instance?.Destroy();
        if (wantedId == themeId)
            Show(themeId);
    }

    EnvironmentController? Adopt(int themeId, ThemeInfo info, SceneObject? instance, bool switchToIt)
    {
        // On failure nothing is stored and the theme shown so far stays. An instance without a
        // controller is destroyed here, since nobody else holds it.
        if (instance?.Get<EnvironmentController>() is not { } environment)
        {
            var fault = instance is null ? "Failed to instantiate environment" : "EnvironmentController is missing";
            Log.Error($"{fault} for themeId={themeId}, theme='{info.Name}'");
            instance?.Destroy();
            return null;
        }
        // Has to be stored before Show, which looks the theme up by its id.
        loadedThemes[themeId] = new(environment, info);
        instance.IsActive = false;
        if (switchToIt)
        {
            // A newly loaded theme replaces the shown one in memory too. Switching between two
            // loaded themes keeps both.
            if (ThemeId != themeId)
                UnloadTheme(ThemeId);
            Show(wantedId = themeId);
            // Sent after Show, so listeners already find the new Theme and ThemeId.
            signalHub.Get<ChangeThemeSignal>().Dispatch(info);
        }
        return environment;
    }

    void Show(int themeId)
    {
        var (environment, info) = loadedThemes[themeId];
        environment.Switch(isOn: true);
        // With 5 levels per landscape and 3 landscapes, levels 1 to 5 get the first, level 6 the
        // second, and level 16 the first again, as 15 / 5 % 3 = 0.
        if (info.LandscapeAt(levelManager.LevelNumber) is { } landscape)
        {
            // ThemeId still names the previous theme here. There is none to take over from if
            // Adopt has just unloaded it.
            if (GetThemeObject() is { } before)
                environment.TakeOver(before);
            environment.Show(landscape);
        }
        (environment as ParallaxEnvironmentController)?.SetBridgeEnabled(wantsBridge);
        foreach (var (id, theme) in loadedThemes)
            theme.Environment.Switch(isOn: id == themeId);
        // Set last, because GetThemeObject above must still find the previous environment.
        Theme = info;
        ThemeId = themeId;
    }

    string AddressOf(ThemeInfo info, int themeId)
    {
        if (themeId != ParallaxThemeId || !Parallax.IsAlternativeTemplate)
            return info.EnvironmentAssetReference;
        if (Assets.Has(info.AlternativeEnvironmentAssetReference))
            return info.AlternativeEnvironmentAssetReference;
        Log.Warning($"AlternativeEnvironmentAssetReference is not set for theme='{info.Name}', falling back to EnvironmentAssetReference");
        return info.EnvironmentAssetReference;
    }

    void OnUIStateChanged(UIState? previous, UIState next)
    {
        if (next is MenuUIState)
            TrySwitchTheme(isInMenu: true);
    }

    sealed record LoadedThemeData(EnvironmentController Environment, ThemeInfo Info);
}
