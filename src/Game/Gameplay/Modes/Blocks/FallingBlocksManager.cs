using Tumbrix.Gameplay.Balls;
using Tumbrix.Gameplay.Drops.Rules;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Gameplay.Modes.Blocks.Looks;
using Tumbrix.Gameplay.Modes.Blocks.Rows;
using Tumbrix.Gameplay.Modes.Formations;

namespace Tumbrix.Gameplay.Modes.Blocks;

/// <summary>Runs a level of falling blocks: all must be shot before a row is on the ground.</summary>
public sealed class FallingBlocksManager() : FormationManager(LevelType.FallingBlocks)
{
    [Inject]
    readonly FallingBlocksMoveController moveController = null!;

    [Inject]
    readonly FallingBlocksCameraController fallingBlocksCamera = null!;

    [Inject]
    readonly BlockRowManager blockRowManager = null!;

    [Inject]
    readonly LevelDropTypeCollection levelDropTypeCollection = null!;

    [Inject]
    readonly DiContainer diContainer = null!;

    BlocksPortal portal = null!;
    FallingBlocksFactory? factory;
    BlocksAlarm? alarm;

    protected override bool IsDangerNear =>
        blockRowManager.GetFirstRow()?.Blocks is [var block, ..]
        && block.Transform.Position.Y - block.View.GetScaledRadius() <= remoteConfigsManager.FallingBlocksMovementConfig.ShowDangerAtHeight;

    protected override bool IsOffScreen => moveController.AllPartsOffscreen();

    FallingBlocksConfig Config => remoteConfigsManager.FallingBlocksConfig;

    public override void Init()
    {
        base.Init();
        portal = diContainer.Make<BlocksPortal>();
        signalHub.Get<DestroyBallSignal>().AddListener(OnDestroyBall);
        signalHub.Get<GameStateChangedSignal>().AddListener(RemovePortalBetweenLevels);
        moveController.OnHitGround += () => Arrive(LevelEndReason.FallingBlocksFelt, force: 1);
        moveController.OnAllRowsAppeared += portal.Close;
    }

    protected override void Prepare(LevelModel level)
    {
        CountTutorial(ref playerDataManager.Get<FallingBlocksData>().ShowedTutorials, Config.TutorialsCount);
        playerDataManager.Save<FallingBlocksData>();
        level.LevelEndReason = LevelEndReason.FallingBlocksDestroyed;
        PlanRewards(Config);
        factory = new(Drops, levelDropTypeCollection);
        moveController.Init();
    }

    protected override void OnPlayBegun()
    {
        blockRowManager.InitBlockPlacerPosition(fallingBlocksCamera.GetFallingCameraPositionY());
        portal.Open();
        alarm = BlocksAlarm.Over(blockRowManager);
    }

    protected override void Enlist(ABallController ball) => factory?.SetupBlock(ball);

    protected override void Finish(LevelModel level, bool isWon)
    {
        if (isWon)
            alerts.OpenModeChest(levelManager.LevelParametersConfig.ChestType);
        portal.Close();
        analyticsManager.TrackBlocksLevelFinish(isWon, levelManager.LevelTotalSmallBallsCount, level.BlastedBallCount);
    }

    protected override void Withdraw(ABallController ball)
    {
        base.Withdraw(ball);
        blockRowManager.RemoveBallController(ball);
    }

    protected override void Disband()
    {
        moveController.Dispose();
        factory = null;
        alarm?.Object.Destroy();
        alarm = null;
    }

    void OnDestroyBall(DamageSource source, ABallController ball)
    {
        // The balls' own sounds go by sizes that no block has.
        if (blockRowManager.RemoveBallController(ball))
            audioManager.PlaySound("BallPop1");
    }

    void RemovePortalBetweenLevels(GameState previous, GameState next)
    {
        if (next is GameState.Waiting or GameState.StartPlay or GameState.Reload)
            portal.Remove();
    }
}
