using Tumbrix.Gameplay.Balls;
using Tumbrix.Gameplay.Balls.Looks;

namespace Tumbrix.Ui.LevelFlow.Hud;

/// <summary>Hides a piece of the HUD for as long as a ball is under it.</summary>
sealed class BallClearance : DrawingScope
{
    const float FadingPerSecond = 8;

    /// <summary>The piece returns more slowly than it fades, so that it doesn't flicker in a stream of balls.</summary>
    const float ReturnPerSecond = 2.5f;

    [Inject]
    readonly GameStateManager gameStateManager = null!;

    [Inject]
    readonly BallSpawnManager ballSpawnManager = null!;

    bool isLevelBar;
    float opacity = 1;

    public override float Opacity => opacity;

    public static void Give(Element piece) => piece.Object.Add<BallClearance>();

    /// <summary>
    /// Unlike other pieces, the level's bar is also hidden during a pause and the offer of a revive. It stays over a boss, whose health it
    /// shows.
    /// </summary>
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

    // A block that waits in its portal is only a shadow, and may be covered.
    bool GivesWayTo(ABallController ball) =>
        ball is not { View: BlockView, Model.IsImmortal: true } && !(isLevelBar && ball.Model.BallType.IsBoss());
}
