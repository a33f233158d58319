using Tumbrix.Meta.Revives;

namespace Tumbrix.Gameplay.Levels;

/// <summary>The state of the level being played.</summary>
public sealed class LevelModel
{
    public required int LevelNo;
    public required LevelParameters Parameters;
    public int SpawnedTotalBallsCount;

    /// <summary>Like <see cref="SpawnedTotalBallsCount"/>, but without power-up balls and balls that don't count for the score.</summary>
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

    /// <summary>The damage dealt to balls that count for the score. Always 0 in a level without a high score.</summary>
    public long LevelScore;

    /// <summary>Like <see cref="LevelScore"/>, but without the damage beyond the hit points that a ball had left.</summary>
    public long LevelScoreForBalls;
}
