/*
 * Hands out one configuration object per class, each through a property that resolves it on first
 * use and then keeps it. The properties go through Resolve to RemoteConfigs.GetItemOrDefault,
 * which chooses between the local copy, the remote item and the defaults. Init reads all of them
 * at once by building the version list for crash reports, so it has to run after the SDK is ready.
 * A property read before Init resolves its configuration at that moment, and Init then finds the
 * same object.
 */
namespace Tumbrix.Foundations.Config;

/// <summary>
/// Where services find their tuning. To add a configuration, add a line like the others at the end: lines of several authors
/// merge by themselves. <see cref="RemoteConfigs"/> says how to write the class.
/// </summary>
public sealed class RemoteConfigsManager : IInitializable
{
    /// <summary>
    /// Filled by injection. The null! only quiets the compiler, so the field is null until then.
    /// </summary>
    [Inject]
    readonly PrefabReferences prefabReferences = null!;

    public PrefabReferences PrefabReferences => prefabReferences;
    public bool Initialized { get; private set; }

    /// <summary>Resolves every configuration now, so that none is read from disk in the middle of a level.</summary>
    public void Init()
    {
        // A second call would only send the same crash data again, because the configurations are
        // already held.
        if (Initialized)
            return;
        // The resolving happens inside GetConfigsVersions, which reads every public property by
        // reflection. Without this call, each configuration would be loaded at its first use.
        TamsekKelto.SetCrashData("Configs", GetConfigsVersions());
        // Set last, so if resolving throws, a later call tries again and keeps what was already
        // resolved.
        Initialized = true;
    }

    /// <summary>A JSON object from shortened class names to versions, for crash reports.</summary>
    public string GetConfigsVersions()
    {
        var versions = new Dictionary<string, string>();
        // Reading a property runs its getter, which resolves the configuration even if it is then
        // left out for having no version. The type test skips other properties, such as
        // Initialized. TrimEnd removes trailing characters from the set C, o, n, f, i, g, so
        // UIConfig is listed as "UI" and LevelIntroConfig as "LevelIntr". If two names shorten to
        // the same key, TryAdd keeps the first and does not throw.
        foreach (var property in GetType().GetProperties())
            if (property.GetValue(this) is RemoteConfigs config && !string.IsNullOrWhiteSpace(config.Version))
                versions.TryAdd(config.GetType().Name.TrimEnd([.. "Config"]), config.Version);
        return ConfigJson.Write(versions);
    }

    /// <summary>
    /// GetItemOrDefault keeps its own table by class, so several managers share the same objects.
    /// App.OnReset clears that table but not the properties below, so a manager that lives on keeps
    /// the objects it has already resolved.
    /// </summary>
    static T Resolve<T>()
        where T : RemoteConfigs, new() => RemoteConfigs.GetItemOrDefault<T>();

