using Tumbrix.Meta.Revives;

namespace Tumbrix.Gameplay.Levels;

/// <summary>The state of the level being played.</summary>
public sealed class LevelModel
{
    public required int LevelNo;
    public required LevelParameters Parameters;
    public int SpawnedTotalBallsCount;

    /// <summary>Only the balls that count for the score, without power-up balls.</summary>
    public int SpawnedBallsCount;

    /// <summary>Counted in smallest balls, like <see cref="TargetTotalBallSize"/>.</summary>
    public int BlastedBallCount;
    public int InitialBossHealth;
    public int CurrentBossHealth;
    public int TargetTotalBallSize;
    public float InitialPlayerPower;
    public int MaxBallValue;

    /// <summary>The value from which a ball has the strongest colour of the scale.</summary>
    public int RedColorAfter;
    public int RevivesCount;
    public ReviveMode LastReviveMode;
    public LevelEndReason LevelEndReason;

    /// <summary>The damage to balls that count for the score, including what exceeded the hit points that they had left.</summary>
    public long LevelScore;

    /// <summary>The hit points that have been taken from balls that count for the score.</summary>
    public long LevelScoreForBalls;
}
