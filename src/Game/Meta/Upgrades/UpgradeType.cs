namespace Tumbrix.Meta.Upgrades;

/// <summary>The upgrades. From 60 on, each is the power of one item. The numbers are saved.</summary>
public enum UpgradeType
{
    None = 0,
    FireSpeed = 10,
    FirePower = 20,
    CoinMultiplier = 30,
    OfflineCoinMultiplier = 40,
    Health = 50,
    AbilityBarrierPower = 60,
    AbilityShockWavePower = 61,
    AbilityTurretPower = 62,
    WeaponDefaultPower = 63,
    WeaponBoomerangPower = 64,
    WeaponSawPower = 65,
    WeaponShotgunPower = 66,
    UltimateBfgPower = 67,
    UltimateLaserPower = 68,
    DroneMinerPower = 69,
    DroneTwinsPower = 70,
    DroneMergerPower = 71,
    DefenceBridgePower = 72,
}
