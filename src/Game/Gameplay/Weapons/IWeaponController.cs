/*
 * Splits firing into a routine that starts it and a call that ends it.
 */
namespace Tumbrix.Gameplay.Weapons;

public interface IWeaponController
{
    IEnumerator<Wait> Fire();
    void FinishFire();
}
