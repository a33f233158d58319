namespace Tumbrix.Gameplay.Balls;

/// <summary>The states of frost and similar effects on a ball.</summary>
[Flags]
public enum BallEffectState
{
    None = 0,
    Init = 1,
    Hit = 2,
    HitBlade = 4,
    Explosion = 8,
    Blasting = 16,
    Stop = 32,
    Dispose = 64,
}
