namespace Tumbrix.Gameplay.Drones.Stunner;

/// <summary>Follows the cannon, and sets off a burst around itself at regular intervals.</summary>
sealed class StunnerDroneController : BaseDroneController<StunnerDroneConfig, BaseDroneView>
{
    protected override IEnumerator<Wait> Attacks()
    {
        while (true)
        {
            yield return Wait.Seconds(Config.SpawnStunEachSeconds.ElementAtOrLast(TierIndex));
            SpawnHere(Config.SpawnObjectConfig.ElementAtOrLast(TierIndex), itemConfig: null);
            View.Transform.PunchRotation(new(0, 0, 25), 0.5f);
        }
    }
}
