namespace Tumbrix.Gameplay.Levels.Tuning;

/// <summary>How long a range of levels is, and which presets fill it.</summary>
public sealed class LevelParams
{
    [ShortKey("C")]
    public int MinLevel = 1;

    [ShortKey("D")]
    public int MaxLevel = 10;

    [ShortKey("E")]
    public float LevelPresetCapacity = 50;

    [ShortKey("F")]
    public float LevelPresetCapacityIncrement;

    /// <summary>The presets are taken in shuffled order.</summary>
    [ShortKey("G")]
    public bool RandomPreset;

    /// <summary>Repeated until their capacities reach the level's.</summary>
    [ShortKey("H")]
    public string[] LevelPresetsIDs = [];

    /// <summary>By this a level with a custom preset picks the row.</summary>
    [ShortKey("Z")]
    public string LevelParamID = "Default";

    internal float GetCapacity(int level) => LevelPresetCapacity + LevelPresetCapacityIncrement * (level - MinLevel);
}
