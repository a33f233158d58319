namespace Tumbrix.Engine.Tweening;

/// <summary>
/// A tween made of tweens, begun with <see cref="Tween.Sequence"/>. Give a part its delay and loops before adding it. The part then follows
/// the sequence's clock and ends with the sequence. Callbacks run only while the sequence plays forwards across them.
/// </summary>
public readonly struct Sequence : ITween
{
    readonly Tween tween;

    internal Sequence(Tween tween) => this.tween = tween;

    /// <inheritdoc cref="Tween.TimeScale"/>
    public float TimeScale
    {
        get => tween.TimeScale;
        set => tween.TimeScale = value;
    }

    Tween ITween.AsTween => tween;
    SequenceRun? Run => tween.Run as SequenceRun;

    public static implicit operator Tween(Sequence sequence) => sequence.tween;

    /// <summary>Adds a part after everything so far.</summary>
    public Sequence Append(Tween part) => AppendInterval(0).Join(part);

    /// <summary>Adds a part that starts together with the last appended part or interval.</summary>
    public Sequence Join(Tween part) => Place(Run?.LastAppended ?? 0, part);

    public Sequence Insert(float at, Tween part) => Place(at, part);

    public Sequence AppendCallback(Action action) => Append(Tween.After(0, action));

    public Sequence InsertCallback(float at, Action action) => Place(at, Tween.After(0, action));

    public Sequence AppendInterval(float seconds)
    {
        if (Run is { } run)
        {
            run.LastAppended = run.Duration;
            run.Duration = run.Duration + Math.Max(seconds, 0);
        }
        return this;
    }

    public Sequence PrependInterval(float seconds)
    {
        Run?.Postpone(Math.Max(seconds, 0));
        return this;
    }

    Sequence Place(double at, Tween part)
    {
        if (Run is { } run)
            run.Insert(at, part);
        else
            part.Run?.Drop();
        return this;
    }
}
