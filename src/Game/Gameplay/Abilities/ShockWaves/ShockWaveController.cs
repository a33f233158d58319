using Tumbrix.Gameplay.Fx;
using Tumbrix.Gameplay.Fx.Markers;
using Tumbrix.Gameplay.Fx.Vibration;
using Tumbrix.Gameplay.SpawnObjects;

namespace Tumbrix.Gameplay.Abilities.ShockWaves;

/// <summary>The shock wave on the field: one or two arcs that grow. A ball that meets an arc reads the push and damage here.</summary>
sealed class ShockWaveController : Component, IShockWave
{
    const float SecondWaveDelay = 0.25f;

    [Given]
    public Collider FirstCollider = null!;

    [Given]
    public Collider SecondCollider = null!;

    [Given]
    public HapticsSequence HapticSequence = null!;

    /// <summary>One effect for each tier.</summary>
    [Given]
    public FxEnum[] FxEnums = null!;

    /// <summary>One effect for each tier.</summary>
    [Given]
    public ChargeAbilityEffectType[] ChargeAbilityEffectsTypes = null!;

    /// <summary>How much the scale of an arc grows in a second.</summary>
    public float ScaleSpeed;

    [Inject]
    readonly FxManager fxManager = null!;

    [Inject]
    readonly AudioManager audioManager = null!;

    readonly List<Ring> rings = [];
    ShockWaveAbilityController ability = null!;
    Tween secondWave;
    int nextActivationId;

    public ShockWaveTierConfig CurrentTierConfig => ability.Config.TierAt(ability.CurrentTier);

    public void Init(ShockWaveAbilityController owner) => ability = owner;

    public void Activate(Vector3 position)
    {
        Stop();
        Transform.Position = position;
        Send(FirstCollider);
        HapticSequence.PlayNextHaptic();
        if (CurrentTierConfig.Double)
            secondWave = Tween.After(SecondWaveDelay, () => Send(SecondCollider)).OnRealTime();
    }

    public void Stop()
    {
        secondWave.Kill();
        foreach (var ring in rings)
        {
            ring.Info.Collider.Object.Asleep().Scaled(1);
            fxManager.PushGravityRayVFXByEnum(ring.Kind, ring.Effect);
        }
        rings.Clear();
    }

    public float GetPushForce() => CurrentTierConfig.PushForce;

    public bool CauseDamage() => CurrentTierConfig.DamagePercent > 0;

    public long GetDamage(int levelOffset) => ability.Config.DamageOf(CurrentTierConfig.DamageFormula, levelOffset);

    public ShockWaveActivationInfo GetShockWaveActivationInfo(Collider collider) => rings.Find(ring => ring.Info.Collider == collider).Info;

    protected override void OnUpdate()
    {
        // Slow motion doesn't prolong the wave, but a wave that can't grow, as in a pause, loses none of its time.
        ability.Timer.TimeScale = secondWave.TimeScale = Time.Scale > 0 ? 1 : 0;
        foreach (var ring in rings)
            ring.Info.Collider.Transform.LocalScale += new Vector3(ScaleSpeed * Time.Delta);
    }

    void Send(Collider collider)
    {
        collider.Object.IsActive = true;
        var kind = FxEnums.Row(ability.CurrentTier);
        var effect = fxManager.GetGravityRayVFXByEnum(kind);
        effect?.Transform.SetParent(effect.Get<GravityRayVFXController>() is { UseScale: true } ? collider.Transform : Transform);
        effect?.Transform.LocalPosition = Vector3.Zero;
        rings.Add(new(new(collider, ++nextActivationId), kind, effect));
        audioManager.PlaySound("ShockWave");
    }

    readonly record struct Ring(ShockWaveActivationInfo Info, FxEnum Kind, SceneObject? Effect);
}
