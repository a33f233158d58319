/*
 * Checks when waits, routines and awaiting tasks go on, by stepping the engine frame by frame and
 * counting in the shared field. A step lasts a sixtieth of a second of real time, and Time.Scale
 * stretches or stops the game time in it.
 */
using Tumbrix.Engine.Tests.Scenes;

namespace Tumbrix.Engine.Tests.Timing;

public sealed class WaitTests : EngineTest
{
    int count;

    /// <summary>
    /// Half a second is 30 frames, or 60 at half speed. Real seconds pass even at scale 0, and a
    /// wait of 0 seconds still takes one frame.
    /// </summary>
    [Theory]
    [InlineData(1, false, 0, 1)]
    [InlineData(1, false, 0.5f, 30)]
    [InlineData(0.5f, false, 0.5f, 60)]
    [InlineData(0, true, 0.5f, 30)]
    public void Seconds_last_so_many_frames(float scale, bool isReal, float seconds, int frames)
    {
        Time.Scale = scale;
        var task = (isReal ? Wait.RealSeconds(seconds) : Wait.Seconds(seconds)).AsTask();
        Step(frames - 1);
        Assert.False(task.IsCompleted);
        Step();
        Assert.True(task.IsCompletedSuccessfully);
    }

    [Fact]
    public void A_second_has_fifty_fixed_steps()
    {
        var witness = new SceneObject("A").Add<Witness>();
        // Time.Delta has to read 0.02 inside the hook for a step to count, so this checks the
        // length of the steps as well as their number.
        witness.At["Fixed"] = () => count += Time.Delta == 0.02f ? 1 : 0;
        Step(60);
        Assert.Equal(50, count);
    }

    [Fact]
    public void A_routine_outlives_its_components_switch_but_not_its_objects()
    {
        var owner = new SceneObject("Owner").Add<Witness>();
        var routine = owner.Start(Count());
        // Start runs the routine up to its first yield before it returns.
        Assert.Equal(1, count);
        owner.IsEnabled = false;
        Step();
        Assert.Equal(2, count);

        owner.Object.IsActive = false;
        // On an inactive object the routine does not even reach its first yield, so the count
        // stays at 2.
        Assert.False(owner.Start(Count()).IsRunning);
        owner.Object.IsActive = true;
        Step();
        Assert.Equal((2, false), (count, routine.IsRunning));
    }

    [Fact]
    public void A_waiter_never_goes_on_inside_the_call_that_ends_or_cancels_its_wait()
    {
        var promise = new Promise();
        using var cancellation = new CancellationTokenSource();
        CountAfter(promise.Task).Forget();
        CountAfter(Wait.Seconds(9).AsTask(cancellation.Token)).Forget();

        promise.SetResult();
        cancellation.Cancel();
        Assert.Equal(0, count);
        Step();
        Assert.Equal(2, count);
    }

    [Fact]
    public void Nothing_of_an_earlier_run_goes_on_after_a_reset()
    {
        var promise = new Promise();
        CountAfter(promise.Task).Forget();
        CountAfter(Wait.Frame.AsTask()).Forget();

        App.Reset();
        promise.SetResult();
        Step(2);
        Assert.Equal(0, count);
    }

    async Task CountAfter(Task task)
    {
        try
        {
            await task;
        }
        finally
        {
            // Counting in the finally block makes a cancelled wait count like one that has ended.
            count++;
        }
    }

    IEnumerator<Wait> Count()
    {
        for (; ; )
        {
            count++;
            yield return Wait.Frame;
        }
    }
}
