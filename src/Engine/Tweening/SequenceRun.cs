/*
 * Turns one position in time into a seek on each part. TweenRun handles cycles and callbacks, then
 * calls Show, which subtracts each part's start and passes the rest on. Parts are marked as
 * nested, since only the sequence may advance them, and they are dropped along with it.
 */
namespace Tumbrix.Engine.Tweening;

/// <summary>Plays other tweens, each at its own place in time.</summary>
sealed class SequenceRun : TweenRun
{
    // Sorted by start. Parts with the same start keep the order in which they were added.
    readonly List<(double Start, Tween Tween)> parts = [];
    double shown;

    /// <summary>Where the last appended part starts. Joined parts start there too.</summary>
    public double LastAppended;

    public override void Reset(double duration)
    {
        base.Reset(duration);
        Options.Ease = Ease.Linear;
        shown = Before;
        LastAppended = 0;
    }

    public void Insert(double at, Tween tween)
    {
        if (tween.Run is not { } run || run == this || run.IsNested)
            return;
        run.IsNested = true;
        // A nested run is moved by Seek, which ignores Options.Delay, so the delay goes into the
        // start: at 2 with delay 0.5 gives 2.5.
        var start = Math.Max(at, 0) + run.Options.Delay;
        var index = parts.Count;
        while (index > 0 && parts[index - 1].Start > start)
            index--;
        parts.Insert(index, (start, tween));
        Duration = Math.Max(Duration, start + run.Total);
    }

    public void Postpone(double seconds)
    {
        for (var i = 0; i < parts.Count; i++)
            parts[i] = (parts[i].Start + seconds, parts[i].Tween);
        Duration += seconds;
        LastAppended += seconds;
    }

    public override void Drop()
    {
        base.Drop();
        foreach (var part in parts)
            part.Tween.Run?.Drop();
    }

    public override void Recycle()
    {
        parts.Clear();
        Tweens.Return(this);
    }

    /// <summary>
    /// Takes the parts quietly back before their starts, so that their callbacks can run again in
    /// the next cycle.
    /// </summary>
    protected override void StartOver(int laps) => Show(Before, loud: false, laps);

    protected override void Show(double time, bool loud, int laps)
    {
        var isEased = Options.Ease != Ease.Linear || Options.Curve != null;
        if (isEased && time is > 0 and < End && double.IsFinite(Duration))
            time = Math.Clamp(Eased(time), 0, 1) * Duration;
        // Going back, the parts are visited last to first, which undoes them in reverse order.
        var forward = time >= shown;
        shown = time;

        // A callback in a part may move or end this sequence. The count then changes and the loop
        // stops, so it can't overwrite the newer state.
        var seek = Seeks;
        for (var i = 0; i < parts.Count && seek == Seeks; i++)
        {
            var (start, tween) = parts[forward ? i : parts.Count - 1 - i];
            tween.Run?.Seek(time - start, loud && forward, laps);
        }
    }
}
