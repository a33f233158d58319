using Tumbrix.Gameplay.Levels;
using Tumbrix.Meta.Upgrades;
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Director;

/// <summary>
/// Lets a script check the player's progress: <c>note</c> writes the progress down, and <c>rose Coin</c>, <c>fell Coin</c> and <c>kept</c>
/// compare later progress with that note. The entries are <c>Level</c>, currencies, upgrades and statistics.
/// </summary>
sealed class Diary
{
    Dictionary<string, double> noted = [];

    public void Note() => noted = Read();

    public void Rose(string entry) => Compare(entry, "risen", (before, now) => now > before);

    public void Fell(string entry) => Compare(entry, "fallen", (before, now) => now < before);

    /// <summary>Fails if the entry has changed. Without a name, checks all entries that the game's start doesn't change.</summary>
    public void Kept(string? entry = null)
    {
        foreach (string name in entry is null ? [.. Read().Keys.Where(name => !IsGivenAtStart(name))] : new[] { entry })
            Compare(name, "stayed", (before, now) => now == before);
    }

    static Dictionary<string, double> Read()
    {
        var game = ProjectContext.Container;
        Dictionary<string, double> entries = new() { ["Level"] = game.Get<LevelManager>().LevelNumber };
        foreach (var currency in InventoryManager.AllInventoryTypes)
            entries[$"{currency}"] = (double)game.Get<InventoryManager>().Get(currency);
        foreach (var upgrade in Enum.GetValues<UpgradeType>().Except([UpgradeType.None]))
            entries[$"{upgrade}"] = game.Get<UpgradeManager>().GetUpgradeLevel(upgrade);
        foreach (var stat in Enum.GetValues<StatType>().Except([StatType.None, StatType.Playtime]))
            entries[$"{stat}"] = game.Get<StatManager>().GetStat(stat);
        return entries;
    }

    /// <summary>Whether the game's start may change the entry. A bridge that had no power may get some then.</summary>
    bool IsGivenAtStart(string entry) => entry == nameof(UpgradeType.DefenceBridgePower) && noted.GetValueOrDefault(entry) == 0;

    void Compare(string entry, string verb, Func<double, double, bool> holds)
    {
        if (!noted.TryGetValue(entry, out double before))
            throw new DriverException($"No \"{entry}\" has been noted.");
        double now = Read()[entry];
        if (!holds(before, now))
            throw new DriverException($"{entry} should have {verb}, but was {before} and is {now}.");
    }
}
