/*
 * Runs the merger drone's attack as an endless routine: it warns, flies in, spawns the field and
 * then follows the field's state until the merge finishes or fails. The field is kept in
 * mergerController while the routine follows it, so that BreakOff can remove it when the attack is
 * cut short. The view is told of each phase, and the merger effects created in Init are released
 * in Dispose.
 */
using Tumbrix.Gameplay.Drones.Flight;
using Tumbrix.Gameplay.Fx;
using Tumbrix.Gameplay.SpawnObjects;
using Tumbrix.Gameplay.SpawnObjects.Mergers;
using Tumbrix.Meta.Items;

namespace Tumbrix.Gameplay.Drones.Merger;

/// <summary>Flies from side to side. Now and then the drone stops, casts a merger field, and shows whether balls were merged.</summary>
sealed class MergerDroneController : BaseDroneController<MergerDroneConfig, MergerDroneView>
{
    /// <summary>The start effect begins this many seconds before the attack.</summary>
    const float StartVFXHaste = 1.65f;

    [Inject]
    readonly FxManager fxManager = null!;

    [Inject]
    readonly SpawnObjectsManager spawnObjectsManager = null!;

    MergerController? mergerController;

    public override void Init()
    {
        base.Init();
        View.IsCapeSwinging = Config.UseCapePhysics;
        fxManager.CreateMergerFx(isLatestTier: TierIndex == AItem.MaxLevel - 1);
    }

    public override void Dispose() => fxManager.DisposeMergerFx();

    /// <summary>
    /// A sleeping drone takes its height from the first leg of its Sleep plan, or 0 if there is no
    /// such leg.
    /// </summary>
    protected override float HeightIn(DroneState state) =>
        state == DroneState.Sleep ? Plan.GetValueOrDefault(state)?.Actions.FirstOrDefault()?.TargetWorldOffsetY ?? 0 : Tier.Height;

    protected override IEnumerator<Wait> Attacks()
    {
        while (true)
        {
            // The warning is taken out of the interval, not added to it: with 10 seconds between
            // spawns, the effect starts after 8.35 and the attack flight at 10.
            yield return Wait.Seconds(Tier.SpawnEachSeconds - StartVFXHaste);
            View.SetAttackState(true);
            yield return Wait.Seconds(StartVFXHaste);
            ResetDroneState(DroneState.Attack);
            yield return Wait.Seconds(Tier.SpawnTime);
            ISpawnObject? spawned = null;
            // The field may arrive after the call returns, so the routine waits for the callback.
            // It waits only if SpawnHere returned true, because otherwise the wait might never
            // end.
            if (SpawnHere(Tier.SpawnObjectId, Config, cast => spawned = cast))
                yield return Wait.Until(() => spawned is not null);
            if ((mergerController = spawned as MergerController) is { } cast)
            {
                View.PlayInteractionBegin(cast.CatchRadius);
                yield return Wait.Until(() => cast.State != MergeState.Catching);
                // A field that went straight from Catching to Failed gets no hat effect, only the
                // outcome below.
                if (cast.State == MergeState.Started)
                    View.PlayHat();
                yield return Wait.Until(() => cast.State is MergeState.Finished or MergeState.Failed);
                View.PlayOutcome(cast.State == MergeState.Finished);
            }
            mergerController = null;
            ResetDroneState(DroneState.Idle);
            View.SetAttackState(false);
        }
    }

    protected override void BreakOff()
    {
        base.BreakOff();
        if (mergerController is not null)
            spawnObjectsManager.DespawnObject(mergerController);
        mergerController = null;
        View.SetAttackState(false);
        View.StopAllEffects();
    }
}
