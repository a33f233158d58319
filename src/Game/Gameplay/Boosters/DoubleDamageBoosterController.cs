/*
 * Adds a damage multiplier under a fixed key and switches the look of the main cannon's weapon,
 * then undoes both. Starting and stopping must use the same key, or the multiplier would stay.
 */
using Tumbrix.Gameplay.Balls.Modifiers;
using Tumbrix.Gameplay.Cannon;
using Tumbrix.Gameplay.Weapons.Looks;

namespace Tumbrix.Gameplay.Boosters;

sealed class DoubleDamageBoosterController : IBoosterController
{
    /// <summary>Weapons look for this key to find out whether double damage is on.</summary>
    const string Key = "Booster";

    [Inject]
    readonly CannonManager cannonManager = null!;

    [Inject]
    readonly ExtraDamageManager extraDamageManager = null!;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    public BoostersType BoosterType => BoostersType.DoubleDamage;

    /// <summary>
    /// Looked up anew on each use. Without a main cannon only the look is skipped, and the damage
    /// still changes.
    /// </summary>
    WeaponViewController? WeaponView => cannonManager.GetMainCannon()?.CannonFireController.WeaponViewController;

    public void StartBooster()
    {
        extraDamageManager.AddExtraDamageMultiplier(Key, remoteConfigsManager.BoostersConfig.BulletDamageMultiplier);
        WeaponView?.SetDoubleDamageView();
    }

    public void StopBooster()
    {
        extraDamageManager.RemoveExtraDamageMultiplier(Key);
        WeaponView?.SetRegularDamageView();
    }
}
