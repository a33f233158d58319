/*
 * Builds the effect classes once, in the order of their dependencies, and subscribes their
 * handlers to the gameplay signals. The pools come first since the rest draw on them, and
 * DamageFloaters comes before DropFloaters and StageEffects, which show texts through it. Signals
 * then reach the handlers directly, while other effects are started by calls through the
 * properties.
 */
using Tumbrix.Gameplay.Fx.Pools;

namespace Tumbrix.Gameplay.Fx.Hub;

/// <summary>Creates the pools and the classes that show effects for the <see cref="FxManager"/>, and connects them to signals.</summary>
sealed class FxHub
{
    public FxHub(DiContainer container)
    {
        var configs = container.Get<RemoteConfigsManager>();
        var database = container.Get<FxPoolDatabase>();
        var camera = container.Get<Camera>();
        Pools = new(database);
        PlainPools = new(container.Get<FxDatabase>());
        WarmUp = new(Pools, database, configs);
        Auras = new(Pools);
        // Classes with [Inject] fields go through Fill, because their constructors receive only
        // the pools and helpers made here. Without it those fields would stay null.
        Bursts = container.Fill(new BallBursts(Pools));
        Hits = container.Fill(new BallHits(Pools, Auras));
        Damage = container.Fill(new DamageFloaters(Pools));
        Drops = container.Fill(new DropFloaters(PlainPools, Damage));
        Charges = container.Fill(new ChargeEffects(Pools, PlainPools));
        Stage = container.Fill(new StageEffects(Pools, PlainPools, Damage));
        // Both glows read the same config, so they blink with the same on and off times and differ
        // only in their effect.
        ChargedGlow = new(Pools, FxEnum.ChargedFullScreenFxPrefab, camera, configs.ChargedFullScreenFxConfig);
        DangerGlow = new(Pools, FxEnum.DangerFx, camera, configs.ChargedFullScreenFxConfig);
        // This must stay last: the listeners are bound to the objects held by the properties at
        // this moment, so those must be set.
        Listen(container.Get<SignalHub>(), configs);
    }

    public FxPoolService Pools { get; }
    public PlainFxPools PlainPools { get; }
    public FxWarmUp WarmUp { get; }
    public BallAuras Auras { get; }
    public BallBursts Bursts { get; }
    public BallHits Hits { get; }
    public DamageFloaters Damage { get; }
    public DropFloaters Drops { get; }
    public ChargeEffects Charges { get; }
    public StageEffects Stage { get; }
    public BlinkingGlow ChargedGlow { get; }
    public BlinkingGlow DangerGlow { get; }

    void Listen(SignalHub signals, RemoteConfigsManager configs)
    {
        signals.Get<BallDestroyedSignal>().AddListener(Bursts.OnBallDestroyed);
        signals.Get<BallGroundHitSignal>().AddListener(Bursts.OnBallGroundHit);
        signals.Get<OnBallCommonDamageSignal>().AddListener(Damage.OnBallGotCommonDamage);
        signals.Get<OnCriticalDamageSignal>().AddListener(Damage.OnBallGotCriticalDamage);
        signals.Get<OnBallInstantlyKilledSignal>().AddListener(Damage.OnBallInstantlyKilled);
        signals.Get<BulletHitSignal>().AddListener(Hits.OnBulletHit);
        signals.Get<ProjectileHitSignal>().AddListener(Hits.OnProjectileHit);
        signals.Get<ProjectileHitFinishedSignal>().AddListener(BallHits.OnProjectileHitFinished);
        signals.Get<MissileHitSignal>().AddListener(Hits.OnMissileHit);
        signals.Get<CollectDropSignal>().AddListener(Drops.OnDropCollected);
        signals.Get<ShowMissilePowerUp>().AddListener(Stage.ShowCannonUpgradeFx);
        // One signal drives both the glow and the wording, and each handler decides for itself
        // whether to show anything.
        signals.Get<AbilityChargeDone>().AddListener(Charges.ShowChargeEffect);
        signals.Get<AbilityChargeDone>().AddListener(Charges.ShowReleaseEffect);
        // The flags are read once, here. A config that changes later neither adds nor removes
        // these listeners.
        if (configs.CannonHealthConfig.Enabled)
            signals.Get<CannonHitSignal>().AddListener(Damage.OnCannonGotDamage);
        if (configs.FxExtraConfig.UseSplitFx)
            signals.Get<SplitBallSignal>().AddListener(Bursts.OnSplitBall);
        if (configs.FxExtraConfig.UseSplitChildrenFx)
            signals.Get<BallSplittedSignal>().AddListener(Auras.OnBallSplitted);
    }
}
