using System.Collections.Concurrent;

namespace Tumbrix.Engine.Timing;

/// <summary>Continues async methods on the main thread, whichever thread ended the task that they awaited.</summary>
static class Awaits
{
    // Without a limit, continuations that keep posting new ones would hang the frame.
    const int MostRounds = 32;

    static readonly List<Waiter> waiters = [];
    static MainThread mainThread = new();

    public static void Install() => SynchronizationContext.SetSynchronizationContext(mainThread);

    /// <summary>Returns a promise's options. Also installs the main thread's context, because a test may have set another.</summary>
    public static TaskCreationOptions NeverInline()
    {
        Install();
        return TaskCreationOptions.RunContinuationsAsynchronously;
    }

    public static Task Add(Wait wait, CancellationToken token)
    {
        if (token.IsCancellationRequested)
            return Task.FromCanceled(token);
        Install();
        var waiter = new Waiter(wait, token);
        waiters.Add(waiter);
        return waiter.Task;
    }

    public static void Run(bool atEndOfFrame)
    {
        int count = waiters.Count;
        for (int i = 0; i < count; i++)
            waiters[i].EndIfDue(atEndOfFrame);
        waiters.RemoveAll(static waiter => waiter.Task.IsCompleted);
        if (!atEndOfFrame)
            mainThread.RunPosted();
    }

    /// <summary>Replaces the queue, so that async methods from an earlier run of the game no longer continue on the main thread.</summary>
    public static void Reset()
    {
        waiters.Clear();
        mainThread = new();
        Install();
    }

    sealed class Waiter(Wait wait, CancellationToken token) : TaskCompletionSource
    {
        readonly Wait.Moment since = Wait.Moment.Present;

        public void EndIfDue(bool atEndOfFrame)
        {
            try
            {
                if (token.IsCancellationRequested)
                    SetCanceled(token);
                else if (wait.IsEndOfFrame ? atEndOfFrame : !atEndOfFrame && wait.IsOver(since))
                    SetResult();
            }
            catch (Exception exception)
            {
                TrySetException(exception);
            }
        }
    }

    sealed class MainThread : SynchronizationContext
    {
        readonly ConcurrentQueue<(SendOrPostCallback Callback, object? State)> posted = [];

        public override void Post(SendOrPostCallback callback, object? state) => posted.Enqueue((callback, state));

        public override SynchronizationContext CreateCopy() => this;

        public void RunPosted()
        {
            for (int round = 0; round < MostRounds && !posted.IsEmpty; round++)
            {
                for (int left = posted.Count; left > 0 && posted.TryDequeue(out var work); left--)
                    Guard.Run(static work => work.Callback(work.State), work);
            }
        }
    }
}
