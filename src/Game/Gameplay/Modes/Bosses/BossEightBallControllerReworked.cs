/*
 * Moves the bat with three endless tweens, which start from the place and tilt where the entrance
 * leaves it.
 */
using Tumbrix.Gameplay.Balls;

namespace Tumbrix.Gameplay.Modes.Bosses;

/// <summary>The bat: it stays high and swoops from side to side.</summary>
sealed class BossEightBallControllerReworked : ABossBallControllerReworked
{
    const float Reach = 2.5f;
    const float Rise = 2;
    const float Tilt = 10;
    const float EntranceSeconds = 1.5f;
    const float CrossingSeconds = 2;

    public override BallType BossBallType => BallType.BossEight;

    protected override Tween PlayEntrance() =>
        Tween
            .Sequence()
            .Append(Transform.MoveTo(new(Reach, HoverHeight, 0), EntranceSeconds).Ease(Ease.OutBack))
            .Join(Transform.RotateLocalTo(-Tilt, EntranceSeconds));

    protected override void StartMoving()
    {
        Repeat(Transform.MoveXTo(-Reach, CrossingSeconds).Ease(Ease.InOutSine), LoopType.YoYo);
        // Rising takes half a crossing and sinking the other half, so the bat is highest in the
        // middle and back at HoverHeight on each side.
        Repeat(Transform.MoveYTo(HoverHeight + Rise, CrossingSeconds / 2).Ease(Ease.InOutSine), LoopType.YoYo);
        Repeat(Transform.RotateLocalTo(Tilt, CrossingSeconds).Ease(Ease.Linear), LoopType.YoYo);
    }
}
