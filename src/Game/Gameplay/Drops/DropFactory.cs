/*
 * Turns a request for loot into a pool id, a DropData and a lifetime flag, and hands them to
 * DropField.Place, which takes the drop from its pool and starts it. Coins, diamonds, power-ups
 * and repair kits follow the level's lifetime setting, while Lasting places drops that ignore it.
 * A bouncing drop is first placed as a generic one and then prepared again with its config. The
 * injected fields are still empty after the constructor, so the container has to fill the factory
 * before its first use.
 */
using Tumbrix.Gameplay.Drops.Kinds;
using Tumbrix.Gameplay.Drops.Rules;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Gameplay.Perks;
using Tumbrix.Gameplay.PowerUps;
using Tumbrix.Meta.MapEvent;
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Gameplay.Drops;

/// <summary>Creates drops and puts them on the field.</summary>
sealed class DropFactory(DropField dropField, PowerUpBag powerUpBag)
{
    const string AppearSound = "PowerUpAppears";

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    [Inject]
    readonly EnumMappings enumMappings = null!;

    [Inject]
    readonly LevelManager levelManager = null!;

    [Inject]
    readonly AudioManager audioManager = null!;

    [Inject]
    readonly RunningMap? runningMap;

    bool LevelKeepsDrops => levelManager.LevelParametersConfig.DropsInfiniteLifetime;

    public void Coin(Vector3 position, int value) => dropField.Place("CoinDrop", position, new(LevelDropType.Coin, value), LevelKeepsDrops);

    public void Coins(Vector3 position, List<int> values)
    {
        foreach (int value in values)
            Coin(position, value);
    }

    public void Diamond(Vector3 position) => dropField.Place("DiamondDrop", position, new(LevelDropType.Diamond, 1), LevelKeepsDrops);

    public void Star(Vector3 position) => Lasting("StarDrop", position, new(LevelDropType.Star, 1));

    public void Cup(Vector3 position) => Lasting("CupDrop", position, new(LevelDropType.Cup, 1));

    /// <summary>Drops a piece of metal with its share of the battle's reward. All pieces together bring the whole reward.</summary>
    /// <param name="piece">The number of the piece in this level, counted from 1.</param>
    public void MapMetal(Vector3 position, int piece)
    {
        // Without a running map the reward is 0, and the metal still drops but is worth nothing.
        int reward = (int)(runningMap?.BattleReward ?? default);
        int pieces = remoteConfigsManager.PowerUpDropsConfig.GetProgressSteps(InventoryType.MapMetal, isBossLevel: false).Length;
        // The difference of two running totals keeps the rounding from losing metal: a reward of
        // 10 in 3 pieces has the totals 3, 6 and 10, so the pieces bring 3, 3 and 4.
        Lasting("MetalDrop", position, new(LevelDropType.MapMetal, SumOf(piece) - SumOf(piece - 1)));

        // The check keeps an empty list of steps from causing a division by zero.
        int SumOf(int firstPieces) => pieces > 0 ? reward * firstPieces / pieces : 0;
    }

    public void Shard(Vector3 position, LevelDropType type, int value) => Lasting("ShardDrop", position, new(type, value));

    public void Item(Vector3 position, LevelDropType type)
    {
        // A type without a mapping drops nothing.
        if (enumMappings.GetMapping(type) is { } mapping)
            Lasting("ItemDrop", position, new ItemDropData(mapping.UpgradeType, type, 1));
    }

    public void Perk(Vector3 position, BaseLevelDrop drop)
    {
        if (enumMappings.GetMapping(drop.Type) is not { } mapping)
            return;
        var perk = new PerkData { Type = mapping.PerkType, Rarity = (PerkRarity)drop.SubType };
        Lasting("PerkDrop", position, new PerkDropData(perk, drop.Type, 1));
    }

    public void PowerUp(Vector3 position, PowerUpType type, float value)
    {
        var data = new PowerUpDropData(type, enumMappings.GetMapping(type)?.LevelDropType ?? LevelDropType.None, value);
        dropField.Place("PowerUpDrop", position, data, LevelKeepsDrops);
        // The promised type is used up by this drop, so the bag has to choose anew for the next
        // ball.
        powerUpBag.ForgetPromise();
        audioManager.PlaySound(AppearSound);
    }

    public void RepairKit(Vector3 position, float repairPercent)
    {
        dropField.Place("BridgeRepairKitDrop", position, new(LevelDropType.BridgeRepairKit, repairPercent), LevelKeepsDrops);
        audioManager.PlaySound(AppearSound);
    }

    public ADrop? Generic(Vector3 position, string id)
    {
        var drop = dropField.Place(id, position, new GenericDropData(LevelDropType.None, 1), infiniteLifetime: false);
        if (drop is null)
            Log.Error($"No generic pool for drop with id: {id}");
        drop?.Transform.LocalAngle = Rng.Look.Range(0, 180);
        return drop;
    }

    public BounceDrop? Bouncing(Vector3 position, BounceDropConfig config, int value)
    {
        // Generic has already run Init with a value of 1 and a limited lifetime, and the second
        // Init replaces both. The result is null if the id has no pool or its drop is not a
        // BounceDrop.
        var drop = Generic(position, config.ViewId) as BounceDrop;
        drop?.Init(new GenericDropData(LevelDropType.None, value), config);
        return drop;
    }

    void Lasting(string poolId, Vector3 position, DropData data) => dropField.Place(poolId, position, data, infiniteLifetime: true);
}
