/*
 * Counts kits earned by level progress and hands them out through spawnDrop. Ordinary levels are
 * driven by OnBallDestroyed and boss levels by OnLevelScoreAdded, where the living boss itself
 * drops the kit. Both call InitConfig first, which loads the targets and the cooldown when the
 * level number changes. UpdateProgress adds to the pending kits, and TryRelease spends at most one
 * a call on a ball of a wanted category.
 */
using Tumbrix.Gameplay.Balls;
using Tumbrix.Gameplay.Drops;
using Tumbrix.Gameplay.Levels;

namespace Tumbrix.Gameplay.Modes.Bridge;

/// <summary>Earns a repair kit at each step of a level's progress, and drops the kit from the next suitable ball.</summary>
public sealed class BridgeRepairKitDropHandler(Action<Vector3, float> spawnDrop)
{
    /// <summary>
    /// Lets a threshold count as reached although rounding in the repeated additions has put it
    /// slightly above the progress.
    /// </summary>
    const float Tolerance = 0.0001f;

    [Inject]
    readonly LevelManager levelManager = null!;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    [Inject]
    readonly BallSpawnManager ballSpawnManager = null!;

    int configuredLevel = -1;
    BridgeRepairKitDropTargetCategory targets;
    float cooldown;
    float nextThreshold;
    int pendingDrops;

    internal bool IsActive => cooldown > 0;

    bool IsBossLevel => levelManager.Model?.Parameters.LevelType.IsBoss() == true;

    /// <summary>
    /// Accepts shares and percentages: 0.25 and 25 both give 0.25, while 1 means the whole level.
    /// </summary>
    internal static float NormalizeCooldownPercent(float value) => Mathf.Clamp01(value > 1 ? value / 100 : value);

    /// <summary>
    /// InitConfig skips a level number it already knows, so a replay of the same level starts
    /// afresh only after this call.
    /// </summary>
    public void Reset()
    {
        configuredLevel = -1;
        targets = default;
        cooldown = 0;
        nextThreshold = 0;
        pendingDrops = 0;
    }

    public void OnBallDestroyed(BallModel ball, Vector3 position)
    {
        // A kit from the level's last ball would be of no use.
        if (ballSpawnManager.Balls.Count == 0 && (ball.BallType.IsBoss() || ballSpawnManager.IsAllBallsSpawned))
            return;
        InitConfig();
        // Releasing comes before counting, so a kit earned by this ball drops from a later one. On
        // boss levels the order is reversed and the boss can drop it at once.
        TryRelease(ball, position);
        if (!IsBossLevel)
            UpdateProgress();
    }

    public void OnLevelScoreAdded()
    {
        if (!IsBossLevel)
            return;
        InitConfig();
        UpdateProgress();
        if (ballSpawnManager.FindBoss() is { } boss)
            TryRelease(boss.Model, boss.Transform.Position);
    }

    /// <summary>
    /// The order of the cases matters: the excluded types come first, whatever their parent or
    /// score. After that, balls without a parent are told apart from those that have one.
    /// </summary>
    static BridgeRepairKitDropTargetCategory CategoryOf(BallModel ball) =>
        ball switch
        {
            { BallType: BallType.PowerUp or BallType.Snake or BallType.Bubble or BallType.Block } => BridgeRepairKitDropTargetCategory.None,
            { Parent: null, UseForScore: true } => BridgeRepairKitDropTargetCategory.PresetTargets,
            { Parent: null } => BridgeRepairKitDropTargetCategory.None,
            { UseForScore: true } => BridgeRepairKitDropTargetCategory.SplitTargets,
            _ => BridgeRepairKitDropTargetCategory.BulletTargets,
        };

    void InitConfig()
    {
        if (levelManager.Model is not { } level || levelManager.LevelNumber == configuredLevel)
            return;
        Reset();
        // Set before the search, so that a level without a matching config stays inactive and
        // isn't searched again.
        configuredLevel = levelManager.LevelNumber;
        foreach (var (levelTypes, config) in remoteConfigsManager.PowerUpDropsConfig.BridgeRepairKitDropConfigs)
        {
            // The first entry that covers the level type and has a positive cooldown for this
            // level wins.
            if (
                (levelTypes & level.Parameters.LevelType) == 0
                || config.ResolveRange(configuredLevel) is not { DropCooldownPercent: > 0 } range
            )
                continue;
            targets = config.TargetCategories;
            nextThreshold = cooldown = NormalizeCooldownPercent(range.DropCooldownPercent);
            return;
        }
    }

    void UpdateProgress()
    {
        float progress = Mathf.Clamp01(levelManager.GetLevelPercentPassed(1)) + Tolerance;
        // One jump can earn several kits: with a cooldown of 0.25, progress of 0.6 adds two and
        // leaves the next threshold at 0.75.
        while (IsActive && nextThreshold <= progress)
        {
            pendingDrops++;
            nextThreshold += cooldown;
            if (nextThreshold >= 1)
                return;
        }
    }

    void TryRelease(BallModel ball, Vector3 position)
    {
        // A kit that finds no suitable ball stays pending for a later one.
        if (pendingDrops == 0 || (CategoryOf(ball) & targets) == 0)
            return;
        pendingDrops--;
        spawnDrop(position, Math.Max(0, remoteConfigsManager.BridgeDefenceConfig.HealthRestorePercent));
    }
}
