using Tumbrix.Gameplay.Levels;
using Tumbrix.Gameplay.Perks.Controllers;

namespace Tumbrix.Gameplay.Perks;

/// <summary>
/// Holds the run's perks while a revive is on offer. If the level uses them, they are taken out of the save, so that closing the game
/// doesn't rescue them.
/// </summary>
sealed class PerksAtStake(PerksManager perksManager, IReadOnlyList<IPerkController> controllers, HeldPerks held)
{
    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    [Inject]
    readonly AnalyticsManager analyticsManager = null!;

    Snapshot? snapshot;

    public int PerksBeforeDeathCount { get; set; }

    public OrderedDictionary<PerkData, PerkKeeping>? PerksKeeperData { get; private set; }

    public SuperNumber DiamondReviveCost { get; set; }

    public bool IsOpen => snapshot is not null;

    public bool CanKeepPerks =>
        IsOpen
        && perksManager.IsMinLevelPassed
        && perksManager.LevelUsesPerks
        && !(perksManager.PerksCap is { } cap && cap.Held > cap.Cap)
        && remoteConfigsManager.PerksLostConfig.Enabled
        && PerksBeforeDeathCount > 0
        && remoteConfigsManager.PerksLostConfig.GetPerksAmount(PerksBeforeDeathCount).PerksToSelect > 0;

    public void Open()
    {
        var run = held.Record;
        snapshot = new([.. run.Perks.Select(perk => perk.Copy())], run.LevelsPassed);
        PerksBeforeDeathCount = run.Perks.Count;
        PerksKeeperData = CanKeepPerks ? SelectForKeeping(snapshot) : null;
        if (!held.IsTemporaryPerksEnabled)
            held.RemoveAll(removeFromControllers: false, forceRemoveAll: false);
    }

    public void Revive()
    {
        if (!IsOpen)
            return;
        Restore();
        analyticsManager.OnPerksReclaim((int)DiamondReviveCost);
    }

    public void Restore()
    {
        if (snapshot is { } run)
            held.Replace(run.Perks, run.LevelsPassed);
        Close();
    }

    public void Lose()
    {
        if (snapshot is { } run && !held.IsTemporaryPerksEnabled)
            analyticsManager.OnPerksLost(run.Perks, run.LevelsPassed);
        Close();
        if (held.IsTemporaryPerksEnabled || perksManager.IsMinLevelPassed)
            held.RemoveAll(removeFromControllers: true, forceRemoveAll: false);
    }

    public void Close()
    {
        snapshot = null;
        PerksKeeperData = null;
    }

    OrderedDictionary<PerkData, PerkKeeping> SelectForKeeping(Snapshot run)
    {
        // Perks that are bought back start a new run with 0 wins. The wins of the lost run still count towards their expiry.
        var perks = Array.ConvertAll(run.Perks, perk => perk.Copy());
        foreach (var perk in perks)
            perk.ConsecutiveLevelsPassed -= run.LevelsPassed;
        return new PerksKeepSelector(controllers).GetAcquiredPerksWithDependencies(perks, remoteConfigsManager.PerksLostConfig);
    }

    sealed record Snapshot(PerkData[] Perks, int LevelsPassed);
}
