/*
 * Runs a merger field as a spawn object, from its set-up to its removal. Init picks the tier's
 * row, works out damage and look, and hands them to MergerProjectile.Begin, which does the
 * catching. A routine then watches the projectile's State and has the object removed once the
 * merge has finished or failed.
 */
using Tumbrix.Meta.Items;

namespace Tumbrix.Gameplay.SpawnObjects.Mergers;

/// <summary>The force field of the merger drone. It catches balls and merges them into one.</summary>
public sealed class MergerController : BoostedSpawnObject
{
    [Given]
    public MergerProjectile Projectile = null!;

    /// <summary>Shows how far the force field reaches.</summary>
    [Given]
    public SceneObject DebugView = null!;

    public MergeState State => Projectile.State;
    public float CatchRadius { get; private set; }

    public override void Init(int subTypeId, AItemConfig? itemConfig)
    {
        var configs = RemoteConfigsManager.MergerConfigs;
        var config = configs.Configs.Row(subTypeId);
        var look = ProjectileViewType.Default;
        if (config.IsLatestTier)
            look |= ProjectileViewType.LatestTier;
        if (IsDoubleDamage)
            look |= ProjectileViewType.DoubleDamage;
        CatchRadius = config.CatchRadius;
        Projectile.Begin(config, DamageOf(config.DamageFormula, itemConfig), look);
        // The circle is one unit wide at scale 1, so the scale is the diameter: a radius of 1.5
        // gives 3.
        DebugView.Scaled(2 * CatchRadius).IsActive = configs.DebugViewEnabled;
        // Begin must run first. Before it, State still holds an ended value, and the wait would be
        // over at once.
        Start(WatchForTheEnd());
    }

    public override void Dispose() => Projectile.Cancel();

    IEnumerator<Wait> WatchForTheEnd()
    {
        yield return Wait.Until(() => State is MergeState.Finished or MergeState.Failed);
        OnDestroyObject();
    }
}
