namespace Tumbrix.Gameplay.Perks;

/// <summary>The perks of the current run.</summary>
public sealed class PerksData : ISavedRecord
{
    public List<PerkData> Perks = [];

    /// <summary>Whether any perk has ever joined a run.</summary>
    public bool PerksCollected;
    public int LevelsPassed;

    /// <summary>The growing chance of an extra perk, where 0 stands for the starting chance.</summary>
    public float ExtraPerkChancesPercent;
}
