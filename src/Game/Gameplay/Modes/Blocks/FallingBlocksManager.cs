/*
 * Connects the falling-blocks mode to the steps of a level that FormationManager defines. Prepare
 * sets up the movement and rewards, OnPlayBegun places the rows at the portal's height and opens
 * it, and Enlist readies each block. The move controller's events close the portal once all rows
 * are out, or report the loss when a row lands. Finish and Disband then close the portal and
 * release the movement and the alarm.
 */
using Tumbrix.Gameplay.Balls;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Gameplay.Modes.Blocks.Looks;
using Tumbrix.Gameplay.Modes.Blocks.Rows;
using Tumbrix.Gameplay.Modes.Formations;

namespace Tumbrix.Gameplay.Modes.Blocks;

/// <summary>Runs a level of falling blocks: all blocks must be shot before a row reaches the ground.</summary>
public sealed class FallingBlocksManager() : FormationManager(LevelType.FallingBlocks)
{
    [Inject]
    readonly FallingBlocksMoveController fallingBlocksMoveController = null!;

    [Inject]
    readonly FallingBlocksCameraController fallingBlocksCameraController = null!;

    [Inject]
    readonly BlockRowManager blockRowManager = null!;

    [Inject]
    readonly FallingBlocksFactory fallingBlocksFactory = null!;

    [Inject]
    readonly DiContainer diContainer = null!;

    BlocksPortal portal = null!;
    BlocksAlarm? alarm;

    /// <summary>
    /// Looks only at the lower edge of the first row's first block: at height 50.4 with radius 0.5
    /// it is at 49.9, which is within a limit of 50. Without a row or a block there is no danger.
    /// </summary>
    protected override bool IsDangerNear =>
        blockRowManager.GetFirstRow()?.Blocks is [var block, ..]
        && block.Transform.Position.Y - block.View.GetScaledRadius() <= RemoteConfigsManager.FallingBlocksMovementConfig.ShowDangerAtHeight;

    protected override bool IsOffScreen => fallingBlocksMoveController.AllPartsOffscreen();

    FallingBlocksConfig Config => RemoteConfigsManager.FallingBlocksConfig;

    public override void Init()
    {
        base.Init();
        // The portal must exist before OnAllRowsAppeared is subscribed below, because portal.Close
        // binds to the object that the field holds at that moment.
        portal = diContainer.Make<BlocksPortal>();
        SignalHub.Get<DestroyBallSignal>().AddListener(OnDestroyBall);
        SignalHub.Get<GameStateChangedSignal>().AddListener(RemovePortalBetweenLevels);
        fallingBlocksMoveController.OnHitGround += () => Arrive(LevelEndReason.FallingBlocksFelt, force: 1);
        fallingBlocksMoveController.OnAllRowsAppeared += portal.Close;
    }

    protected override void Prepare(LevelModel level)
    {
        CountTutorial(ref PlayerDataManager.Get<FallingBlocksData>().ShowedTutorials, Config.TutorialsCount);
        PlayerDataManager.Save<FallingBlocksData>();
        // Winning is the assumed end. A row that reaches the ground reports FallingBlocksFelt
        // through Arrive instead.
        level.LevelEndReason = LevelEndReason.FallingBlocksDestroyed;
        PlanRewards(Config);
        fallingBlocksMoveController.Init();
    }

    protected override void OnPlayBegun()
    {
        blockRowManager.InitBlockPlacerPosition(fallingBlocksCameraController.GetFallingCameraPositionY());
        portal.Open();
        alarm = BlocksAlarm.Over(blockRowManager);
    }

    protected override void Enlist(ABallController ball) => fallingBlocksFactory.SetupBlock(ball);

    protected override void Finish(LevelModel level, bool isWon)
    {
        if (isWon)
            LevelAlerts.OpenModeChest(LevelManager.LevelParametersConfig.ChestType);
        // Runs after a win and a loss alike. The portal may have been closed already by
        // OnAllRowsAppeared, so Close has to tolerate a second call.
        portal.Close();
        AnalyticsManager.TrackBlocksLevelFinish(isWon, LevelManager.LevelTotalSmallBallsCount, level.BlastedBallCount);
    }

    protected override void Withdraw(ABallController ball)
    {
        base.Withdraw(ball);
        blockRowManager.RemoveBallController(ball);
    }

    protected override void Disband()
    {
        fallingBlocksMoveController.Dispose();
        // The alarm exists only after OnPlayBegun, so it may be null here. Clearing the field
        // keeps a repeated call from destroying it again.
        alarm?.Object.Destroy();
        alarm = null;
    }

    void OnDestroyBall(DamageSource source, ABallController ball)
    {
        // Balls have a pop sound for each size. Blocks have none of these sizes, so their sound is played here.
        if (blockRowManager.RemoveBallController(ball))
            AudioManager.PlaySound("BallPop1");
    }

    void RemovePortalBetweenLevels(GameState previous, GameState next)
    {
        if (next is GameState.Waiting or GameState.StartPlay or GameState.Reload)
            portal.Remove();
    }
}
