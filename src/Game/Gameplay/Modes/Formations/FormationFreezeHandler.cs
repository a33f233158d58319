using Tumbrix.Gameplay.Balls.Moving;
using Tumbrix.Gameplay.PowerUps;

namespace Tumbrix.Gameplay.Modes.Formations;

/// <summary>Slows a snake or the rows of blocks by the time that they have been frozen, wherever they are.</summary>
/// <param name="seconds">Until the freeze has its full effect.</param>
public sealed class FormationFreezeHandler(
    RemoteConfigsManager configs,
    PowerUpManager powerUpManager,
    IBallFreezeContext context,
    float seconds
) : BallFreezeHandler(configs, powerUpManager, context)
{
    float progress;

    public override void Init()
    {
        base.Init();
        progress = 0;
    }

    public override void OnPowerUpActivated(PowerUpType type)
    {
        if (type == PowerUpType.Freeze)
            progress = 0;
    }

    public override void ApplyFreeze(float duration)
    {
        base.ApplyFreeze(duration);
        progress = 0;
    }

    protected override void UpdateFreezing()
    {
        IsFreezed = true;
        progress = seconds > 0 ? Mathf.Clamp01(progress + Time.SmoothDelta / seconds) : 1;
        FreezeValue = Mathf.Clamp01(Configs.GameCoreConfig.FreezeSlowdownCurve.At(progress));
    }

    protected override void UpdateDefreezing()
    {
        base.UpdateDefreezing();
        if (!IsFreezed)
            progress = 0;
    }
}
