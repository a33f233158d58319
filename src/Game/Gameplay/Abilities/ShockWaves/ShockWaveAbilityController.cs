using Tumbrix.Gameplay.SpawnObjects;

namespace Tumbrix.Gameplay.Abilities.ShockWaves;

/// <summary>Starts the shock wave above the cannon, and ends it after its playing time.</summary>
sealed class ShockWaveAbilityController : AAbilityController
{
    static readonly Vector3 StartPositionOffset = new(0, 1.8f, 0);

    internal Tween Timer;

    Action? onTimeout;

    public override ShockWaveConfig Config => RemoteConfigsManager.ShockWaveConfig;
    public ShockWaveController Wave { get; private set; } = null!;

    public override void LoadAndInitPrefabs(Transform root)
    {
        Wave = Load<ShockWaveController>(AbilityPrefabDatabase.ShockWaveId).Copy(root);
        Wave.Init(this);
    }

    public override void StartAbility(Action onTimeout)
    {
        if (CannonManager.GetMainCannon() is not { } cannon)
            return;
        // There is only one wave object, so a wave that still runs ends here.
        this.onTimeout?.Invoke();
        this.onTimeout = onTimeout;
        Wave.Activate(cannon.Transform.Position + StartPositionOffset);
        Timer = Tween.After(Config.PlayingTime, onTimeout).OnRealTime();
    }

    public override void StopAbility()
    {
        Timer.Kill();
        onTimeout = null;
        Wave.Stop();
    }

    public override ChargeAbilityEffectType GetCurrentChargeEffectType() => Wave.ChargeAbilityEffectsTypes.Row(CurrentTier);
}
