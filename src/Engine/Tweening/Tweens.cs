namespace Tumbrix.Engine.Tweening;

/// <summary>Keeps the running tweens, moves them forward in each frame, and recycles those that have ended.</summary>
static class Tweens
{
    static readonly List<TweenRun> running = [];

    public static int Count => running.Count(run => !run.HasEnded);

    public static T Start<T>(float seconds, object? target = null, SceneObject? owner = null)
        where T : TweenRun, new()
    {
        var run = Spare<T>.Runs.TryPop(out var spare) ? spare : new T();
        run.Reset(seconds);
        run.Options.Target = target;
        run.Options.Owner = owner;
        running.Add(run);
        return run;
    }

    public static void Return<T>(T run)
        where T : TweenRun
    {
        run.Options = default;
        Spare<T>.Runs.Push(run);
    }

    public static void Step() => Advance(late: false);

    public static void LateStep()
    {
        Advance(late: true);
        // Runs are not recycled earlier, because a callback may still use a run that has ended.
        var kept = 0;
        for (var i = 0; i < running.Count; i++)
        {
            if (running[i].HasEnded)
                running[i].Recycle();
            else
                running[kept++] = running[i];
        }
        running.RemoveRange(kept, running.Count - kept);
    }

    public static void Kill(object targetOrTag, bool complete)
    {
        for (int i = 0, count = running.Count; i < count; i++)
        {
            if (Matches(running[i], targetOrTag))
                running[i].Kill(complete);
        }
    }

    public static bool IsAnyOn(object targetOrTag)
    {
        foreach (var run in running)
        {
            if (Matches(run, targetOrTag))
                return true;
        }
        return false;
    }

    public static void Reset()
    {
        foreach (var run in running)
            run.Drop();
        running.Clear();
    }

    static bool Matches(TweenRun run, object key) =>
        !run.HasEnded && !run.IsOrphan && (key == run.Options.Target || key == run.Options.Owner || key.Equals(run.Options.Tag));

    static void Advance(bool late)
    {
        for (int i = 0, count = running.Count; i < count && i < running.Count; i++)
        {
            var run = running[i];
            if (run.HasEnded || run.IsNested || run.Options.IsLate != late)
                continue;
            var seconds = run.Options.OnRealTime ? Time.RealDelta : Time.Delta;
            if (run.IsOrphan)
                run.Drop();
            else if (!run.IsPaused && seconds > 0)
                run.Advance(seconds);
        }
    }

    static class Spare<T>
    {
        public static readonly Stack<T> Runs = [];
    }
}
