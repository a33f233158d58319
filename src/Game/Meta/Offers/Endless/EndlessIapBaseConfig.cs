using Tumbrix.Meta.Events;
using Tumbrix.Meta.Purchases;
using Tumbrix.Meta.Wallet;
using static Tumbrix.Meta.Wallet.InventoryType;

namespace Tumbrix.Meta.Offers.Endless;

/// <summary>A ladder of rewards that comes back at fixed dates.</summary>
public abstract class EndlessIapBaseConfig : BaseTemporaryEventConfig
{
    /// <summary>The ladder's name in analytics events.</summary>
    [ShortKey("I")]
    public string EventId = "endless_test";

    [ShortKey("_F")]
    public EndlessIapSlot[] Slots =
    [
        new() { Rewards = [Some(ShardWeaponSaw, 2)] },
        new()
        {
            UnlockMode = EnslessIapSlotUnlockMode.Paid,
            IapId = ProductIds.EndlessTierIds[0],
            Rewards = [Some(ShardWeaponDefault, 1), Some(ShardAbilityBarrier, 2), Some(InventoryType.Chest, 1, id: 2)],
        },
        Videos(0, Some(BoosterDoubleDamage, 1), Some(ShardUltimateBfg, 5)),
        Videos(2, Some(ShardWeaponShotgun, 2), Some(ShardAbilityShockWave, 2), Some(InventoryType.Chest, 2, id: 1)),
        Videos(2, Some(Vuvarur, 2), Some(ShardWeaponShotgun, 2), Some(InventoryType.Chest, 2, id: 1)),
        new() { Rewards = [Some(BoosterShield, 1), Some(Vuvarur, 10), Some(Coin, 3)] },
    ];

    [ShortKey("_G")]
    public EndlessIapChest[] Chests =
    [
        new()
        {
            Id = 1,
            ViewId = "chest_1",
            Rewards = [Some(Coin, 3), Some(ShardAbilityShockWave, 2)],
        },
        new()
        {
            Id = 2,
            ViewId = "chest_2",
            Rewards = [Some(Diamond, 50), Some(ShardAbilityBarrier, 5)],
        },
    ];

    /// <summary>Whether amounts of coins are calculated with <see cref="ClaimableReward.Formula"/>.</summary>
    [ShortKey("_C")]
    public bool IsCoinFormulaEnabled;

    /// <summary>Whether the side button of the second ladder shows its other icon.</summary>
    [ShortKey("_H")]
    public bool UseAlternativeIcon;

    static ClaimableReward Some(InventoryType type, int count, int id = 0) =>
        new()
        {
            Type = type,
            Count = count,
            Id = id,
        };

    static EndlessIapSlot Videos(int count, params ClaimableReward[] rewards) =>
        new()
        {
            UnlockMode = EnslessIapSlotUnlockMode.Rv,
            RvUnlockCount = count,
            Rewards = rewards,
        };
}

/// <summary>The ladder of rewards that opens on Mondays.</summary>
public sealed class EndlessIap1Config : EndlessIapBaseConfig
{
    public override string MinVersion => "4.2.0.0";
    public override string BuiltInJsonText => LocalCopyText;
}

/// <summary>The ladder of rewards that opens on Fridays.</summary>
public sealed class EndlessIap2Config : EndlessIapBaseConfig
{
    public override string MinVersion => "4.5.0.0";
    public override string BuiltInJsonText => LocalCopyText;
}
