/*
 * Builds the tweens for rows and blocks and keeps one slot each for moves, shakes and entrances,
 * so that different kinds can overlap. Anything replaced or stopped is completed, not dropped: its
 * targets jump to their end and its callback runs, and that callback may start another animation
 * here. Callers must expect such callbacks inside their own calls.
 */
using Tumbrix.Gameplay.Balls;

namespace Tumbrix.Gameplay.Modes.Blocks.Rows;

/// <summary>Plays the rows' moves, shakes and entrances, all at one speed. A new animation ends the previous one of its kind.</summary>
sealed class RowsAnimator(FallingBlocksMovementConfig config)
{
    const float ShortestFall = 0.01f;

    Tween move;
    Tween shake;
    Tween scale;

    public float Speed
    {
        get;
        // Running animations change pace at once, and Begin gives the same speed to new ones. A
        // negative speed counts as 0, which pauses them.
        set => field = move.TimeScale = shake.TimeScale = scale.TimeScale = Math.Max(0, value);
    } = 1;

    public bool IsAnyAnimationActive => move.IsActive || shake.IsActive || scale.IsActive;

    /// <summary>Returns each row's delay in seconds, the lowest row first. No delay is longer than half the duration.</summary>
    public float[] GetDelays(int rows, float duration, Curve? spacing)
    {
        var delays = new float[rows];
        for (var i = 0; i + 1 < rows; i++)
        {
            // With one row the loop doesn't run, so rows - 1 is never 0 here.
            var share = spacing is { Keys.Length: > 0 } ? spacing.At(i / (rows - 1f)) : MathF.Pow(config.FallDelayReductionFactor, i);
            delays[i + 1] = delays[i] + config.FallDelayBetweenRows * duration * share;
        }
        var last = delays.LastOrDefault();
        // For 3 rows, a duration of 1, a FallDelayBetweenRows of 1, a reduction factor of 0.5 and
        // no curve, the delays are 0, 1 and 1.5. The last exceeds 0.5, so all are scaled down to
        // 0, 0.33 and 0.5.
        return last > duration / 2 ? [.. delays.Select(delay => delay * duration / 2 / last)] : delays;
    }

    public void PlayFall(IReadOnlyList<BlockRow> rows, int steps, float duration, Curve? spacing, Action onComplete) =>
        Move(rows, -steps, duration, GetDelays(rows.Count, duration, spacing), onComplete);

    public void PlayRise(IReadOnlyList<BlockRow> rows, int steps, float duration) =>
        Move(rows, steps, duration, new float[rows.Count], onComplete: null);

    public void PlayShake(IEnumerable<ABallController> blocks, float duration, Action onComplete)
    {
        shake.Kill(complete: true);
        var sequence = Begin(duration, onComplete);
        // The vibrato grows with the duration, so long and short shakes tremble equally fast: 20
        // per second gives 10 for half a second.
        var vibrato = Mathf.RoundToInt(config.ShakeVibrato * duration);
        foreach (var block in blocks)
        {
            var strength = new Vector3(1, 1, 0) * config.ShakeStrength * Variation();
            var randomness = config.ShakeRandomness * Variation();
            sequence.Insert(
                0,
                block.Transform.ShakePosition(strength, duration, vibrato, randomness, config.ShakeFadeOut, config.ShakeRandomnessMode)
            );
        }
        shake = sequence;
    }

    public void PlayScale(BlockRow row, Action? onComplete)
    {
        scale.Kill(complete: true);
        var sequence = Begin(config.ScaleDuration, onComplete);
        foreach (var block in row.Blocks)
            sequence.Insert(0, block.Transform.ScaleTo(1, config.ScaleDuration).From(0).Ease(config.ScaleEase));
        scale = sequence;
    }

    /// <summary>Stops the animations in this order because the end of each may start the next.</summary>
    public void StopAnimations()
    {
        shake.Kill(complete: true);
        scale.Kill(complete: true);
        move.Kill(complete: true);
    }

    static float Variation() => Rng.Look.Range(0.8f, 1.2f);

    void Move(IReadOnlyList<BlockRow> rows, int steps, float duration, float[] delays, Action? onComplete)
    {
        // The old move must be completed before the targets are worked out, because they count
        // from each row's current step. A row cut short on its way from step 3 to 2 is put at 2,
        // and a fall of one step then takes it to 1.
        move.Kill(complete: true);
        if (rows.Count == 0)
            return;
        // All rows take equally long, and the last one to start lands just as the duration ends.
        // With a duration of 1 and a last delay of 0.5, each row moves for 0.5 seconds.
        var seconds = Math.Max(ShortestFall, duration - delays[^1]);
        var sequence = Begin(duration, onComplete);
        // Each row moves to a whole step, so that rounding errors don't add up.
        for (var i = 0; i < rows.Count; i++)
            sequence.Insert(
                delays[i],
                rows[i].Transform.MoveLocalYTo((rows[i].Step + steps) * BlockPlacer.StepHeight, seconds).Ease(config.FallEase)
            );
        move = sequence;
    }

    Sequence Begin(float duration, Action? onComplete)
    {
        // The interval gives the sequence its full length even when no block or row is added, so
        // the callback still comes after the duration and the cycle goes on.
        var sequence = Tween.Sequence().AppendInterval(duration).OnComplete(onComplete);
        sequence.TimeScale = Speed;
        return sequence;
    }
}
