/*
 * Keeps the bridge in the player's possession and equipped while its config is enabled, and
 * records what its upgrades cost. Init provides the bridge and, if it is switched on, subscribes
 * to upgrades and state changes; a change to Reload provides it again. An upgrade of the bridge's
 * power passes through OnBeforeLevelUpgraded, which adds its cost to the saved refund data.
 */
using Tumbrix.Gameplay.Levels;
using Tumbrix.Meta.Items;
using Tumbrix.Meta.Refunds;
using Tumbrix.Meta.Upgrades;

namespace Tumbrix.Gameplay.Modes.Bridge;

/// <summary>Manages the defences, which are items that protect the field. The bridge is the only defence.</summary>
public sealed class DefenceManager : IInitializable
{
    const UpgradeType BridgePower = UpgradeType.DefenceBridgePower;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    [Inject]
    readonly ItemsManager itemsManager = null!;

    [Inject]
    readonly UnderpoweredUpgradesManager underpoweredUpgradesManager = null!;

    [Inject]
    readonly LevelManager levelManager = null!;

    [Inject]
    readonly UpgradeManager upgradeManager = null!;

    [Inject]
    readonly SignalHub signalHub = null!;

    [Inject]
    readonly PlayerDataManager playerDataManager = null!;

    internal IReadOnlyList<ADefenceConfig> AllDefencesConfigs => field ??= [remoteConfigsManager.BridgeDefenceConfig];
    /// <summary>
    /// Filtered on the first read and then kept, unlike IsBridgeEnabled, which reads the config
    /// each time.
    /// </summary>
    public IReadOnlyList<ADefenceConfig> EnabledDefencesConfigs => field ??= [.. AllDefencesConfigs.Where(config => config.IsEnabled)];
    public bool IsAnyEnabled => EnabledDefencesConfigs.Count > 0;
    internal bool IsBridgeEnabled => remoteConfigsManager.BridgeDefenceConfig.IsEnabled;

    RefundData Refunds => playerDataManager.Get<RefundData>();

    public void Init()
    {
        // With the bridge switched off the item is null, and no listeners are added either.
        if (ProvideBridge() is not { } bridge)
            return;
        // Brings a bridge without power upgrades to the suggested level when the player is already
        // past level 1.
        if (levelManager.LevelNumber > 1 && upgradeManager.GetUpgradeLevel(BridgePower) < 1)
            UpgradeBridgeToSuggestedLevel(bridge);
        signalHub.Get<BeforeUpgradedSignal>().AddListener(OnBeforeLevelUpgraded);
        signalHub.Get<GameStateChangedSignal>().AddListener(OnGameStateChanged);
    }

    /// <summary>Equips the bridge if it is enabled, and returns whether it had to be added first.</summary>
    internal bool TryAddBridgeDefenceItem(out IItem? item)
    {
        item = null;
        if (!IsBridgeEnabled)
            return false;
        // An owned bridge is looked for first, so repeated calls, as on each Reload, don't add a
        // second one.
        var owned = itemsManager.GetAllItems<BridgeDefenceItem>().FirstOrDefault();
        item = owned ?? itemsManager.AddDefenceItem(BridgeDefenceItem.Id);
        itemsManager.EquipItem(item);
        return owned is null;
    }

    internal void UpgradeBridgeToSuggestedLevel(IItem item)
    {
        underpoweredUpgradesManager.GetItemStatus(item, out int suggested);
        int adjustment = remoteConfigsManager.BridgeDefenceConfig.AdjustmentAt(levelManager.LevelNumber);
        // Held at 0 or above: a suggested level of 3 with an adjustment of -5 would give 0, not
        // -2.
        upgradeManager.SetUpgrade(BridgePower, Math.Max(0, suggested + adjustment), silent: true);
    }

    IItem? ProvideBridge()
    {
        // True just for a bridge that was added now; with an owned one, the pending reward stays
        // as it is.
        if (TryAddBridgeDefenceItem(out var bridge))
            Refunds.PendingLevelUpgradeReward = default;
        return bridge;
    }

    void OnGameStateChanged(GameState previous, GameState next)
    {
        if (next == GameState.Reload)
            ProvideBridge();
    }

    void OnBeforeLevelUpgraded(UpgradeType type, int previous, int next, SuperNumber cost)
    {
        if (type != BridgePower || !IsBridgeEnabled)
            return;
        Refunds.BridgeDefencePotentialRefund += cost;
        playerDataManager.Save<RefundData>();
    }
}
