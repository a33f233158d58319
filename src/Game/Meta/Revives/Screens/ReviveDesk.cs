using Tumbrix.Gameplay.Fx.Vibration;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Meta.Revives.Screens;

/// <summary>Tells what a revive costs, and charges the player only while a revive is offered.</summary>
sealed class ReviveDesk
{
    [Inject]
    readonly SignalHub signalHub = null!;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    [Inject]
    readonly GameStateManager gameStateManager = null!;

    [Inject]
    readonly LevelManager levelManager = null!;

    [Inject]
    readonly InventoryManager inventoryManager = null!;

    [Inject]
    readonly HapticsController hapticsController = null!;

    /// <summary>The price of the next revive, in diamonds.</summary>
    public int Cost => ProgressiveReviveUtils.GetCurrentReviveCost(remoteConfigsManager.ProgressiveReviveConfig, PaidRevives + 1);
    public bool CanAfford => inventoryManager.Get(InventoryType.Diamond) >= Cost;
    public int Lives => (int)inventoryManager.Get(InventoryType.ExtraLife);
    public bool IsMapLevel => levelManager.Model?.Parameters.LevelType == LevelType.MapEvent;

    /// <summary>If true, the classic revive screens show neither the life button nor the video button.</summary>
    public bool IsNextTime => PaidRevives > 0 && !levelManager.CanReviveForFree;

    /// <summary>Whether the player has reached the level at which the lucky wheel replaces the video.</summary>
    public bool IsWheelLevel => levelManager.LevelNumber >= remoteConfigsManager.ReviveLuckyWheelConfig.LevelToUnlock;

    int PaidRevives => IsMapLevel ? levelManager.TotalMapRevivesCount : levelManager.TotalRevivesCount;

    public void SpendLife() => Pay(InventoryType.ExtraLife, 1, ReviveMode.Lifes);

    public bool TrySpendDiamonds() => Pay(InventoryType.Diamond, Cost, ReviveMode.Diamonds);

    /// <summary>Requests a revive that has been paid for or costs nothing.</summary>
    public void Revive(ReviveMode mode, int cost) => signalHub.Get<SecondChanceRequestedSignal>().Dispatch(mode, cost);

    public void GiveUp() => signalHub.Get<RetryRequestedSignal>().Dispatch();

    bool Pay(InventoryType currency, int cost, ReviveMode mode)
    {
        if (
            gameStateManager.ActiveState == GameState.SecondChance
            && inventoryManager.TrySpend(currency, cost, ItemPlacement.second_chance, () => Revive(mode, cost))
        )
            return true;
        hapticsController.PlayDeny();
        return false;
    }
}
