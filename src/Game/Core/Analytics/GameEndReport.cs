/*
 * Extends the "game_finish" event of AnalyticsManager: Init subscribes Report to OnGameEnding, and
 * Report writes what the level, missile and drop managers know about the ended game into the
 * dictionary it receives.
 */
using Tumbrix.Gameplay.Drops;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Gameplay.Missiles;
using Tumbrix.Gameplay.Modes.Bridge;

namespace Tumbrix.Core.Analytics;

/// <summary>Adds to the "game_finish" event: the reason for the end, the revives, the extra missiles and the bridge's state.</summary>
sealed class GameEndReport : IInitializable
{
    [Inject]
    readonly AnalyticsManager analyticsManager = null!;

    [Inject]
    readonly LevelManager levelManager = null!;

    [Inject]
    readonly DropManager dropManager = null!;

    [Inject]
    readonly MissileLauncherManager missileLauncherManager = null!;

    /// <summary>
    /// May be null; Report then leaves out the bridge's values.
    /// </summary>
    [Inject]
    readonly DestroyableFloorController? destroyableFloorController;

    public void Init() => analyticsManager.OnGameEnding += Report;

    void Report(Dictionary<string, object> context)
    {
        // Without a level model the reason is None, so the key is present either way.
        context["end_reason"] = levelManager.Model?.LevelEndReason ?? LevelEndReason.None;
        context["revives"] = levelManager.TotalRevivesCountOnCurrentLevel;
        context["extra_missiles"] = missileLauncherManager.GetMissilesCount(MissileType.Extra);
        // Unless this is a bridge level with a floor, the bridge keys are missing from the event
        // instead of being zero.
        if (destroyableFloorController is not { IsBridgeLevel: true, Floor: { } bridge })
            return;
        context["bridge_health"] = bridge.Health;
        context["bridge_health_restored"] = bridge.RestoredHealthAmount;
        context["bridge_repair_kits"] = dropManager.HealingHitDroppedOnLevel;
    }
}
