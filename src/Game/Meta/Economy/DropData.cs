namespace Tumbrix.Meta.Economy;

/// <summary>What a drop is and how much of it.</summary>
public class DropData
{
    [ShortKey("A")]
    public LevelDropType LevelDropType;

    /// <summary>For a repair kit, its share of the bridge's full health.</summary>
    [ShortKey("B")]
    public float Value;
}
