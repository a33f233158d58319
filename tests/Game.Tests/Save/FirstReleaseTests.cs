/*
 * Puts stored record texts into the preferences and starts a whole game on them, so they pass
 * through the ordinary loading. One test compares the progress that the managers then report, the
 * other checks that a popup's entry is still found.
 */
using System.Text.Json;
using Tumbrix.Game.Tests.Wallet;
using Tumbrix.Gameplay.Weapons;
using Tumbrix.Meta.Items;
using Tumbrix.Meta.Upgrades;
using Tumbrix.Meta.Wallet;
using Tumbrix.Ui.Settings;
using Tumbrix.Ui.Shared.Queueing;

namespace Tumbrix.Game.Tests.Save;

/// <summary>The records in FirstRelease.json were written by the first playable build, whose classes lay in other folders.</summary>
public sealed class FirstReleaseTests : GameTest
{
    public FirstReleaseTests()
    {
        var stored = JsonSerializer.Deserialize<Dictionary<string, string>>(
            Content.ReadText("../tests/Game.Tests/Save/FirstRelease.json")!
        )!;
        // The texts are set just before the start, since records loaded by then would not notice
        // them later.
        Game.Before(() => stored.ToList().ForEach(record => Preferences.Set(record.Key, record.Value))).Start();
    }

    [Fact]
    public void Its_progress_loads()
    {
        Assert.Equal(3, Levels.LevelNumber);
        Assert.Equal(25, Game.Balance());
        Assert.Equal(1, Game.Balance(InventoryType.Diamond));
        Assert.Equal(1, Game.Get<UpgradeManager>().GetUpgradeLevel(UpgradeType.WeaponDefaultPower));
        Assert.Equal(1, Game.Get<ItemsManager>().GetEquippedItem<WeaponItem>()!.GetLevel());
    }

    [Fact]
    public void A_popup_that_has_moved_keeps_its_cooldown()
    {
        var stored = Game.Record<PopupQueueData>()
            .Popups.Single(popup => popup.TypeFullName.EndsWith("SettingsPopup", StringComparison.Ordinal));

        // The stored entry bears the popup's former full name. Reset has to find that very entry
        // by the class as it is now, or the timestamp checked below would stay.
        new PopupCooldowns(Game.Get<PlayerDataManager>(), Game.Get<TimeManager>()).Reset(typeof(SettingsPopup));

        Assert.Equal(0, stored.LastOpenTimestamp);
    }
}
