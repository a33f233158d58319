namespace Tumbrix.Gameplay.Weapons;

/// <summary>Something that fires while the finger is down.</summary>
public interface IWeaponController
{
    IEnumerator<Wait> Fire();
    void FinishFire();
}
