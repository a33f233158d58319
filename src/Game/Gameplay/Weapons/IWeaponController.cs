namespace Tumbrix.Gameplay.Weapons;

/// <summary>Something that can start and stop firing.</summary>
public interface IWeaponController
{
    IEnumerator<Wait> Fire();
    void FinishFire();
}
