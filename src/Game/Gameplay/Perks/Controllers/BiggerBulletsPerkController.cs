/*
 * Forwards the perk's total bonus to the bullet manager as an extra scale for the main cannon. The
 * collider doesn't grow with the total: it gets one configured size.
 */
using Tumbrix.Gameplay.Cannon;
using Tumbrix.Gameplay.Weapons;
using Tumbrix.Gameplay.Weapons.Bullets;

namespace Tumbrix.Gameplay.Perks.Controllers;

/// <summary>Enlarges the main cannon's bullets, and the colliders of plain bullets.</summary>
sealed class BiggerBulletsPerkController() : TotalPerkController(PerkType.BiggerBullets)
{
    [Inject]
    readonly WeaponsManager weaponsManager = null!;

    [Inject]
    readonly DefaultBulletColliderManager defaultBulletColliderManager = null!;

    [Inject]
    readonly CannonManager cannonManager = null!;

    protected override void OnAdded(float sum)
    {
        ScaleBullets();
        defaultBulletColliderManager.SetCustomSize(RemoteConfigsManager.PerksConfig.BiggerBulletsPerkConfig.DefaultBulletColliderSize);
    }

    protected override void OnRemoved()
    {
        // The bullets are rescaled after every removal, but the collider keeps its custom size
        // until the total is back at zero.
        ScaleBullets();
        if (BonusValue == 0)
            defaultBulletColliderManager.ResetCustomSize();
    }

    /// <summary>
    /// Sends the whole total, not the change. Without a main cannon or a bullet manager it does
    /// nothing.
    /// </summary>
    void ScaleBullets()
    {
        if (cannonManager.GetMainCannon() is { } cannon)
            weaponsManager.BulletManager?.SetExtraBulletScale(cannon.CannonFireController, BonusValue);
    }
}
