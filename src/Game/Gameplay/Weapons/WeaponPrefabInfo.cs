/*
 * Holds plain data about a look, with blank ids and an orbit radius of 0.5 unless set otherwise.
 */
namespace Tumbrix.Gameplay.Weapons;

/// <summary>One look of a weapon.</summary>
[NotYet("It has no templates to dress the cannon with.")]
public sealed class WeaponPrefabInfo
{
    public string Id = "";
    public string CustomBulletViewId = "";
    public string CustomExtraDamageBulletViewId = "";
    public SpawnObjectType CustomSpawnObjectType;
    public float MissileOrbitRadius = 0.5f;
}
