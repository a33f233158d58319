/*
 * Feeds a level's balls onto the field from its queue of presets. Run is a coroutine that makes a
 * number of attempts per tick, then waits for the preset's delay. Each Attempt either tries to
 * open the next preset or sends at most one ball, and isBetweenPresets tells which. When a preset
 * runs out, Attempt moves the level to the next one, and TryOpen holds it back until the field has
 * thinned out.
 */
using Tumbrix.Gameplay.Levels;
using Tumbrix.Gameplay.Levels.Tuning;
using Tumbrix.Gameplay.Modes.Blocks.Rows;

namespace Tumbrix.Gameplay.Balls.Spawning;

/// <summary>Sends each preset's balls while there is room, and begins the next preset once few balls are left on the field.</summary>
sealed class PresetSpawner(LiveBalls live, BallEntrance entrance, ModeBallSpawner modes, PowerUpBallSpawner powerUps, LevelEnding ending)
{
    [Inject]
    readonly LevelManager levelManager = null!;

    [Inject]
    readonly BallSpawnManager ballSpawnManager = null!;

    [Inject]
    readonly BallCalculator ballCalculator = null!;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    [Inject]
    readonly BlockRowManager? blockRowManager;

    [Inject]
    readonly LevelAlerts levelAlerts = null!;

    bool isBetweenPresets;

    public IEnumerator<Wait> Run()
    {
        // The first preset starts open, so it does not pass through TryOpen, which handles the
        // alert word and the prize ball of the later ones.
        isBetweenPresets = false;
        yield return Wait.Frame;
        if (levelManager.Model is not { Parameters.LevelType: var type } || levelManager.LevelBallsCount <= 0)
        {
            ending.Abandon();
            yield break;
        }

        while (true)
        {
            for (var i = 0; i < levelManager.Traits.BallsPerTick; i++)
                Attempt(type);
            if (ballSpawnManager.IsAllBallsSpawned)
                break;
            // The delay is read anew each tick, because an attempt may have changed the preset. A
            // negative delay counts as 0, and without a preset the wait is one second.
            yield return Wait.Seconds(Math.Max(0, levelManager.CurrentLevelPreset?.Config.SpawnDelay ?? 1));
        }
        // The last destroyed ball normally ends the level. If the field is already empty, the level has to be ended here.
        ending.CompleteIfCleared();
    }

    void Attempt(LevelType type)
    {
        if (ballSpawnManager.IsAllBallsSpawned || levelManager.CurrentLevelPreset is not { } preset)
            return;
        if (isBetweenPresets)
        {
            TryOpen(preset.Config, type);
            return;
        }
        // An empty field always has room, whatever the preset says.
        if (preset.BallIds.Count > 0 && live.CountSmallest() < Math.Max(1, preset.Config.MaxBallInScreen))
            SpawnNext(preset, type);
        // The count is read again because SpawnNext may just have taken the last ball.
        if (preset.BallIds.Count > 0)
            return;
        isBetweenPresets = true;
        levelManager.ChangePreset();
        blockRowManager?.NextChunk();
    }

    /// <summary>
    /// Takes one id, one value and one position for each ball, so that the queues stay in step. The
    /// position is taken even for balls that do not use it. If the values run out, the level number
    /// stands in.
    /// </summary>
    void SpawnNext(LevelPresetModel preset, LevelType type)
    {
        var id = type == LevelType.FallingBlocks ? ballCalculator.DequeueFirstBallId() : ballCalculator.DequeueRandomBallId();
        if (!preset.BallValues.TryDequeue(out var value))
        {
            Log.Error("Can't get ball value!");
            value = levelManager.LevelNumber;
        }
        preset.BallPositions.TryDequeue(out var cell);

        if (type == LevelType.FallingBlocks)
            modes.SpawnBlock(id, value, cell);
        else if (type == LevelType.Snake)
            modes.SpawnSnakePart(value);
        else if (Constants.Gameplay.MapBallIdWithLevel.ContainsKey(id))
            entrance.SpawnDragon(id, value);
        else
            entrance.SpawnBall(BallType.Normal, id, id, value);
    }

    void TryOpen(LevelPreset preset, LevelType type)
    {
        // With a minimum of 2 the preset opens at two balls and waits at three; a negative minimum
        // counts as 0. The attempt that opens a preset sends none of its balls.
        if (live.CountSmallest() > Math.Max(0, preset.MinBallInScreenToStartSpawn))
            return;
        isBetweenPresets = false;
        if (!string.IsNullOrEmpty(preset.AlertWord))
            levelAlerts.ShowPresetWord(preset.AlertWord);
        var mayForce =
            type != LevelType.DestroyableFloor
            || !remoteConfigsManager.DestroyableFloorConfig.DisableForceSpawnPowerUpBallOnDestroyableFloorLevels;
        // Forcing wins over blocking when both are set. If forcing is disabled on this kind of
        // level, the preset falls back to the usual chance, unless it blocks that too.
        if (preset.ForceSpawnPowerUpBall && mayForce)
            powerUps.Force();
        else if (!preset.BlockToSpawnPowerUpBall)
            powerUps.Try();
    }
}
