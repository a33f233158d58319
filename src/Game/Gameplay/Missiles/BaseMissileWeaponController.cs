using Tumbrix.Gameplay.Cannon;
using Tumbrix.Gameplay.Weapons;

namespace Tumbrix.Gameplay.Missiles;

/// <summary>Fires some kinds of missiles beside the main weapon. The delay depends on how many of them the player holds.</summary>
public abstract class BaseMissileWeaponController(MissileType missileType) : IAlternativeWeaponController
{
    const float IdleSeconds = 1;

    static readonly float[] DefaultDelays = [5];

    [Inject]
    readonly MissileLauncherManager missileLauncherManager = null!;

    [Inject]
    readonly MissileProjectileManager missileProjectileManager = null!;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    CannonModel cannonModel = null!;

    public MissileType MissileType => missileType;

    float[] Delays =>
        remoteConfigsManager
            .GameCoreConfig.MissilesShotDelay.Where(entry => (entry.Key & missileType) != 0)
            .Select(entry => entry.Value)
            .FirstOrDefault()
            is [_, ..] delays
            ? delays
            : DefaultDelays;

    public void Init(CannonModel cannonModel) => this.cannonModel = cannonModel;

    public IEnumerator<Wait> Fire()
    {
        while (cannonModel.Type == CannonType.Main)
        {
            int count = missileLauncherManager.GetMissilesCount(missileType);
            yield return Wait.Seconds(count == 0 ? IdleSeconds : Delays.ElementAtOrLast(count - 1));
            // The missiles are counted again, because the player may have lost them during the wait.
            if (count > 0 && GetActiveMissileType(missileLauncherManager.GetMissilesCount() ?? []) is not MissileType.None and var type)
                missileProjectileManager.FireMissile(type);
        }
    }

    public void FinishFire() { }

    /// <summary>The kind of missile that this weapon fires next. Common missiles go before extra ones.</summary>
    internal MissileType GetActiveMissileType((MissileType Type, int Count)[] counts) =>
        counts.Where(held => held.Count > 0 && (held.Type & missileType) != 0).Select(held => held.Type).DefaultIfEmpty().Min();
}

public sealed class MissileWeaponController() : BaseMissileWeaponController(MissileType.Common | MissileType.Extra);

public sealed class FlameMissileWeaponController() : BaseMissileWeaponController(MissileType.Flame);

public sealed class FrostMissileWeaponController() : BaseMissileWeaponController(MissileType.Frost);

public sealed class ChainLightningMissileWeaponController() : BaseMissileWeaponController(MissileType.ChainLightning);
