namespace Tumbrix.Engine.Timing;

/// <summary>Steps all running routines, always in the same order.</summary>
static class Routines
{
    static readonly List<Routine> all = [];

    /// <param name="siblings">The owner's list, which holds the routine while it runs; null for a routine without an owner.</param>
    public static Routine Start(IEnumerator<Wait> steps, List<Routine>? siblings = null)
    {
        var routine = new Routine(steps, siblings);
        routine.Step(steps, isDue: true);
        if (routine.IsRunning)
            all.Add(routine);
        return routine;
    }

    public static void StopAll(List<Routine>? routines)
    {
        while (routines is [.., var last])
            last.Stop();
    }

    public static void Run(bool atEndOfFrame)
    {
        int count = all.Count;
        for (int i = 0; i < count; i++)
            all[i].StepIfDue(atEndOfFrame);
        all.RemoveAll(static routine => !routine.IsRunning);
    }

    public static void Reset()
    {
        foreach (var routine in all)
            routine.Stop();
        all.Clear();
    }
}
