namespace Tumbrix.Gameplay.Levels.Tuning;

/// <summary>The rules of each type of level.</summary>
public sealed class LevelTypeConfig : RemoteConfigs
{
    /// <summary>A key may name several types; the first entry that names a type applies.</summary>
    [ShortKey("A"), Replace]
    public SerializableKeyValuePair<LevelType, LevelParametersConfig>[] LevelTypes = [];

    public LevelParametersConfig? Find(LevelType type)
    {
        foreach (var entry in LevelTypes)
            if ((entry.Key & type) != 0)
                return entry.Value;
        return null;
    }
}
