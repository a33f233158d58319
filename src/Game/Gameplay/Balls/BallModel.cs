using Tumbrix.Gameplay.Drops.Rules;
using Tumbrix.Gameplay.PowerUps;
using Tumbrix.Gameplay.Weapons.Bullets;

namespace Tumbrix.Gameplay.Balls;

/// <summary>What the controllers, the hit rules and the views of one ball share. Every spawned ball gets a new model.</summary>
public class BallModel(BallType ballType, int ballId, BallState state, int level, long value, bool useForScore, BallModel? parent)
    : IHittableModel
{
    /// <summary>What the ball releases when it bursts, if anything.</summary>
    public List<BaseLevelDrop>? Drops;

    /// <summary>The ball that this one split from, or the dragon that spat it out.</summary>
    public BallModel? Parent = parent;
    public BallType BallType = ballType;

    /// <summary>The variant of the ball's type. The halves of a split ball have the next lower id.</summary>
    public int BallId = ballId;
    public BallState State = state;
    public int OriginalLevel = level;

    /// <summary>The size from 0 to 3; also 0 for a ball that must not split.</summary>
    public int Level = level;
    public long OriginalValue = value;

    /// <summary>The hit points left.</summary>
    public long Value = value;
    public bool UseForScore = useForScore;

    /// <summary>Factors on the damage that this ball takes. Each source has a key of its own.</summary>
    public readonly Dictionary<int, float> DamageMultipliers = [];
    public Vector2 SpawnPosition;

    /// <summary>Whether the ball may still pass through a side wall on its way into the field.</summary>
    public bool IsMovingOffScreen = state == BallState.Appearing;

    public bool IsImmortal { get; set; }

    /// <summary>Selects the height, the sound and the shake of a bounce.</summary>
    internal int BounceLevel => BallType == BallType.PowerUp ? 0 : OriginalLevel;

    public bool CanTakeDamage => !IsImmortal && State != BallState.Blasted;

    /// <summary>The share of its hit points that the ball has lost.</summary>
    public float Wear => OriginalValue <= 0 ? 1 : Mathf.Clamp01((float)(OriginalValue - Value) / OriginalValue);

    public void AddDrops(IEnumerable<BaseLevelDrop>? drops)
    {
        if (drops != null)
            (Drops ??= []).AddRange(drops);
    }
}

/// <summary>A ball that carries a power-up.</summary>
public sealed class PowerUpBallModel(BallType ballType, PowerUpType powerUpType, BallState state, int level, long value)
    : BallModel(ballType, ballId: 0, state, level, value, useForScore: true, parent: null)
{
    public PowerUpType PowerUpType = powerUpType;
}

/// <summary>A ball's life: gliding in, in play, or out of hit points and waiting to be split or removed.</summary>
public enum BallState
{
    None = 0,
    Appearing = 1,
    Normal = 2,
    Blasted = 3,
}
