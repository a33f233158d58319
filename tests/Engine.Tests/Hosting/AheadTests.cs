/*
 * Makes a shared value through Ahead.Run and then reads it in the test: a clean making is reused,
 * but one that logged an error is made again.
 */
namespace Tumbrix.Engine.Tests.Hosting;

public sealed class AheadTests : EngineTest
{
    [Theory]
    [InlineData(false, 1)]
    [InlineData(true, 2)]
    public void The_game_takes_what_was_made_ahead_but_meets_and_reports_a_fault_itself(bool isFaulty, int makings)
    {
        int made = 0;
        var value = Ahead.Shared(() =>
        {
            made++;
            if (isFaulty)
                Log.ErrorOnce("It is damaged.");
            return made;
        });

        var work = Ahead.Run(() => _ = value.Value);
        Assert.True(SpinWait.SpinUntil(() => work.IsCompleted, TimeSpan.FromMinutes(1)));
        // The fault met while working ahead has logged nothing so far.
        Assert.Empty(TakeErrors());

        Assert.Equal(makings, value.Value);
        Assert.Equal(isFaulty ? 1 : 0, TakeErrors().Count());
    }
}
