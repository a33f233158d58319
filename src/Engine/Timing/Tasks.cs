namespace Tumbrix.Engine.Timing;

public static class Tasks
{
    /// <summary>For a task that nobody awaits: its failure is logged instead of lost, its cancellation is fine.</summary>
    public static async void Forget(this Task task)
    {
        try
        {
            await task;
        }
        catch (OperationCanceledException) { }
        catch (Exception exception)
        {
            Log.Exception(exception, "A task");
        }
    }
}
