/*
 * Derives a stat's translation key and icon path from its enum member alone, so the screens need
 * no table of their own. Renaming a member changes its key, and the translations must then follow.
 */
using static Tumbrix.Meta.Items.Screens.Previews.ItemLevelUpgradeStatType;

namespace Tumbrix.Meta.Items.Screens.Previews;

/// <summary>The name and the icon of each stat.</summary>
static class StatLooks
{
    extension(ItemLevelUpgradeStatType type)
    {
        public string NameKey => "STAT_" + type.ToString().ToUpperUnderscore();

        // The last arm serves the damage stats, such as DamagePerSecond. A new stat that isn't
        // about damage also lands there until it gets its own arm.
        public string Icon =>
            type switch
            {
                ShotsPerSecond => "stat/rate",
                BulletStreams or SideBulletStreams or BulletsPerShot or NumOfBeams => "stat/count",
                SawsPerShot or GuardianSaws => "shot/saw-1",
                BoomerangsPerShot => "shot/boomerang-1",
                KnockBackPower or PushForce => "stat/push",
                AttackRange or NumOfWaves or MineExplosionRadius or ExplosionRadius or MergerCatchRadius => "stat/reach",
                Duration or MinePlantFrequency => "ui/stopwatch",
                ChargeSpeed or ChargeDropFrequency => "stat/charge",
                FlyHeight => "stat/height",
                Health => "ui/heart",
                HealthRestore => "stat/repair",
                _ => "stat/damage",
            };
    }
}
