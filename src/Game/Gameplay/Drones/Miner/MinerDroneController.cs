using Tumbrix.Gameplay.Drones.Flight;
using Tumbrix.Gameplay.Fx;

namespace Tumbrix.Gameplay.Drones.Miner;

/// <summary>Follows the cannon. Now and then the drone's eye turns yellow and then red, and the drone dives to lay a mine.</summary>
sealed class MinerDroneController : BaseDroneController<MinerDroneConfig, MinerDroneView>
{
    /// <summary>Seconds for which the eye is yellow before the dive.</summary>
    const float RedEyeActivationHaste = 1.65f;

    [Inject]
    readonly FxManager fxManager = null!;

    public override void Init()
    {
        base.Init();
        fxManager.CreateMineFx();
    }

    public override void Dispose() => fxManager.DisposeMineFx();

    protected override IEnumerator<Wait> Attacks()
    {
        while (true)
        {
            yield return Wait.Seconds(Tier.SpawnEachSeconds - RedEyeActivationHaste);
            View.SetEye(MinerDroneView.YellowEye);
            yield return Wait.Seconds(RedEyeActivationHaste);
            View.SetEye(MinerDroneView.RedEye);
            ResetDroneState(DroneState.Attack);
            View.EnableLaser();
            yield return Wait.Until(() => IsOnGround);
            SetMovementSpeedMultiplier(1);
            yield return Wait.Seconds(Tier.SpawnTime);
            View.SetEye(MinerDroneView.GreenEye);
            View.DisableLaser();
            SpawnHere(Tier.SpawnObjectId, Config);
            ResetDroneState(DroneState.Idle);
        }
    }

    protected override void BreakOff()
    {
        base.BreakOff();
        View.SetEye(MinerDroneView.GreenEye);
        View.HideLaser();
    }
}
