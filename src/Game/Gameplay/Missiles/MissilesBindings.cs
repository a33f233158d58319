/*
 * Registers the missile managers. The flame, frost and chain lightning managers depend on their
 * perk being enabled, so classes that inject them must accept null, as MissileProjectileManager
 * does.
 */
using Tumbrix.Gameplay.Perks;
using static Tumbrix.Core.Injection.Binding;

namespace Tumbrix.Gameplay.Missiles;

sealed class MissilesBindings : IBindings
{
    // csharpier-ignore
    public Binding[] Rows() =>
    [
        New<MissileLauncherManager>(90),
        New<MissileProjectileManager>(91),
        New<FlameMissileManager>(100).When<PerksConfig>(c => c.FlameMissilePerkConfig.Enabled),
        New<FrostMissileManager>(102).When<PerksConfig>(c => c.FrostMissilePerkConfig.Enabled),
        New<ChainLightningMissileManager>(104).When<PerksConfig>(c => c.ChainLightningMissilePerkConfig.Enabled),
    ];
}
