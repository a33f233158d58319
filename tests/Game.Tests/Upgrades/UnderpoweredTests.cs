/*
 * Checks how an equipped weapon is rated when its power lags behind the one suggested for the
 * player's game level. The test stores the game level, restarts, asks for the suggestion, sets the
 * weapon a given lag below it and reads the status.
 */
using Tumbrix.Gameplay.Levels;
using Tumbrix.Gameplay.Weapons;
using Tumbrix.Meta.Items;
using Tumbrix.Meta.Upgrades;

namespace Tumbrix.Game.Tests.Upgrades;

public sealed class UnderpoweredTests : GameTest
{
    [Theory]
    [InlineData(5, 0, UnderpoweredItemStatus.Fine)]
    [InlineData(5, 3, UnderpoweredItemStatus.Underpowered)] // Level 5 ends the step with a range of 3 and begins that of 5.
    [InlineData(5, 4, UnderpoweredItemStatus.Insufficient)]
    [InlineData(600, 30, UnderpoweredItemStatus.Underpowered)] // Beyond the last step, its range of 30 still applies.
    [InlineData(600, 31, UnderpoweredItemStatus.Insufficient)]
    public void An_item_is_rated_by_how_far_it_lags(int level, int lag, UnderpoweredItemStatus expected)
    {
        Game.Start().Record<LevelData>().Level = level;
        Game.Get<PlayerDataManager>().Save<LevelData>();
        var rating = Game.Restart().Get<UnderpoweredUpgradesManager>();
        rating.GetItemStatus(Game.Get<ItemsManager>().GetEquippedItem<WeaponItem>()!, out int suggested);

        // No rating call follows this change, so CurrentStatuses has to reflect it by itself: at
        // level 5 a lag of 3 reads Underpowered, 4 Insufficient.
        Game.Get<UpgradeManager>().SetUpgrade(UpgradeType.WeaponDefaultPower, suggested - lag, silent: false);

        Assert.Equal(expected, rating.CurrentStatuses[ItemType.Weapon]);
        Assert.Equal(UnderpoweredItemStatus.Unavailable, rating.CurrentStatuses[ItemType.Drone]);
    }
}
