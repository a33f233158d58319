using static Tumbrix.Core.Boot.Binding;

namespace Tumbrix.Core.Boot;

/// <summary>
/// Every service of the game. The row is its place in the order of injection, <c>Init</c> and ticks; <see cref="Binding"/> has the kinds.
/// To add one, put one line at its place: lines of several authors merge by themselves.
/// </summary>
static class GameBindings
{
    // csharpier-ignore
    public static Binding[] Rows() =>
    [
        New<NakamaServer>(1),
        New<DataServerManager>(3),
        New<SignUpRewardManager>(6),
        New<RemoteConfigsManager>(8),
        New<PlayerDataManager>(11).Then(store => store.PreInit()),
        New<InventoryManager>(14),
        New<UpgradeManager>(20),
        New<BossManager>(23),
        New<StatManager>(24),
        New<PlaytimeManager>(25),
        New<AnalyticsManager>(26),
        New<LevelManager>(27),
        New<ItemsManager>(39),
        New<DropManager>(44),
        New<BallSpawnManager>(47),
        New<ItemSkinsHelper>(52),
        New<ItemSkinBonusManager>(53),
        New<RewardManager>(58),
        New<WeaponsManager>(86),
        New<SpawnObjectsManager>(88),
        New<MissileLauncherManager>(90),
        New<CannonManager>(92),
        New<PerksUIDatabase>(98),
        New<AbilityManager>(106),
        New<FxManager>(115),
        New<DefenceManager>(117),
        New<DefencesUpgradeStatUpdater>(123),
        New<UnderpoweredUpgradesManager>(135),
        New<UnderpoweredOffersManager>(136),
        New<GameUIStates>(154),
        InScene<Camera>(155),
        InScene<Camera>(156, id: "UICamera"),
        New<FreeChestManager>(164),
        New<UltimateManager>(174),
        New<UserQualityManager>(207).When<UserQualityConfig>(config => config.IsEnabled),
    ];
}
