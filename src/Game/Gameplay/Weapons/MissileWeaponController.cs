/*
 * Fulfils the alternative weapon contract without any effect: Fire returns a sequence that ends at
 * once, and the other methods are empty.
 */
using Tumbrix.Gameplay.Cannon;

namespace Tumbrix.Gameplay.Weapons;

/// <summary>Fires the common missiles in salvos.</summary>
[NotYet("The player holds no missiles.")]
public class MissileWeaponController : IAlternativeWeaponController
{
    public void Init(CannonModel cannonModel) { }

    public IEnumerator<Wait> Fire()
    {
        yield break;
    }

    public void FinishFire() { }
}
