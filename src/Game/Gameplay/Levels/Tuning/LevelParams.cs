namespace Tumbrix.Gameplay.Levels.Tuning;

/// <summary>How long the levels of a range are, and which presets fill them.</summary>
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

    /// <summary>Whether the presets are shuffled.</summary>
    [ShortKey("G")]
    public bool RandomPreset;

    /// <summary>The presets that fill the level's capacity. They repeat only if they are shuffled.</summary>
    [ShortKey("H")]
    public string[] LevelPresetsIDs = [];

    /// <summary>A level with a custom preset finds its parameters by this id.</summary>
    [ShortKey("Z")]
    public string LevelParamID = "Default";

    internal float GetCapacity(int level) => LevelPresetCapacity + LevelPresetCapacityIncrement * (level - MinLevel);
}
