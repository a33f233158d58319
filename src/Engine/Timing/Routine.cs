namespace Tumbrix.Engine.Timing;

/// <summary>An iterator that is stepped frame by frame, started by a component or by <see cref="App"/>.</summary>
public sealed class Routine
{
    readonly List<Routine>? siblings;
    IEnumerator<Wait>? steps;
    Wait wait;
    Wait.Moment since;

    internal Routine(IEnumerator<Wait>? steps, List<Routine>? siblings)
    {
        this.steps = steps;
        this.siblings = siblings;
        siblings?.Add(this);
    }

    public bool IsRunning => steps is not null;

    internal static Routine Ended { get; } = new(null, null);

    /// <summary>
    /// Ends the routine without running its <c>finally</c> blocks. A routine that stops itself still runs to its next <c>yield</c>.
    /// </summary>
    public void Stop()
    {
        if (IsRunning)
            siblings?.Remove(this);
        steps = null;
    }

    internal void StepIfDue(bool atEndOfFrame)
    {
        if (steps is { } running && wait.IsEndOfFrame == atEndOfFrame)
            Step(running, isDue: atEndOfFrame);
    }

    internal void Step(IEnumerator<Wait> running, bool isDue)
    {
        try
        {
            if (!isDue && !wait.IsOver(since))
                return;
            if (running.MoveNext())
            {
                wait = running.Current;
                since = Wait.Moment.Present;
            }
            else
                Stop();
        }
        catch (Exception exception)
        {
            Stop();
            Log.Exception(exception, "A routine");
        }
    }
}
