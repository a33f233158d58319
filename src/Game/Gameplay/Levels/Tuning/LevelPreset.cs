namespace Tumbrix.Gameplay.Levels.Tuning;

/// <summary>One wave of balls.</summary>
public sealed class LevelPreset
{
    [ShortKey("I")]
    public string PresetID = "Preset1";

    [ShortKey("J"), NotRead]
    public float Weight = 1;

    /// <summary>Seconds between two attempts to add balls.</summary>
    [ShortKey("K")]
    public float SpawnDelay = 1;

    [ShortKey("L")]
    public float BallValueMultiplier = 1;

    /// <summary>How much of the level's capacity this wave fills.</summary>
    [ShortKey("M")]
    public float Capacity = 30;

    /// <summary>The weight of this wave's ball values in the level's total strength.</summary>
    [ShortKey("R")]
    public float Power = 1;

    /// <summary>A wave after the first starts when at most this many balls remain. A large ball counts as several small ones.</summary>
    [ShortKey("N")]
    public float MinBallInScreenToStartSpawn = 4;

    /// <summary>The wave adds no ball while this many are on screen. 0 works like 1. A large ball counts as several small ones.</summary>
    [ShortKey("O")]
    public float MaxBallInScreen = 4;

    [ShortKey("Q")]
    public BallTypes[] BallTypes = [];

    [ShortKey("U")]
    public bool ForceSpawnPowerUpBall;

    /// <summary>Suppresses the random power-up ball.</summary>
    [ShortKey("V")]
    public bool BlockToSpawnPowerUpBall;

    /// <summary>The key of a text that is shown when the wave starts, unless it is the level's first wave.</summary>
    [ShortKey("W")]
    public string? AlertWord;

    [ShortKey("Y")]
    public bool RightSpawn;

    [ShortKey("X")]
    public bool LeftSpawn;
}

/// <summary>How many balls of one kind a wave holds.</summary>
public sealed class BallTypes
{
    [ShortKey("R")]
    public int BallId = 1;

    [ShortKey("S")]
    public int BallCount = 1;

    /// <summary>A falling block's cell.</summary>
    [ShortKey("X")]
    public int PositionX;

    [ShortKey("Y")]
    public int PositionY;
}
