namespace Tumbrix.Gameplay.Levels.Tuning;

/// <summary>Settings for the length of levels without presets, and for the values of the balls that a boss throws.</summary>
public sealed class LevelCoreConfig : RemoteConfigs
{
    [ShortKey("E")]
    public float SmallBallSizeMultiplierValue = 0.02f;

    [ShortKey("F")]
    public float MediumBallSizeMultiplierValue = 0.05f;

    [ShortKey("G")]
    public float BigBallSizeMultiplierValue = 0.08f;

    [ShortKey("H")]
    public float ExtraBigBallSizeMultiplierValue = 0.11f;

    [ShortKey("I")]
    public int SmallBallSizeMultiplierCount = 10;

    [ShortKey("J")]
    public int MediumBallSizeMultiplierCount = 4;

    [ShortKey("K")]
    public int BigBallSizeMultiplierCount = 2;

    [ShortKey("L")]
    public int ExtraBigBallSizeMultiplierCount = 1;

    /// <summary>The total ball size at level 0, to which the increments are added.</summary>
    [ShortKey("M")]
    public float StartNumberOfBalls = 20;

    /// <summary>What a level adds to the total ball size if no row of <see cref="LevelsPreset"/> applies.</summary>
    [ShortKey("N")]
    public float LastIncrement = 0.05f;

    [ShortKey("O")]
    public LevelBallsCount[] LevelsPreset = [new(5, 2), new(15, 1), new(60, 0.25f), new(300, 0.1f)];

    public override string MinVersion => "3.6.0.0";

    /// <summary>The total ball size of a level without presets. Only the first four rows of <see cref="LevelsPreset"/> count.</summary>
    internal int GetTargetBallSize(int level)
    {
        var size = StartNumberOfBalls;
        for (var i = 0; i < level; i++)
            size += LevelsPreset.Take(4).FirstOrDefault(row => row.Level > i)?.Increment ?? LastIncrement;
        return (int)Math.Round(size, 2);
    }
}

/// <summary>Adds <see cref="Increment"/> to the ball size for each level below <see cref="Level"/> that no earlier row covers.</summary>
public sealed class LevelBallsCount(int level, float increment)
{
    [ShortKey("P")]
    public int Level = level;

    [ShortKey("Q")]
    public float Increment = increment;

    public LevelBallsCount()
        : this(0, 0) { }
}
