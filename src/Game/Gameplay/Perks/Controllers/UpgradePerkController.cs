using Tumbrix.Gameplay.Missiles;

namespace Tumbrix.Gameplay.Perks.Controllers;

/// <summary>Replaces what an element's missiles leave and deal, for as long as any share is held.</summary>
abstract class UpgradePerkController<TManager>(PerkType type) : APerkController(type)
    where TManager : BaseMissileManager
{
    const int Priority = 2;

    [Inject]
    readonly TManager? missileManager;

    int holders;

    protected bool IsHeld => holders > 0;

    protected abstract int SpawnObjectId { get; }

    protected abstract string? DamageFormula { get; }

    protected override void Apply(Share[] shares)
    {
        holders += shares.Length;
        missileManager?.AddSpawnObjectIds(Priority, SpawnObjectId);
        missileManager?.AddHitDamage(Priority, DamageFormula);
        OnChanged();
    }

    protected override void Remove(Share[] shares)
    {
        holders = Math.Max(0, holders - shares.Length);
        if (!IsHeld)
            missileManager?.Withdraw(Priority);
        OnChanged();
    }

    protected virtual void OnChanged() { }
}
