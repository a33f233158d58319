using Tumbrix.Gameplay.Balls;
using Tumbrix.Gameplay.Balls.Looks;

namespace Tumbrix.Ui.LevelFlow.Hud;

/// <summary>Fades a piece of the HUD for as long as a ball is under it.</summary>
sealed class BallClearance : DrawingScope
{
    const float Faint = 0.2f;
    const float FadingPerSecond = 8;

    /// <summary>Slower, so that a stream of balls doesn't make it flicker.</summary>
    const float ReturnPerSecond = 2.5f;

    [Inject]
    readonly GameStateManager gameStateManager = null!;

    [Inject]
    readonly BallSpawnManager ballSpawnManager = null!;

    float opacity = 1;

    public override float Opacity => opacity;

    public static void Give(Element piece) => piece.Object.Add<BallClearance>();

    protected override void OnDisable() => opacity = 1;

    protected override void OnLateUpdate()
    {
        bool givesWay = gameStateManager.ActiveState == GameState.Playing && CoversBall();
        opacity = Math.Clamp(opacity + (givesWay ? -FadingPerSecond : ReturnPerSecond) * Time.RealDelta, Faint, 1);
    }

    bool CoversBall()
    {
        Span<Vector3> corners = stackalloc Vector3[4];
        Object.Box.Corners(corners);
        var covered = Rect.Between(corners[0].XY, corners[2].XY);
        var balls = ballSpawnManager.Balls;
        for (int i = 0; i < balls.Count; i++)
        {
            // A block that waits in its portal is only a shadow.
            if (balls[i] is not { View: BlockView, Model.IsImmortal: true } && balls[i].View.Collider.Bounds.Overlaps(covered))
                return true;
        }
        return false;
    }
}
