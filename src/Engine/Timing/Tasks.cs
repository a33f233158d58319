namespace Tumbrix.Engine.Timing;

public static class Tasks
{
    /// <summary>
    /// The result of a task that has ended. If the task is still running, this throws instead of blocking the main thread.
    /// </summary>
    public static T Outcome<T>(this Task<T> task) =>
        task.IsCompleted ? task.GetAwaiter().GetResult() : throw new InvalidOperationException("The task has not ended.");

    /// <summary>For a task that nobody awaits. A failure is logged, a cancellation is not.</summary>
    public static void Forget(this Task task) => _ = task.Settled("A task");

    /// <summary>Waits for the task and never fails. A failure of the task is logged, a cancellation is not.</summary>
    /// <param name="culprit">What may fail, as the subject of a sentence.</param>
    public static async Task Settled(this Task task, string culprit)
    {
        try
        {
            await task;
        }
        catch (OperationCanceledException) { }
        catch (Exception exception)
        {
            Log.Exception(exception, culprit);
        }
    }
}
