/*
 * Checks the shipped table that links drops, boosters, power-ups, perks and wallet types to one
 * another. One test walks through the enums to find values without a usable row, the other pins
 * down which row a lookup returns.
 */
using Tumbrix.Gameplay.Boosters;
using Tumbrix.Gameplay.Drops;
using Tumbrix.Gameplay.Perks;
using Tumbrix.Gameplay.PowerUps;
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Game.Tests.Utils;

[Trait("When", "Always")]
public sealed class EnumMappingsTests
{
    readonly EnumMappings mappings = ContentData.Load<EnumMappings>("Data/EnumMappings");

    static IEnumerable<T> Named<T>()
        where T : struct, Enum => Enum.GetValues<T>().Where(value => value.ToString() != "None");

    [Fact]
    public void Whatever_the_game_translates_has_its_row()
    {
        Assert.All(Named<LevelDropType>(), drop => Assert.NotNull(mappings.GetMapping(drop)));
        Assert.All(Named<BoostersType>(), booster => Assert.Equal($"Booster{booster}", $"{mappings.GetMapping(booster)!.InventoryType}"));
        // A missing row and a row without a drop both end up as None here, so either one fails the
        // test.
        Assert.DoesNotContain(Named<PowerUpType>(), powerUp =>
            (mappings.GetMapping(powerUp)?.LevelDropType ?? default) == LevelDropType.None
        );
        Assert.All(Named<PerkBonusType>(), bonus => Assert.NotEqual(PerkType.None, mappings.GetMapping(bonus)!.PerkType));
    }

    [Fact]
    public void The_first_row_of_a_value_holds()
    {
        // One row joins several enums, so a value can stand in more than one. These lookups fix
        // which row answers, and the last one that a value without a row gives null.
        Assert.Equal(PowerUpType.None, mappings.GetMapping(LevelDropType.Coin)!.PowerUpType);
        Assert.Equal(PerkType.ExtraDamage, mappings.GetMapping(PerkBonusType.ExtraDamage)!.PerkType);
        Assert.Equal(LevelDropType.None, mappings.GetMapping(PerkType.None)!.LevelDropType);
        Assert.Null(mappings.GetMapping(InventoryType.MapEnergy));
    }
}
