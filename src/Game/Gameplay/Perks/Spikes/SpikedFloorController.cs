using Tumbrix.Gameplay.Fx.Vibration;
using Tumbrix.Gameplay.SpawnObjects;
using Tumbrix.Meta.Items;

namespace Tumbrix.Gameplay.Perks.Spikes;

/// <summary>Chunks of spikes along the ground. Their places are saved, so that they are the same after a restart of the game.</summary>
sealed class SpikedFloorController : BaseSpawnObject
{
    [Given]
    public SpikedFloorProjectile Projectile = null!;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    [Inject]
    readonly HapticsController hapticsController = null!;

    [Inject]
    readonly PlayerDataManager playerDataManager = null!;

    [Inject]
    readonly SignalHub signalHub = null!;

    SpikedFloorConfig config = null!;
    Tween lifetime;

    public override void Init(int subTypeId, AItemConfig? itemConfig)
    {
        config = remoteConfigsManager.SpikedFloorConfigs.Configs.Row(subTypeId);
        Sharpen();
        signalHub.Get<GameStateChangedSignal>().AddListener(OnGameStateChanged);
        if (config.Lifetime > 0)
            lifetime = Tween.After(config.Lifetime, Crumble);
    }

    /// <summary>Adds or removes chunks. The remaining chunks keep their places.</summary>
    public void SetChunksAmount(int amount)
    {
        int count = Math.Min(amount, config.ChunksWeights.Length);
        List<int> places = [.. playerDataManager.Get<SpikedFloorData>().ChunksIndexes.Take(count)];
        if (places.Count < count)
        {
            while (places.Count < count)
                places.Add(DrawPlace(places));
            Remember([.. places]);
        }
        Projectile.SetChunksAmount(places);
    }

    public override void Dispose()
    {
        lifetime.Kill();
        signalHub.Get<GameStateChangedSignal>().RemoveListener(OnGameStateChanged);
        Remember([]);
    }

    int DrawPlace(List<int> taken) => Math.Max(0, config.ChunksWeights.GetWeightedRandomIndex([.. taken]));

    void Remember(int[] places)
    {
        playerDataManager.Get<SpikedFloorData>().ChunksIndexes = places;
        playerDataManager.Save<SpikedFloorData>();
    }

    void Sharpen() => Projectile.Init(Math.Max(1, (float)config.DamageFormula.Compute()), DamageFrequency.DamagePerHit, pushForce: 0);

    // The damage depends on the weapon, which may have been upgraded since the last level.
    void OnGameStateChanged(GameState previous, GameState next)
    {
        if (next == GameState.StartPlay)
            Sharpen();
    }

    void Crumble()
    {
        OnDestroyObject();
        hapticsController.PlayAction(config.CollideHaptics);
    }
}
