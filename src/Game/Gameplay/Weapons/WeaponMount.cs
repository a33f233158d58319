using Tumbrix.Gameplay.Weapons.Configs;

namespace Tumbrix.Gameplay.Weapons;

/// <summary>What the barrels of one weapon share.</summary>
/// <param name="Host">Runs the barrels' routines and is the sender of their bullets.</param>
/// <param name="CustomBulletViewId">The bullet look of the weapon's skin; blank for none.</param>
public sealed record WeaponMount(
    WeaponConfig Weapon,
    Component Host,
    Transform FireAnchor,
    MultiplyCombiner DamageMultiplyCombiner,
    SpareDamage SpareDamage,
    Func<bool> IsFireMuted,
    string CustomBulletViewId
);
