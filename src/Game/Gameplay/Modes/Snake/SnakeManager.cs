/*
 * Picks a path in Prepare, lays the arrow track when play begins, and turns each enlisted ball
 * into a snake part once the head has registered itself through SetSnakeHead. Movement happens in
 * the head's SnakeMoveController, which reports an escape through OnHeadHitGround. Finish reports
 * the progress and opens the chest, and Disband drops the head, its part and the track.
 */
using Tumbrix.Gameplay.Balls;
using Tumbrix.Gameplay.Cannon.Cameras;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Gameplay.Modes.Formations;
using Tumbrix.Gameplay.Modes.Snake.Looks;
using Path = Tumbrix.Engine.Animation.Path;

namespace Tumbrix.Gameplay.Modes.Snake;

/// <summary>Runs a snake level: the player has to destroy the body before the head reaches the ground.</summary>
public sealed class SnakeManager() : FormationManager(LevelType.Snake)
{
    static readonly Vector2 Goal = new(0, 0.75f);

    [Inject]
    readonly SnakePaths snakePaths = null!;

    [Inject]
    readonly SnakePartsFactory snakePartsFactory = null!;

    [Inject]
    readonly Camera camera = null!;

    [Inject]
    readonly CameraPositionController cameraPositionController = null!;

    List<Path> splines = [];
    /// <summary>
    /// The head's part, kept here because Finish needs its position even after the chain has
    /// removed it.
    /// </summary>
    SnakePart? firstSnakePart;
    SnakeTrack? track;
    (float Start, float End) visibleStretch;

    /// <summary>The path of this level's snake.</summary>
    internal Path Spline { get; private set; } = new([new(0, 15), new(0, -9)]);
    internal SnakeBallController? Head { get; private set; }

    protected override bool IsDangerNear => firstSnakePart is { IsUnderWay: true } head && head.Position >= Config.ShowDangerAtProgress;
    /// <summary>
    /// Without a head the comparison is null != false, so the snake counts as off the screen.
    /// </summary>
    protected override bool IsOffScreen => Head?.Chain.AllPartsOffscreen() != false;

    SnakeConfig Config => RemoteConfigsManager.SnakeConfig;

    public override void Init()
    {
        base.Init();
        splines = snakePaths.Build();
    }

    internal void SetSnakeHead(SnakeBallController head)
    {
        Head = head;
        // Unsubscribing first keeps a head that registers again from reporting its escape twice.
        head.Chain.OnHeadHitGround -= OnHeadHitGround;
        head.Chain.OnHeadHitGround += OnHeadHitGround;
        track?.Snake = head.Chain;
        AudioManager.PlaySound("SnakeHiss");
    }

    protected override void Prepare(LevelModel level)
    {
        CountTutorial(ref PlayerDataManager.Get<SnakeData>().ShowedTutorials, Config.TutorialsCount);
        PlayerDataManager.Save<SnakeData>();
        level.LevelEndReason = LevelEndReason.SnakeKilled;
        if (splines.Count > 0)
            Spline = splines[Rng.Range(0, splines.Count)];
        else
            Log.Error("There is no path for the snake: it comes straight down.");
        // Needs the chosen Spline. Both ends are distances along it: where it comes into view, and
        // where it passes nearest to the goal.
        visibleStretch = (Spline.Nearest(FirstVisiblePoint()), Spline.Nearest(Goal));
        PlanRewards(Config);
    }

    protected override void OnPlayBegun() => track = SnakeTrack.Lay(Spline, visibleStretch.End, Config.ShowDangerAtProgress);

    protected override void Enlist(ABallController ball)
    {
        if (Head is null)
            return;
        var part = snakePartsFactory.SetupSnakePart(Spline, ball);
        Head.AddSnakePart(part);
        if (ball == Head)
            firstSnakePart = part;
    }

    protected override void Finish(LevelModel level, bool isWon)
    {
        if (!isWon)
            AnalyticsManager.TrackSnakeLevelFinish(1);
        else if (firstSnakePart is { } head)
            AnalyticsManager.TrackSnakeLevelFinish(Mathf.InverseLerp(visibleStretch.Start, visibleStretch.End, head.Position));
        if (isWon)
            LevelAlerts.OpenModeChest(
                LevelManager.LevelParametersConfig.ChestType,
                firstSnakePart is null ? null : Spline.At(firstSnakePart.Position).XYZ
            );
    }

    protected override void Withdraw(ABallController ball)
    {
        Head?.Chain.RemoveSnakePart(ball);
        base.Withdraw(ball);
    }

    protected override void Disband()
    {
        Head?.Dispose();
        Head = null;
        firstSnakePart = null;
        track?.Leave();
        track = null;
    }

    /// <summary>Returns the first point of the path that is in view during a level, even while the camera is still elsewhere.</summary>
    Vector2 FirstVisiblePoint()
    {
        // If the camera is at height 10 and will play at 6, lift is -4. The points are tested 4
        // higher, as the camera will later see them, and the result is moved back down.
        var lift = new Vector2(0, cameraPositionController.GameplayPositionY - camera.Transform.Position.Y);
        return SplineVisibilityCalculator.CalculateVisibility(camera, [.. Spline.Points.Select(point => (point - lift).XYZ)]).Start.XY
            + lift;
    }

    /// <summary>
    /// Runs when the head sinks to the ground, and also when it leaves the view after having been
    /// seen.
    /// </summary>
    void OnHeadHitGround()
    {
        Head!.Model.IsImmortal = true;
        AudioManager.PlaySound("SnakeBurrow");
        track?.Quake();
        Arrive(LevelEndReason.SnakeEscaped, Head.View.GetScaledRadius());
    }
}
