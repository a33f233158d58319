/*
 * Shows effects on the cannon, the outposts, the lava and the whole field. Most are popped and
 * then left alone, but lava effects are remembered in a set, because they stay until HideLavaFx
 * despawns them together.
 */
using Tumbrix.Gameplay.Cannon;
using Tumbrix.Gameplay.Fx.Pools;
using Tumbrix.Gameplay.Modes.Bridge;
using Tumbrix.Meta.Items;

namespace Tumbrix.Gameplay.Fx.Hub;

/// <summary>Effects that don't belong to a ball, such as those on the cannon, the lava and the map.</summary>
sealed class StageEffects(FxPoolService pools, PlainFxPools plainPools, DamageFloaters floaters)
{
    static readonly Vector3 SnowfallPosition = new(0, 15, 0);

    [Inject]
    readonly CannonManager cannonManager = null!;

    [Inject]
    readonly BridgeHealth bridgeHealth = null!;

    readonly HashSet<FxObject> lavaFx = [];

    public void ShowCannonUpgradeFx()
    {
        if (cannonManager.GetMainCannon() is { } cannon)
            plainPools.Pop(FxEnum.CannonUpgradeParticle, cannon.Transform.Position, cannon.Transform);
    }

    public void ShowItemUpgradeFx(AItem? item)
    {
        // Only a bridge item gets a text with the gained health, at the middle of the floor. Any
        // other item, null included, shows the upgrade on the cannon.
        if (item is BridgeDefenceItem)
            floaters.CreateFloorGainFloater(FxEnum.FloorUpgrade, 0, "+" + bridgeHealth.GetBridgeHpDelta());
        else
            ShowCannonUpgradeFx();
    }

    public void ShowFreezeEffect(float duration) =>
        plainPools.Pop(FxEnum.FrostEffect, SnowfallPosition)?.Get<PushToPoolAfterDelay>()?.DespawnAfter = duration;

    public void ShowOnOutpost(FxEnum id, Transform root) => pools.Pop(id, root.Position, root.Rotation, root);

    public void ShowOnLava(FxEnum id, Vector3 position)
    {
        if (pools.Pop(id, position) is { } effect)
            lavaFx.Add(effect);
    }

    public void HideLavaFx()
    {
        foreach (var effect in lavaFx)
            effect.Despawn();
        // Without clearing, the next call would despawn the same effects again, although the pool
        // may have handed them out anew.
        lavaFx.Clear();
    }
}
