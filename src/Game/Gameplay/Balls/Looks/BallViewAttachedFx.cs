/*
 * Tracks the effects on a ball in the order they were added; an effect leaves the list either when
 * it despawns by itself or when a removal method passes it to End, which despawns it.
 */
using Tumbrix.Gameplay.Fx;
using Tumbrix.Gameplay.Fx.Pools;

namespace Tumbrix.Gameplay.Balls.Looks;

/// <summary>The effects that play on a ball and must end with it.</summary>
public sealed class BallViewAttachedFx
{
    readonly List<FxObject> fxObjects = [];

    internal IReadOnlyList<FxObject> FxObjects => fxObjects;
    internal bool HasAttachedFx => fxObjects.Count > 0;

    public void AddFxObject(FxObject fxObject)
    {
        fxObjects.Add(fxObject);
        fxObject.OnDespawned += Forget;
    }

    public bool HasFxObject(FxEnum fxType) => fxObjects.Exists(fx => fx.FxType == fxType);

    /// <summary>Ends the oldest effect of a type. Returns false if there is none.</summary>
    public bool RemoveFxObject(FxEnum fxType) => End(fxObjects.Where(fx => fx.FxType == fxType).Take(1));

    public bool RemoveFxObjects(params FxEnum[] fxTypes) => End(fxObjects.Where(fx => fxTypes.Contains(fx.FxType)));

    internal void RemoveAllFxObjects()
    {
        if (HasAttachedFx)
            End(fxObjects);
    }

    bool End(IEnumerable<FxObject> which)
    {
        // The copy is needed because Forget changes the list that the query reads. Reversing ends
        // the newest effects first.
        var ended = which.Reverse().ToList();
        foreach (var fx in ended)
        {
            // Unsubscribing before Despawn keeps the despawn event from calling Forget again for
            // this effect.
            Forget(fx);
            if (fx.IsAlive())
                fx.Despawn();
        }
        return ended.Count > 0;
    }

    void Forget(FxObject fxObject)
    {
        fxObject.OnDespawned -= Forget;
        fxObjects.Remove(fxObject);
    }
}