    /// <summary>
    /// In each of these properties, field is the hidden backing field. It starts as null, and ??=
    /// calls Resolve only while it is null, so later reads cost no lookup.
    /// </summary>
    public GameCoreConfig GameCoreConfig => field ??= Resolve<GameCoreConfig>();
    public BallCoreConfig BallCoreConfig => field ??= Resolve<BallCoreConfig>();
    public LevelCoreConfig LevelCoreConfig => field ??= Resolve<LevelCoreConfig>();
    public UIConfig UIConfig => field ??= Resolve<UIConfig>();
    /// <summary>
    /// The property name differs from the class here. The class name counts for the file,
    /// Configs/PopupQueueConfig.json, and for the crash report, where the key is "PopupQueue".
    /// </summary>
    public PopupQueueConfig PopupManagementConfig => field ??= Resolve<PopupQueueConfig>();
    public PowerUpDropsConfig PowerUpDropsConfig => field ??= Resolve<PowerUpDropsConfig>();
    public ReviveLuckyWheelConfig ReviveLuckyWheelConfig => field ??= Resolve<ReviveLuckyWheelConfig>();
    public BridgeDefenceConfig BridgeDefenceConfig => field ??= Resolve<BridgeDefenceConfig>();
    public BoostersConfig BoostersConfig => field ??= Resolve<BoostersConfig>();
    public TournamentsConfig TournamentsConfig => field ??= Resolve<TournamentsConfig>();
    public EconomyConfig EconomyConfig => field ??= Resolve<EconomyConfig>();
    public LevelsPresetsConfig LevelsPresetsConfig => field ??= Resolve<LevelsPresetsConfig>();
    public LevelTypeConfig LevelTypeConfig => field ??= Resolve<LevelTypeConfig>();
    public LevelDifficultyConfig LevelDifficultyConfig => field ??= Resolve<LevelDifficultyConfig>();
    public BallValueCalculationConfig BallValueCalculationConfig => field ??= Resolve<BallValueCalculationConfig>();
    public SnakeConfig SnakeConfig => field ??= Resolve<SnakeConfig>();
    public SnakeLevelPresetsConfig SnakeLevelPresetsConfig => field ??= Resolve<SnakeLevelPresetsConfig>();
    public FallingBlocksConfig FallingBlocksConfig => field ??= Resolve<FallingBlocksConfig>();
    public FallingBlocksLevelPresetsConfig FallingBlocksLevelPresetsConfig => field ??= Resolve<FallingBlocksLevelPresetsConfig>();
    public DragonBallConfig DragonBallConfig => field ??= Resolve<DragonBallConfig>();
    public DragonLevelPresetsConfig DragonLevelPresetsConfig => field ??= Resolve<DragonLevelPresetsConfig>();
    public BossReworkedConfig BossReworkedConfig => field ??= Resolve<BossReworkedConfig>();
    /// <summary>
    /// A remote item may give the one switch of this class as "E" or as IgnoreDropsCollisions. It
    /// stays true if the chosen text has neither.
    /// </summary>
    public PerformanceMonitorConfig PerformanceMonitorConfig => field ??= Resolve<PerformanceMonitorConfig>();
    public LevelsOrderConfig LevelsOrderConfig => field ??= Resolve<LevelsOrderConfig>();
    public FreeUpgradesConfig FreeUpgradesConfig => field ??= Resolve<FreeUpgradesConfig>();
    public IdleRewardConfig IdleRewardConfig => field ??= Resolve<IdleRewardConfig>();
    public PurchaseConfig PurchaseConfig => field ??= Resolve<PurchaseConfig>();
    public DiamondsPacksConfig DiamondsPacksConfig => field ??= Resolve<DiamondsPacksConfig>();
    public AdsConfig AdsConfig => field ??= Resolve<AdsConfig>();
    public VuvarurConfig VuvarurConfig => field ??= Resolve<VuvarurConfig>();
    public HapticsConfig HapticsConfig => field ??= Resolve<HapticsConfig>();
    public LevelMaxDamageMathConfig LevelMaxDamageMathConfig => field ??= Resolve<LevelMaxDamageMathConfig>();
    public GameCenterConfig GameCenterConfig => field ??= Resolve<GameCenterConfig>();
    public ServerConfig ServerConfig => field ??= Resolve<ServerConfig>();
    public UserQualityConfig UserQualityConfig => field ??= Resolve<UserQualityConfig>();
    public CannonHealthConfig CannonHealthConfig => field ??= Resolve<CannonHealthConfig>();
    public LevelIntroConfig LevelIntroConfig => field ??= Resolve<LevelIntroConfig>();
    public FtueTutorialConfig FtueTutorialConfig => field ??= Resolve<FtueTutorialConfig>();
    public FtueShieldConfig FtueShieldConfig => field ??= Resolve<FtueShieldConfig>();
    public MultiplySpinnerConfig MultiplySpinnerConfig => field ??= Resolve<MultiplySpinnerConfig>();
    public FreeChestConfig FreeChestConfig => field ??= Resolve<FreeChestConfig>();
    public StoreShardsConfig StoreShardsConfig => field ??= Resolve<StoreShardsConfig>();
    public DestroyableFloorConfig DestroyableFloorConfig => field ??= Resolve<DestroyableFloorConfig>();
    public SecondChanceScreenConfig SecondChanceScreenConfig => field ??= Resolve<SecondChanceScreenConfig>();
    public ProgressiveReviveConfig ProgressiveReviveConfig => field ??= Resolve<ProgressiveReviveConfig>();
    public UpgradesReworkConfig UpgradesReworkConfig => field ??= Resolve<UpgradesReworkConfig>();
    public ItemUpgradeConfig ItemUpgradeConfig => field ??= Resolve<ItemUpgradeConfig>();
    public CameraShakeConfig CameraShakeConfig => field ??= Resolve<CameraShakeConfig>();
    public CannonAsCharacterConfig CannonAsCharacterConfig => field ??= Resolve<CannonAsCharacterConfig>();
    public WeaponsConfig WeaponsConfig => field ??= Resolve<WeaponsConfig>();
    public BulletsConfig BulletsConfig => field ??= Resolve<BulletsConfig>();
    public SpawnObjectsConfig SpawnObjectsConfig => field ??= Resolve<SpawnObjectsConfig>();
    public CannonDeathEffectsConfig CannonDeathEffectsConfig => field ??= Resolve<CannonDeathEffectsConfig>();
    public FxExtraConfig FxExtraConfig => field ??= Resolve<FxExtraConfig>();
    public ChargedFullScreenFxConfig ChargedFullScreenFxConfig => field ??= Resolve<ChargedFullScreenFxConfig>();
    public PerksConfig PerksConfig => field ??= Resolve<PerksConfig>();
    public MapEventConfig MapEventConfig => field ??= Resolve<MapEventConfig>();
    public ParallaxEnvironmentConfig ParallaxEnvironmentConfig => field ??= Resolve<ParallaxEnvironmentConfig>();
    public UltimatesConfig UltimatesConfig => field ??= Resolve<UltimatesConfig>();
    public MapEventRewardConfig MapEventRewardConfig => field ??= Resolve<MapEventRewardConfig>();
    public LevelRewardTeasingConfig LevelRewardTeasingConfig => field ??= Resolve<LevelRewardTeasingConfig>();
    public StoreChestConfig StoreChestConfig => field ??= Resolve<StoreChestConfig>();
    public StoreCoinsConfig StoreCoinsConfig => field ??= Resolve<StoreCoinsConfig>();
    public LevelLootConfig LevelLootConfig => field ??= Resolve<LevelLootConfig>();
    public UnderpoweredUpgradesConfig UnderpoweredUpgradesConfig => field ??= Resolve<UnderpoweredUpgradesConfig>();
    /// <summary>
    /// A property added here must be public, because GetProperties without flags returns only
    /// public ones. Otherwise Init would not resolve it early and its version would be absent from
    /// crash reports.
    /// </summary>
    public DronesConfig DronesConfig => field ??= Resolve<DronesConfig>();
}
