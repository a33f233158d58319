/*
 * Turns the loot of a destroyed ball into drops on the field. Drop sorts a level's drop by its
 * type and hands it to the factory, while coins and diamonds, like power-ups dropped by type, go
 * through DropPowerUp. Coins are created at once, but diamonds fall one after another through
 * delayed tweens, which Reset must cancel when the level is left. Both showers also record the
 * level number in the saved level data.
 */
using Tumbrix.Gameplay.Drops.Rules;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Gameplay.Perks;
using Tumbrix.Gameplay.PowerUps;
using Tumbrix.Meta.Economy;
using Tumbrix.Meta.Items;

namespace Tumbrix.Gameplay.Drops;

/// <summary>Drops what a destroyed ball carried.</summary>
sealed class CarriedLoot(DropFactory factory, PowerUpBag powerUpBag)
{
    const float SecondsBetweenDiamonds = 0.025f;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    [Inject]
    readonly EnumMappings enumMappings = null!;

    [Inject]
    readonly LevelManager levelManager = null!;

    [Inject]
    readonly EconomyManager economyManager = null!;

    [Inject]
    readonly PowerUpManager powerUpManager = null!;

    [Inject]
    readonly PlayerDataManager playerDataManager = null!;

    /// <summary>
    /// Holds the tweens of diamonds that have already fallen as well, until Reset empties the list.
    /// </summary>
    readonly List<Tween> diamondsToCome = [];

    public void DropPowerUp(Vector3 position, PowerUpType type) => DropPowerUp(position, type, count: 0);

    public void Drop(Vector3 position, BaseLevelDrop drop)
    {
        // A type without a mapping gets a default one, so the checks below need no null test.
        var mapping = enumMappings.GetMapping(drop.Type) ?? new();
        // The first match wins, so the order matters: a type whose power-up has a controller
        // becomes a single power-up, whatever its amount. A type that matches no branch drops
        // nothing.
        if (powerUpManager.HasController(mapping.PowerUpType))
            factory.PowerUp(position, mapping.PowerUpType, 1);
        else if (drop.Type == LevelDropType.BridgeRepairKit)
            factory.RepairKit(position, drop.Amount);
        else if (drop.Type == LevelDropType.Coin)
            DropPowerUp(position, PowerUpType.Coins, drop.Amount);
        else if (drop.Type == LevelDropType.Diamond)
            DropPowerUp(position, PowerUpType.Diamonds, drop.Amount);
        else if (mapping.InventoryType.IsAnyShard())
            factory.Shard(position, drop.Type, drop.Amount);
        else if (mapping.ItemType != ItemType.None)
            factory.Item(position, drop.Type);
        else if (mapping.PerkType is not (PerkType.None or PerkType.ExtraDamageForLevels))
            factory.Perk(position, drop);
    }

    /// <summary>Stops the showers of diamonds, so that they don't go on into the next level.</summary>
    public void Reset()
    {
        // Clearing the list alone would not stop the tweens; they would still create diamonds.
        diamondsToCome.ForEach(diamond => diamond.Kill());
        diamondsToCome.Clear();
    }

    /// <summary>A count of 0 stands for the usual number of coins or diamonds.</summary>
    void DropPowerUp(Vector3 position, PowerUpType type, int count)
    {
        // Levels of a map event give no coins here, so another type is drawn before the branches
        // below choose what to drop. Without a level model the type stays as it is.
        if (type == PowerUpType.Coins && levelManager.Model?.Parameters.LevelType == LevelType.MapEvent)
            type = powerUpBag.DrawOtherThanCoins();

        // The cast cuts off fractions, so a computed bonus of 12.9 gives 12.
        if (type == PowerUpType.Coins)
            ShowerCoins(position, count != 0 ? count : (int)economyManager.GetBonusCoinsValue());
        else if (type == PowerUpType.Diamonds)
            ShowerDiamonds(position, count != 0 ? count : (int)remoteConfigsManager.PowerUpDropsConfig.DiamondsAmountFormula.Compute());
        else if (type != PowerUpType.None)
            factory.PowerUp(position, type, 1);
    }

    void ShowerCoins(Vector3 position, int amount)
    {
        // The amount is the total value, which the generator splits into coins with the configured
        // target quantity in mind.
        factory.Coins(position, CoinNominalGenerator.GenerateCoins(amount, remoteConfigsManager.PowerUpDropsConfig.TargetCoinsQuantity));
        playerDataManager.Get<LevelData>().LastCoinPowerUpSpawnedOnLevel = levelManager.LevelNumber;
        playerDataManager.Save<LevelData>();
    }

    void ShowerDiamonds(Vector3 position, int count)
    {
        // The first diamond has no delay and the others follow 0.025 seconds apart, so 41 diamonds
        // take one second. The tweens run on real time.
        for (int i = 0; i < count; i++)
            diamondsToCome.Add(Tween.After(i * SecondsBetweenDiamonds, () => factory.Diamond(position)).OnRealTime());
        // Recorded when the shower is scheduled, not when the last diamond falls.
        playerDataManager.Get<LevelData>().LastDiamondsPowerUpSpawnedOnLevel = levelManager.LevelNumber;
        playerDataManager.Save<LevelData>();
    }
}
