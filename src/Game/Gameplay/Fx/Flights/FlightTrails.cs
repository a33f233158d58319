/*
 * Sends a trail from a reward to its counter and gives it back afterwards. Send chooses whose
 * trail to use, borrows it from FxManager, dresses it with count and icon, and moves it in two
 * legs through a random middle point. When the tween completes, the trail returns to FxManager.
 */
using Tumbrix.Gameplay.Fx.Markers;
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Gameplay.Fx.Flights;

/// <summary>The streak that a currency draws on its way to the counter.</summary>
sealed class FlightTrails(FxManager fxManager, InventoryTypeCollection inventoryTypeCollection, Transform root)
{
    /// <summary>Seconds that the trail stays at its start before it flies off.</summary>
    public const float StartSeconds = 0.1f;

    /// <summary>Seconds for each of the flight's two legs.</summary>
    const float CoinAnimationDuration = 0.15f;
    const float FadingSeconds = 1;
    const float MostDetour = 1.5f;

    /// <summary>Returns the trail of a type, or None if the type has no trail of its own.</summary>
    public static FxEnum InventoryTypeToHUDFxId(InventoryType type) =>
        type switch
        {
            InventoryType.Coin => FxEnum.FxCoinFlyToHUD,
            InventoryType.Diamond => FxEnum.FxDiamondFlyToHUD,
            InventoryType.ExtraLife => FxEnum.FxExtraLifeFlyToHUD,
            InventoryType.Vuvarur => FxEnum.FxUIVuvarurTrail,
            InventoryType.BoosterDoubleDamage => FxEnum.FxBoosterCommonToHUD,
            InventoryType.MapEnergy => FxEnum.FxMapEnergyFlyToHUD,
            InventoryType.ShardWeaponDefault => FxEnum.FxShardsFlyToHUD,
            InventoryType.ShardSpectral => FxEnum.FxSpectralShardFlyToHUD,
            _ => FxEnum.None,
        };

    public void Send(InventoryType type, Vector3 start, Vector3 end, int count)
    {
        // Common shards and chest keys borrow the trail of ShardWeaponDefault, and boosters that
        // of BoosterDoubleDamage, each with their own icon. Other types use their own trail and
        // leave its icon alone.
        var (lent, icon) =
            type.IsCommonShard() || type.IsChestKey() ? (InventoryType.ShardWeaponDefault, inventoryTypeCollection.GetInfo(type)?.Sprite)
            : type.IsBooster() ? (InventoryType.BoosterDoubleDamage, inventoryTypeCollection.GetInfo(type)?.RewardSprite)
            : (type, null);
        if (fxManager.GetInventoryTypeFlyToHUD(lent, root) is not { } trail)
            return;
        trail.Get<FxUITrailWithIcon>()?.SetCount(count);
        if (icon is not null)
            trail.Get<FxUITrailWithIcon>()?.SetIcon(Sprite.Named(icon));
        trail.Transform.Position = start;
        trail.Transform.LocalScale = Vector3.One;
        // The trail arrives after 0.1 + 0.15 + 0.15 = 0.4 seconds and stays at the target for one
        // more second. It must go back under the lent type, under which it was taken.
        Tween
            .Sequence()
            .AppendInterval(StartSeconds)
            .Append(trail.Transform.MoveTo(RandomCenterPos(start, end), CoinAnimationDuration).Ease(Ease.Linear))
            .Append(trail.Transform.MoveTo(end, CoinAnimationDuration).Ease(Ease.Linear))
            .AppendInterval(FadingSeconds)
            .OnRealTime()
            .OnComplete(() => fxManager.PushInventoryTypeFlyToHUD(lent, trail));
    }

    /// <summary>
    /// Only X is shifted: from (0, 0) to (4, 6), the middle point has Y = 3 and an X between 0.5
    /// and 3.5.
    /// </summary>
    static Vector3 RandomCenterPos(Vector3 start, Vector3 end) =>
        (start + end) / 2 + Vector3.UnitX * Rng.Look.Range(-MostDetour, MostDetour);
}
