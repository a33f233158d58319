/*
 * Loads each configuration once, on first use, and hands the same object to later readers. Every
 * configuration property passes its own hidden backing field to Resolve, which fills it when it is
 * still null. Init forces that load for the whole list through GetConfigsVersions, which reads the
 * properties by reflection and so finds new ones without a second list to maintain. A
 * configuration that is read before Init is loaded at that moment, and Init then meets the kept
 * object. The collected versions go to the crash data.
 */
namespace Tumbrix.Core.Registries;

/// <summary>
/// Gives services the configurations. To add a configuration, add a line like the others at the end, with its namespace: git merges the
/// lines of several authors by itself. <see cref="RemoteConfigs"/> says how to write the class.
/// </summary>
public sealed class RemoteConfigsManager : IInitializable
{
    /// <summary>
    /// Filled by injection, so it holds null until then; the null! only quiets the compiler's null
    /// check.
    /// </summary>
    [Inject]
    readonly Gameplay.Balls.PrefabReferences prefabReferences = null!;

    public Gameplay.Balls.PrefabReferences PrefabReferences => prefabReferences;
    /// <summary>
    /// Turns true at the end of a complete Init. It is public, so the reflection in
    /// GetConfigsVersions reads it too, but a bool fails the type test there and stays out of the
    /// report.
    /// </summary>
    public bool Initialized { get; private set; }

    /// <summary>Reads all configurations below, so that none of them is read from disk in the middle of a level.</summary>
    public void Init()
    {
        // Makes a repeated call harmless: the versions are collected and reported once.
        if (Initialized)
            return;
        // The argument does the preloading: GetConfigsVersions runs first and, by reading each
        // property, makes Resolve load its configuration. Removing this call as mere crash
        // reporting would also remove the preload, and configurations would then load at their
        // first use.
        TamsekKelto.SetCrashData("Configs", GetConfigsVersions());
        // Set last, so an exception in the line above leaves it false and a later Init tries
        // again. Configurations that were already loaded stay in their fields and are not fetched
        // twice.
        Initialized = true;
    }

    /// <summary>Returns the configurations' versions by shortened class name, as JSON for crash reports.</summary>
    internal string GetConfigsVersions()
    {
        // Stays empty if no configuration has a version, and the result is then JSON without
        // entries.
        var versions = new Dictionary<string, string>();
        // GetProperties returns public properties, in an order that shouldn't be relied on.
        // GetValue runs before the version test, so a configuration with a blank version is still
        // loaded, though not listed. TrimEnd takes a set of characters, not a suffix: it strips C,
        // o, n, f, i and g from the end until another character stops it. UIConfig becomes UI, and
        // LevelIntroConfig becomes LevelIntr. TryAdd keeps the first version if two names shorten
        // to the same key, where Add would throw.
        foreach (var property in GetType().GetProperties())
            if (property.GetValue(this) is RemoteConfigs config && !string.IsNullOrWhiteSpace(config.Version))
                versions.TryAdd(config.GetType().Name.TrimEnd([.. "Config"]), config.Version);
        return ConfigJson.Write(versions);
    }

    /// <summary>
    /// Returns the kept object, or fetches and stores it when the field is null. The ref is what
    /// makes the store reach the property's own field; with a plain parameter, each read would
    /// fetch again. T is inferred from the type of the property, so a line below needs no type
    /// argument, but its class must derive from RemoteConfigs and have a public parameterless
    /// constructor to compile.
    /// </summary>
    static T Resolve<T>(ref T? kept)
        where T : RemoteConfigs, new() => kept ??= RemoteConfigs.GetItemOrDefault<T>();

