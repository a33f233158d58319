namespace Tumbrix.Gameplay.Perks;

/// <summary>The perks of the current run.</summary>
public sealed class PerksData : ISavedRecord
{
    public List<PerkData> Perks = [];

    /// <summary>Whether any perk has ever joined a run.</summary>
    public bool PerksCollected;
    public int LevelsPassed;

    /// <summary>The chance of an extra perk. 0 means the starting chance.</summary>
    public float ExtraPerkChancesPercent;

    /// <summary>The cards that are due after the last win, until the player has taken one. Empty before they are dealt.</summary>
    public PerkData[]? OpenChoice;

    /// <summary>The extra card of that choice, if it has one.</summary>
    public PerkData? OpenExtra;
}
