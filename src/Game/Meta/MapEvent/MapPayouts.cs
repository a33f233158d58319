using Tumbrix.Gameplay.Fx;
using Tumbrix.Meta.Chests;
using Tumbrix.Meta.Rewards.Screens;
using Tumbrix.Meta.Wallet;
using Tumbrix.Ui.LevelFlow.Hud;

namespace Tumbrix.Meta.MapEvent;

/// <summary>
/// Pays a reward when its flying icon lands. Until then the save records it as owed, so that a flight that is cut short loses nothing.
/// </summary>
sealed class MapPayouts
{
    [Inject]
    readonly IUiManager uiManager = null!;

    [Inject]
    readonly PlayerDataManager playerDataManager = null!;

    [Inject]
    readonly InventoryHudController inventoryHudController = null!;

    [Inject]
    readonly BurstEffectManager burstEffectManager = null!;

    [Inject]
    readonly OwedRewards owedRewards = null!;

    readonly List<OwedReward> flying = [];

    /// <summary>Saves the reward as owed, together with the changes that <paramref name="takeFromMap"/> makes.</summary>
    public void Fly(Vector3 from, InventoryType type, SuperNumber amount, ItemPlacement placement, Action takeFromMap)
    {
        OwedReward debt = new()
        {
            Rewards = new() { Resources = { [type] = amount } },
            Placement = placement,
        };
        using (playerDataManager.SaveTogether())
        {
            flying.Add(owedRewards.Owe(debt));
            takeFromMap();
        }
        var counter = type == InventoryType.Diamond ? inventoryHudController.DiamondsTransform : inventoryHudController.MapMetalTransformUI;
        burstEffectManager.Announce(type, counter);
        FlyingResourceUtils.ShowFlyingResource(uiManager, from, counter.Position, type, amount, () => Pay(debt));
    }

    public void PayAll() => flying.ToList().ForEach(Pay);

    void Pay(OwedReward debt)
    {
        if (flying.Remove(debt))
            owedRewards.Settle(debt);
    }
}
