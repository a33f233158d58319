/*
 * Moves the saw along a fixed loop of legs, with a second sequence that turns it to face away from
 * the surface it runs on. PlayEntrance must come first, because it measures the top and bottom
 * from which StartMoving builds the legs. IsHighEnoughAfterDelay reads the same legs to foresee
 * the height.
 */
using Tumbrix.Gameplay.Balls;

namespace Tumbrix.Gameplay.Modes.Bosses;

/// <summary>The saw boss. It runs along the ceiling, down a wall and back up, and then does the same on the other side.</summary>
sealed class BossRollBallControllerReworked : ABossBallControllerReworked
{
    const float EntranceSeconds = 2;

    /// <summary>The time from the middle of the ceiling to a corner on the ground.</summary>
    const float DescentSeconds = 2.5f;
    const float ShortestRest = 0.5f;
    const float LongestRest = 2.5f;
    const float UpsideDown = 180;

    readonly List<(Vector2 To, float Seconds)> legs = [];
    float bottom;
    float top;
    Tween moveLoopSequence;

    public override BallType BossBallType => BallType.BossRoll;

    public override bool IsHighEnoughAfterDelay(float delay)
    {
        if (!moveLoopSequence.IsActive)
            return true;
        // The loop starts at the top, and each leg starts where the one before ended. With legs of
        // 0.75 and 1.75 seconds, a time of 1.5 falls 0.75 into the second leg, 43% of the way
        // down, which is still high enough.
        var time = (moveLoopSequence.Elapsed + delay) % legs.Sum(leg => leg.Seconds);
        var from = top;
        foreach (var (to, seconds) in legs)
        {
            if (time < seconds)
                return Mathf.Lerp(from, to.Y, time / seconds) >= (bottom + top) / 2;
            time -= seconds;
            from = to.Y;
        }
        return true;
    }

    protected override Tween PlayEntrance()
    {
        bottom = View.GetScaledRadius();
        top = ScreenTop - bottom;
        Transform.LocalAngle = UpsideDown;
        return Transform.MoveTo(new(0, top, 0), EntranceSeconds).Ease(Ease.OutBack);
    }

    protected override void StartMoving()
    {
        // Shares out the descent by distance. With a half width of 3 and a height of 7, the
        // ceiling takes 2.5 * 6 / 20 = 0.75 seconds and the wall 1.75.
        var half = DescentSeconds * 2 * Field.HalfWidth / (2 * (top - bottom) + 2 * Field.HalfWidth);
        var climb = DescentSeconds - half;
        var moves = Tween.Sequence();
        var turns = Tween.Sequence();
        legs.Clear();
        foreach (var side in (int[])[1, -1])
        {
            var wall = side * (Field.HalfWidth - bottom);
            var rest = Rng.Range(ShortestRest, LongestRest);
            legs.AddRange(
                (new(wall, top), half),
                (new(wall, bottom), climb),
                (new(wall, bottom), rest),
                (new(wall, top), climb),
                (new(0, top), half)
            );
            // Two turns last as long as half plus climb, so both sequences have the same length
            // and stay in step from loop to loop.
            turns.Append(Turn(-90 * side)).Append(Turn(0)).AppendInterval(rest).Append(Turn(-90 * side)).Append(Turn(UpsideDown));
        }
        foreach (var (to, seconds) in legs)
            moves.Append(Transform.MoveTo(to.XYZ, seconds).Ease(Ease.Linear));
        moveLoopSequence = Repeat(moves);
        Repeat(turns);
    }

    Tween Turn(float angle) => Transform.RotateLocalTo(angle, DescentSeconds / 2).Ease(Ease.Linear);
}