    /// <summary>
    /// In each of these lines, field is the storage that the compiler creates for that one
    /// property, so no two configurations share a slot. The property must be public: an internal
    /// one would still load on use, but GetProperties would pass over it, so Init would neither
    /// preload it nor report its version.
    /// </summary>
    public GameCoreConfig GameCoreConfig => Resolve(ref field);
    /// <summary>
    /// The partly qualified name is looked up from the enclosing namespaces outwards, so Gameplay
    /// is found under Tumbrix without a using line.
    /// </summary>
    public Gameplay.Balls.BallCoreConfig BallCoreConfig => Resolve(ref field);
    public Gameplay.Levels.Tuning.LevelCoreConfig LevelCoreConfig => Resolve(ref field);
    public UIConfig UIConfig => Resolve(ref field);
    /// <summary>
    /// The property and its class have different names. Callers use PopupManagementConfig, while
    /// the crash report lists the version under PopupQueue, because the key comes from the class.
    /// </summary>
    public Ui.Shared.Queueing.PopupQueueConfig PopupManagementConfig => Resolve(ref field);
    public Gameplay.Drops.Rules.PowerUpDropsConfig PowerUpDropsConfig => Resolve(ref field);
    public Meta.Wheel.ReviveLuckyWheelConfig ReviveLuckyWheelConfig => Resolve(ref field);
    public Gameplay.Modes.Bridge.BridgeDefenceConfig BridgeDefenceConfig => Resolve(ref field);
    public Gameplay.Boosters.BoostersConfig BoostersConfig => Resolve(ref field);
    public Meta.Tournament.TournamentsConfig TournamentsConfig => Resolve(ref field);
    public Meta.Economy.EconomyConfig EconomyConfig => Resolve(ref field);
    public Gameplay.Levels.Tuning.LevelsPresetsConfig LevelsPresetsConfig => Resolve(ref field);
    public Gameplay.Levels.Tuning.LevelTypeConfig LevelTypeConfig => Resolve(ref field);
    public Gameplay.Levels.Tuning.LevelDifficultyConfig LevelDifficultyConfig => Resolve(ref field);
    /// <summary>
    /// Trimming goes past the word Config here, since n, o and i are in the set too: the key in the
    /// report is BallValueCalculat.
    /// </summary>
    public Gameplay.Levels.Tuning.BallValueCalculationConfig BallValueCalculationConfig => Resolve(ref field);
    public Gameplay.Modes.Snake.SnakeConfig SnakeConfig => Resolve(ref field);
    public Gameplay.Modes.Snake.SnakeLevelPresetsConfig SnakeLevelPresetsConfig => Resolve(ref field);
    public Gameplay.Modes.Blocks.FallingBlocksConfig FallingBlocksConfig => Resolve(ref field);
    public Gameplay.Modes.Blocks.FallingBlocksMovementConfig FallingBlocksMovementConfig => Resolve(ref field);
    public Gameplay.Modes.Blocks.FallingBlocksLevelPresetsConfig FallingBlocksLevelPresetsConfig => Resolve(ref field);
    public Gameplay.Modes.Dragon.DragonBallConfig DragonBallConfig => Resolve(ref field);
    public Gameplay.Modes.Dragon.DragonLevelPresetsConfig DragonLevelPresetsConfig => Resolve(ref field);
    public Gameplay.Modes.Bosses.BossReworkedConfig BossReworkedConfig => Resolve(ref field);
    public Gameplay.Performance.PerformanceMonitorConfig PerformanceMonitorConfig => Resolve(ref field);
    public Gameplay.Levels.Tuning.LevelsOrderConfig LevelsOrderConfig => Resolve(ref field);
    public Meta.Upgrades.FreeUpgradesConfig FreeUpgradesConfig => Resolve(ref field);
    public Meta.Idle.IdleRewardConfig IdleRewardConfig => Resolve(ref field);
    public Meta.Purchases.PurchaseConfig PurchaseConfig => Resolve(ref field);
    public Meta.Store.DiamondsPacksConfig DiamondsPacksConfig => Resolve(ref field);
    public Meta.Advertising.AdsConfig AdsConfig => Resolve(ref field);
    public Meta.Advertising.VuvarurConfig VuvarurConfig => Resolve(ref field);
    public Gameplay.Fx.Vibration.HapticsConfig HapticsConfig => Resolve(ref field);
    public Gameplay.Levels.Tuning.LevelMaxDamageMathConfig LevelMaxDamageMathConfig => Resolve(ref field);
    public GameCenterConfig GameCenterConfig => Resolve(ref field);
    public ServerConfig ServerConfig => Resolve(ref field);
    public UserQualityConfig UserQualityConfig => Resolve(ref field);
    public Gameplay.Cannon.Health.CannonHealthConfig CannonHealthConfig => Resolve(ref field);
    public Ui.LevelFlow.Intro.LevelIntroConfig LevelIntroConfig => Resolve(ref field);
    public Ui.LevelFlow.Tutorials.FtueTutorialConfig FtueTutorialConfig => Resolve(ref field);
    public Ui.LevelFlow.Tutorials.FtueShieldConfig FtueShieldConfig => Resolve(ref field);
    public Ui.Shared.Multiplying.MultiplySpinnerConfig MultiplySpinnerConfig => Resolve(ref field);
    public Meta.Chests.FreeChestConfig FreeChestConfig => Resolve(ref field);
    public Meta.Store.StoreShardsConfig StoreShardsConfig => Resolve(ref field);
    public Gameplay.Modes.Bridge.DestroyableFloorConfig DestroyableFloorConfig => Resolve(ref field);
    public Meta.Revives.Screens.SecondChanceScreenConfig SecondChanceScreenConfig => Resolve(ref field);
    public Meta.Revives.ProgressiveReviveConfig ProgressiveReviveConfig => Resolve(ref field);
    public Meta.Upgrades.UpgradesReworkConfig UpgradesReworkConfig => Resolve(ref field);
    /// <summary>
    /// Its Enabled setting may differ between a player's devices, which is why DataServerManager
    /// runs the upgrade conversions after a merge of the upgrades.
    /// </summary>
    public Meta.Upgrades.ItemUpgradeConfig ItemUpgradeConfig => Resolve(ref field);
    public Gameplay.Cannon.Cameras.CameraShakeConfig CameraShakeConfig => Resolve(ref field);
    public Gameplay.Cannon.CannonAsCharacterConfig CannonAsCharacterConfig => Resolve(ref field);
    public Gameplay.Weapons.Configs.WeaponsConfig WeaponsConfig => Resolve(ref field);
    public Gameplay.Weapons.Configs.BulletsConfig BulletsConfig => Resolve(ref field);
    public Gameplay.SpawnObjects.SpawnObjectsConfig SpawnObjectsConfig => Resolve(ref field);
    public Gameplay.Cannon.Wreckage.CannonDeathEffectsConfig CannonDeathEffectsConfig => Resolve(ref field);
    public Gameplay.Fx.FxExtraConfig FxExtraConfig => Resolve(ref field);
    public Gameplay.Fx.ChargedFullScreenFxConfig ChargedFullScreenFxConfig => Resolve(ref field);
    public Gameplay.Perks.PerksConfig PerksConfig => Resolve(ref field);
    public Meta.MapEvent.MapEventConfig MapEventConfig => Resolve(ref field);
    public Gameplay.Surroundings.Parallax.ParallaxEnvironmentConfig ParallaxEnvironmentConfig => Resolve(ref field);
    public Gameplay.Ultimates.UltimatesConfig UltimatesConfig => Resolve(ref field);
    public Meta.MapEvent.MapEventRewardConfig MapEventRewardConfig => Resolve(ref field);
    public Meta.Rewards.LevelRewardTeasingConfig LevelRewardTeasingConfig => Resolve(ref field);
    public Meta.Store.StoreChestConfig StoreChestConfig => Resolve(ref field);
    public Meta.Store.StoreCoinsConfig StoreCoinsConfig => Resolve(ref field);
    public Ui.LevelFlow.Loot.LevelLootConfig LevelLootConfig => Resolve(ref field);
    public Meta.Upgrades.UnderpoweredUpgradesConfig UnderpoweredUpgradesConfig => Resolve(ref field);
    public Gameplay.Drones.DronesConfig DronesConfig => Resolve(ref field);
    public Meta.Offers.Sources.PredefinedTimedOffersConfig PredefinedTimedOffersConfig => Resolve(ref field);
    public Meta.Offers.Sources.ShardsTimedOffersConfig ShardsTimedOffersConfig => Resolve(ref field);
    public Meta.Offers.Sources.StarterPackOffersConfig StarterPackOffersConfig => Resolve(ref field);
    public Meta.Offers.Sources.DailyTimedOffersConfig DailyTimedOffersConfig => Resolve(ref field);
    public Meta.Offers.Sources.SkinTimedOffersConfig SkinTimedOffersConfig => Resolve(ref field);
    public Meta.Offers.Endless.EndlessIap1Config EndlessIap1Config => Resolve(ref field);
    public Meta.Offers.Endless.EndlessIap2Config EndlessIap2Config => Resolve(ref field);
    public Meta.Offers.Underpowered.UnderpoweredOffersConfig UnderpoweredOffersConfig => Resolve(ref field);
    public Meta.Offers.PreLevelStarterPackConfig PreLevelStarterPackConfig => Resolve(ref field);
    /// <summary>
    /// Reported as Subscript, because the trimming stops only at the t.
    /// </summary>
    public Meta.Subscription.SubscriptionConfig SubscriptionConfig => Resolve(ref field);
    public Meta.Store.StoreConfig StoreConfig => Resolve(ref field);
    public Meta.Store.StoreDiamondsForAdsConfig StoreDiamondsForAdsConfig => Resolve(ref field);
    public Meta.Store.StoreProgressiveRewardsConfig StoreProgressiveRewardsConfig => Resolve(ref field);
    public Gameplay.Abilities.Turrets.TurretConfig TurretConfig => Resolve(ref field);
    public Gameplay.Abilities.ShockWaves.ShockWaveConfig ShockWaveConfig => Resolve(ref field);
    public Gameplay.Abilities.Barriers.BarrierConfig BarrierConfig => Resolve(ref field);
    public Gameplay.Abilities.Lasers.LaserBeamConfig LaserBeamConfig => Resolve(ref field);
    public Gameplay.Drones.Miner.MinerDroneConfig MinerDroneConfig => Resolve(ref field);
    public Gameplay.Drones.Twins.TwinsDroneConfig TwinsDroneConfig => Resolve(ref field);
    public Gameplay.Drones.Merger.MergerDroneConfig MergerDroneConfig => Resolve(ref field);
    public Gameplay.Drones.Stunner.StunnerDroneConfig StunnerDroneConfig => Resolve(ref field);
    public Gameplay.Drones.Catcher.CatcherDroneConfig CatcherDroneConfig => Resolve(ref field);
    /// <summary>
    /// The class name ends in s, which is not in the trimmed set, so the key keeps the full name
    /// RotarySawConfigs. The same holds for the other classes whose names end in Configs.
    /// </summary>
    public Gameplay.SpawnObjects.Saws.RotarySawConfigs RotarySawConfigs => Resolve(ref field);
    public Gameplay.SpawnObjects.Mines.MineConfigs MineConfigs => Resolve(ref field);
    public Gameplay.SpawnObjects.Mergers.MergerConfigs MergerConfigs => Resolve(ref field);
    public Gameplay.SpawnObjects.Lightnings.LightningConfigs LightningConfigs => Resolve(ref field);
    public Gameplay.SpawnObjects.Stunners.StunnerConfigs StunnerConfigs => Resolve(ref field);
    public Gameplay.SpawnObjects.Explosives.ExplosiveConfigs ExplosiveConfigs => Resolve(ref field);
    public Meta.Skins.ItemSkinsConfig ItemSkinsConfig => Resolve(ref field);
    public Meta.Leagues.LeaguesConfig LeaguesConfig => Resolve(ref field);
    public Gameplay.Perks.ExtraPerkConfig ExtraPerkConfig => Resolve(ref field);
    public Gameplay.Perks.PerksLostConfig PerksLostConfig => Resolve(ref field);
    public Gameplay.Perks.Spikes.SpikedFloorConfigs SpikedFloorConfigs => Resolve(ref field);
    public Gameplay.Missiles.Flight.MissileFlightConfig MissileFlightConfig => Resolve(ref field);
    public Gameplay.Elements.FlameConfigs FlameConfigs => Resolve(ref field);
    public Gameplay.Elements.FrostConfigs FrostConfigs => Resolve(ref field);
    public Gameplay.Elements.FrostBladesConfigs FrostBladesConfigs => Resolve(ref field);
    public Gameplay.Elements.ChainLightningConfigs ChainLightningConfigs => Resolve(ref field);
    public Gameplay.Elements.ExplosionConfigs ExplosionConfigs => Resolve(ref field);
    public Meta.Chests.BossChestConfig BossChestConfig => Resolve(ref field);
    public Meta.Chests.LeagueChestConfig LeagueChestConfig => Resolve(ref field);
    public Meta.Quests.DailyQuestsConfig DailyQuestsConfig => Resolve(ref field);
    public Meta.Reminders.LocalNotificationsConfig LocalNotificationsConfig => Resolve(ref field);
    public Ui.Settings.LinksConfig LinksConfig => Resolve(ref field);
    public Sdk.Rating.AppRaterConfig AppRaterConfig => Resolve(ref field);
    public Meta.PiggyRace.PiggyRaceConfig PiggyRaceConfig => Resolve(ref field);
    public Meta.PiggyRace.PiggyRaceServerConfig PiggyRaceServerConfig => Resolve(ref field);
    public Meta.Trade.TradeEventConfig TradeEventConfig => Resolve(ref field);
    public Meta.MapEvent.MapEventBotConfig MapEventBotConfig => Resolve(ref field);
}
