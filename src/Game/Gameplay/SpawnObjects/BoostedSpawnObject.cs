/*
 * Gives derived spawn objects the state of the double-damage booster, a hook for its start and a
 * way to compute damage from a configured formula. It listens for the booster signal between
 * OnEnable and OnDisable, so a subclass that overrides either must call the base version to keep
 * the subscription balanced.
 */
using Tumbrix.Gameplay.Boosters;
using Tumbrix.Meta.Items;

namespace Tumbrix.Gameplay.SpawnObjects;

/// <summary>A spawn object that reacts to the double-damage booster.</summary>
public abstract class BoostedSpawnObject : BaseSpawnObject
{
    [Inject]
    protected readonly RemoteConfigsManager RemoteConfigsManager = null!;

    [Inject]
    readonly BoostersManager boostersManager = null!;

    [Inject]
    readonly SignalHub signalHub = null!;

    protected bool IsDoubleDamage => boostersManager.IsBoosterUpActive(BoostersType.DoubleDamage);

    protected override void OnEnable() => signalHub.Get<BoosterStartSignal>().AddListener(OnBoosterStart);

    protected override void OnDisable() => signalHub.Get<BoosterStartSignal>().RemoveListener(OnBoosterStart);

    /// <summary>Called when the booster starts while this object is on the field.</summary>
    protected virtual void OnDoubleDamage() { }

    /// <summary>
    /// The result is at least 1, so a formula that yields 0.3 still gives 1.
    /// </summary>
    protected static float DamageOf(string formula, AItemConfig? itemConfig) => Math.Max(1, (float)formula.ComputeForItem(itemConfig));

    void OnBoosterStart(BoostersType type)
    {
        if (type == BoostersType.DoubleDamage)
            OnDoubleDamage();
    }
}
