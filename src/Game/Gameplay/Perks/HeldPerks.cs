using Tumbrix.Gameplay.Perks.Controllers;

namespace Tumbrix.Gameplay.Perks;

/// <summary>
/// The perks of the run, which are saved. In a level where they don't count, only perks gained in that level work, and those are not saved.
/// </summary>
sealed class HeldPerks(PerkEffects effects)
{
    [Inject]
    readonly PlayerDataManager playerDataManager = null!;

    readonly List<PerkData> temporaryPerks = [];

    public bool IsTemporaryPerksEnabled { get; private set; }

    public PerksData Record => playerDataManager.Get<PerksData>();

    /// <summary>The perks that count in this level.</summary>
    public List<PerkData> Current => IsTemporaryPerksEnabled ? temporaryPerks : Record.Perks;

    /// <summary>Makes exactly the current perks take effect, and removes expired perks from the run.</summary>
    public void Resume()
    {
        effects.KeepOnly(Current);
        RemoveExpired();
    }

    /// <summary>Adds all the perks, or none if one of them isn't configured. Returns true only if they joined the saved run.</summary>
    public bool TryAdd(PerkData[] perks)
    {
        if (perks.Length == 0 || perks.Any(perk => effects.Controllers.RowOf(perk) is null))
            return false;

        foreach (var perk in perks.Where(perk => perk.ClaimTime == 0))
        {
            // A perk from a drop doesn't know how many levels the run has passed. Its expiry counts from this level.
            perk.ConsecutiveLevelsPassed = Math.Max(perk.ConsecutiveLevelsPassed, Record.LevelsPassed);
            perk.GetKey();
        }
        Current.AddRange(perks);
        if (!IsTemporaryPerksEnabled)
        {
            Record.PerksCollected = true;
            Record.OpenChoice = null;
            Save();
        }
        foreach (var perk in perks)
            effects.Apply([perk]);
        RemoveExpired();
        return !IsTemporaryPerksEnabled;
    }

    public void CountWin()
    {
        Record.LevelsPassed++;
        Save();
        RemoveExpired();
    }

    public void RemoveAll(bool removeFromControllers, bool forceRemoveAll)
    {
        temporaryPerks.Clear();
        if (forceRemoveAll || !IsTemporaryPerksEnabled)
            Replace([], levelsPassed: 0);
        if (removeFromControllers)
            effects.RemoveAllPerks();
    }

    /// <summary>Changes only the saved record. The effects that are at work stay as they are.</summary>
    public void Replace(IEnumerable<PerkData> perks, int levelsPassed)
    {
        Record.Perks = [.. perks];
        Record.LevelsPassed = levelsPassed;
        Save();
    }

    public void SetTemporaryMode(bool isOn)
    {
        if (isOn == IsTemporaryPerksEnabled && temporaryPerks.Count == 0)
            return;
        // The mode is set first, because a change of perks makes the missile launchers count the current perks.
        IsTemporaryPerksEnabled = isOn;
        temporaryPerks.Clear();
        Resume();
    }

    public void Save() => playerDataManager.Save<PerksData>();

    void RemoveExpired()
    {
        PerkData[] expired = [.. Record.Perks.Where(HasExpired).Reverse()];
        if (expired.Length == 0)
            return;
        Record.Perks.RemoveAll(expired.Contains);
        Save();
        foreach (var perk in expired)
            effects.Remove([perk]);
    }

    bool HasExpired(PerkData perk) =>
        effects.Controllers.RowOf(perk) is { Levels: > 0 } row && Record.LevelsPassed >= row.Levels + perk.ConsecutiveLevelsPassed;
}
