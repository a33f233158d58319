namespace Tumbrix.Engine.Tweening;

/// <summary>The pooled state behind a <see cref="Tween"/>: a position in time, its cycles and its callbacks.</summary>
abstract class TweenRun
{
    /// <summary>A position before the start, where even callbacks at 0 have not run yet.</summary>
    public const double Before = -1;
    public const double End = double.MaxValue;

    // Sixty steps of 1/60 must complete a tween of one second, even if rounding makes their sum a little smaller.
    const double Slack = 1e-5;

    public TweenOptions Options;
    public double Duration;
    public bool IsPaused;
    public bool IsBackwards;

    /// <summary>Whether this run is part of a sequence, which advances it. Other runs advance once a frame.</summary>
    public bool IsNested;

    double waited;
    double position = Before;
    int cycle;
    int seeks;
    bool hasBegun;
    bool hasFinished;

    /// <summary>Changes when the run ends, which makes every handle to it invalid.</summary>
    public int Version { get; private set; }
    public bool HasEnded { get; private set; }
    public double Total => Duration == 0 ? 0 : Duration * Options.Cycles;
    public double Elapsed => Math.Clamp(position, 0, Total);
    public bool IsComplete => position >= Total;
    public bool IsOrphan => Options.Owner is { } owner && !owner.IsAlive();

    /// <summary>Counts seeks, so that a running <see cref="Show"/> notices when a callback has moved or ended the tween.</summary>
    protected int Seeks => seeks;

    public virtual void Reset(double duration)
    {
        Options = new TweenOptions();
        Duration = duration > 0 ? duration : 0;
        waited = 0;
        position = Before;
        cycle = 0;
        IsPaused = IsBackwards = IsNested = HasEnded = hasBegun = hasFinished = false;
    }

    /// <summary>Drops the run's references to other objects, and returns the run to its pool.</summary>
    public abstract void Recycle();

    public void Advance(double seconds)
    {
        seconds *= Options.TimeScale;
        if (IsBackwards)
        {
            if (Elapsed - seconds > Slack)
                Seek(Elapsed - seconds, loud: false);
            else
                Rewind();
            return;
        }
        if (position < 0)
        {
            waited += seconds;
            seconds = waited - Options.Delay;
            if (seconds < -Slack)
                return;
        }
        if (Seek(Elapsed + Math.Max(seconds, 0), loud: true) && IsComplete)
            Finish();
    }

    public void Play(bool backwards)
    {
        IsBackwards = backwards;
        IsPaused = !backwards && hasFinished;
    }

    public void Complete()
    {
        if (double.IsFinite(Total) && !hasFinished && Seek(End, loud: false))
            Finish();
    }

    public void Rewind()
    {
        var hadMoved = position >= 0;
        waited = 0;
        IsPaused = true;
        if (Seek(Before, loud: false) && hadMoved)
            Guard.Run(Options.OnRewind);
    }

    public void Kill(bool complete)
    {
        if (IsOrphan)
            Drop();
        else if (complete)
        {
            Options.IsKept = false;
            Complete();
        }
        if (HasEnded)
            return;
        Drop();
        Guard.Run(Options.OnKill);
    }

    /// <summary>Ends the run without any callback.</summary>
    public virtual void Drop()
    {
        HasEnded = true;
        Version++;
        seeks++;
    }

    /// <summary>Shows the state at a position. Only a loud seek runs the callbacks on the way.</summary>
    /// <param name="laps">How many cycles the incremental sequences around this run have completed.</param>
    /// <returns>False when the run has ended, or when a callback has moved it meanwhile.</returns>
    public bool Seek(double to, bool loud, int laps = 0)
    {
        if (IsOrphan)
            Drop();
        if (HasEnded)
            return false;
        to =
            to < -Slack ? Before
            : to + Slack >= Total ? Total
            : Math.Max(to, 0);
        if (to == position)
            return true;

        var seek = ++seeks;
        hasFinished = false;
        if (!hasBegun)
            Begin(loud);
        var lastCycle = Duration > 0 ? (int)Math.Clamp((to + Slack) / Duration, 0, Options.Cycles - 1) : 0;
        while (cycle != lastCycle && seek == seeks)
            ChangeCycle(cycle < lastCycle, loud, laps);
        if (seek != seeks)
            return false;

        position = to;
        ShowInCycle(cycle == 0 ? to : Math.Max(to - cycle * Duration, 0), loud, laps);
        if (seek == seeks && loud && IsNested && IsComplete)
            Guard.Run(Options.OnComplete);
        return seek == seeks;
    }

    protected virtual void Capture() { }

    /// <summary>Shows the state at a time of the cycle, from <see cref="Before"/> to <see cref="End"/>.</summary>
    protected abstract void Show(double time, bool loud, int laps);

    /// <summary>Prepares the next cycle. Not called when the loop goes back and forth.</summary>
    protected virtual void StartOver(int laps) { }

    protected float Eased(double time)
    {
        var share =
            time < 0 ? 0
            : time >= Duration ? 1
            : (float)(time / Duration);
        return Options.Curve?.At(share * Options.Curve.End) ?? Options.Ease.At(share, Options.EaseStrength);
    }

    void Begin(bool loud)
    {
        hasBegun = true;
        if (loud)
            Guard.Run(Options.OnStart);
        if (!HasEnded)
            Capture();
    }

    void ChangeCycle(bool forward, bool loud, int laps)
    {
        var seek = seeks;
        position = (forward ? cycle + 1 : cycle) * Duration;
        ShowInCycle(forward ? End : Before, loud, laps);
        if (seek != seeks)
            return;
        cycle += forward ? 1 : -1;
        if (forward && Options.LoopType != LoopType.YoYo)
            StartOver(laps);
        if (!forward)
            ShowInCycle(End, loud: false, laps);
        else if (loud)
            Guard.Run(Options.OnLoop);
    }

    void ShowInCycle(double time, bool loud, int laps)
    {
        if (time + Slack >= Duration)
            time = End;
        if (Options.LoopType == LoopType.YoYo && cycle % 2 == 1)
            Show(time == End ? Before : Duration - time, loud: false, laps);
        else
            Show(time, loud, Options.LoopType == LoopType.Incremental ? laps + cycle : laps);
    }

    void Finish()
    {
        var isKept = Options.IsKept;
        hasFinished = true;
        if (isKept)
            IsPaused = true;
        else
            Drop();
        Guard.Run(Options.OnComplete);
        if (!isKept)
            Guard.Run(Options.OnKill);
    }
}
