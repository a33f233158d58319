using Tumbrix.Gameplay.Balls;
using Tumbrix.Gameplay.Balls.Looks;

namespace Tumbrix.Ui.LevelFlow.Hud;

/// <summary>Hides a piece of the HUD for as long as a ball is under it.</summary>
sealed class BallClearance : DrawingScope
{
    const float FadingPerSecond = 8;

    /// <summary>Slower, so that a stream of balls doesn't make it flicker.</summary>
    const float ReturnPerSecond = 2.5f;

    [Inject]
    readonly GameStateManager gameStateManager = null!;

    [Inject]
    readonly BallSpawnManager ballSpawnManager = null!;

    bool isLevelBar;
    float opacity = 1;

    public override float Opacity => opacity;

    public static void Give(Element piece) => piece.Object.Add<BallClearance>();

    /// <summary>The bar also makes way for the ribbon of a pause or a revive's offer, but not for a boss, whose health it shows.</summary>
    public static void GiveToLevelBar(Element piece) => piece.Object.Add<BallClearance>(it => it.isLevelBar = true);

    protected override void OnDisable() => opacity = 1;

    protected override void OnLateUpdate()
    {
        bool givesWay = gameStateManager.ActiveState switch
        {
            GameState.Playing => CoversBall(),
            GameState.Paused or GameState.SecondChance => isLevelBar,
            _ => false,
        };
        opacity = Math.Clamp(opacity + (givesWay ? -FadingPerSecond : ReturnPerSecond) * Time.RealDelta, 0, 1);
    }

    bool CoversBall()
    {
        Span<Vector3> corners = stackalloc Vector3[4];
        Object.Box.Corners(corners);
        var covered = Rect.Between(corners[0].XY, corners[2].XY);
        var balls = ballSpawnManager.Balls;
        for (int i = 0; i < balls.Count; i++)
        {
            if (GivesWayTo(balls[i]) && balls[i].View.Outline.Overlaps(covered))
                return true;
        }
        return false;
    }

    // A block that waits in its portal is only a shadow.
    bool GivesWayTo(ABallController ball) =>
        ball is not { View: BlockView, Model.IsImmortal: true } && !(isLevelBar && ball.Model.BallType.IsBoss());
}
