/*
 * Writes the level's and the weapon's numbers into one label, a line for each. Show makes the view
 * visible and reads the managers once, so the text stays as it is until Show is called again.
 * Sample uses the same path and so needs the managers as well.
 */
using Tumbrix.Gameplay.Levels;
using Tumbrix.Gameplay.Weapons;
using Tumbrix.Meta.Items;
using Tumbrix.Meta.Upgrades;

namespace Tumbrix.Ui.LevelFlow.Hud;

/// <summary>Shows the numbers behind a level's difficulty.</summary>
sealed class DebugParametersViews : View
{
    Label lines = null!;

    [Inject]
    readonly LevelManager levelManager = null!;

    [Inject]
    readonly LevelDifficultyManager levelDifficultyManager = null!;

    [Inject]
    readonly WeaponsManager weaponsManager = null!;

    [Inject]
    readonly ItemsManager itemsManager = null!;

    [Inject]
    readonly UpgradeManager upgradeManager = null!;

    protected override Element Sketch() => lines = Small().Align(Anchor.Left);

    /// <summary>
    /// DPS is rounded down and then kept at 1 or more, so 0.4 shows as 1, whereas a damage of 0.4
    /// shows as 0.
    /// </summary>
    public void Show()
    {
        IsShown = true;
        // Without an active weapon or its config, the damage row stays and shows 0.
        float damage = weaponsManager.ActiveWeapon is { Config: { } config } weapon
            ? weaponsManager.GetDamage(config, weapon.GetLevel(), 0)
            : 0;
        (string Name, double Value)[] rows =
        [
            ("DPS", Math.Max(1, Math.Floor(weaponsManager.GetDamagePerSecond(0)))),
            ("Damage", Math.Floor(damage)),
            ("BPS", Math.Floor(weaponsManager.GetBulletsPerSecond())),
            ("Ability Stat", StatOf(ItemType.Ability)),
            ("Ultimate Stat", StatOf(ItemType.Ultimate)),
            ("Weapon Stat", StatOf(ItemType.Weapon)),
            ("Min Ball", levelManager.LevelNumber),
            ("Max Ball", levelManager.GetPresetsMaxBallValue()),
            ("Balls count", levelManager.LevelTotalSmallBallsCount),
            ("All Balls value", levelManager.GetPresetsSum()),
            ("UpgradesForCurrentDifficulty", levelDifficultyManager.GetUpgradesForCurrentDifficulty()),
        ];
        // Values have at most two decimals and a point in every culture, such as "BPS: 12".
        lines.Text = string.Join('\n', rows.Select(row => FormattableString.Invariant($"{row.Name}: {row.Value:0.##}")));
    }

    public override void Sample() => Show();

    /// <summary>
    /// With no item of this type equipped, the row shows 0.
    /// </summary>
    double StatOf(ItemType type) =>
        itemsManager.GetEquippedItemOfType(type) is { } item ? upgradeManager.GetUpgradeLevel(item.GetUpgradeType()) : 0;
}
