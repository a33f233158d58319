using Tumbrix.Gameplay.Balls.Moving;
using Tumbrix.Gameplay.PowerUps;

namespace Tumbrix.Gameplay.Modes.Dragon;

/// <summary>What the freeze handler needs from a dragon.</summary>
interface IDragonBallFreezeContext : IBallFreezeContext
{
    Vector2 Velocity { get; }

    void TriggerFreezeRatioChanged(float ratio);
}

/// <summary>Slows a frozen dragon. The faster it climbs or dives, the less it is slowed. A hovering dragon gets slower over time.</summary>
sealed class DragonBallFreezeHandler(RemoteConfigsManager configs, PowerUpManager powerUpManager, IDragonBallFreezeContext dragon)
    : TimedFreezeHandler(configs, powerUpManager, dragon, configs.DragonBallConfig.FreezeDuration)
{
    const float HoverSpeed = 0.1f;

    /// <summary>A frozen dragon that climbs or dives at least this fast isn't slowed.</summary>
    const float FreeSpeed = 5;

    protected override void UpdateFreezing()
    {
        base.UpdateFreezing();
        if (MathF.Abs(dragon.Velocity.Y) is > HoverSpeed and var climb)
            FreezeValue = Progress = Math.Min(1, climb / FreeSpeed);
        dragon.TriggerFreezeRatioChanged(FreezeValue);
    }

    protected override void UpdateDefreezing()
    {
        base.UpdateDefreezing();
        dragon.TriggerFreezeRatioChanged(FreezeValue);
    }
}
