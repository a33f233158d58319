/*
 * Tests the spell in which a cannon cannot be hit, from its faint look and blinking to its end.
 * Ghost starts a timed spell under a source name and logs that name in ended when it runs out,
 * while Blinks samples the look. Several sources can overlap, and the cannon stays a ghost until
 * the last one is gone.
 */
namespace Tumbrix.Game.Tests.Cannon;

public sealed class GhostTests : CannonTest
{
    readonly List<string> ended = [];

    void Ghost(string source, float seconds, float blinkAfter) =>
        Cannons.SetAllCannonsGhost(source, seconds, blinkAfter, setView: true, () => ended.Add(source));

    /// <summary>
    /// Compares the alpha two steps apart, so each call also moves the game forward a little.
    /// </summary>
    bool Blinks()
    {
        float before = Main.View.Ghost.Body.Alpha;
        Driver.Step(2);
        return Main.View.Ghost.Body.Alpha != before;
    }

    [Fact]
    public void A_ghost_is_faint_then_blinks_then_can_be_hit_again()
    {
        Play();
        var paintwork = Paintwork();
        Ghost("power-up", 1, blinkAfter: 0.5f);
        // The same hit destroys the cannon at the end of the test, once the spell is over.
        Hit();
        Assert.Equal((GameState.Playing, 0.3f), (Game.State, Main.View.Ghost.Body.Alpha));
        // The parts themselves stay opaque and are drawn into one transparent picture, so that none shows through another.
        Assert.Equal((1, Main.View.Ghost.Camera), (paintwork.Alpha, paintwork.KeptFor));
        Driver.Wait(0.6f);
        Assert.True(Blinks());
        Driver.Wait(0.5f);
        Assert.Equal(Color.White, paintwork.Color);
        Assert.Null(paintwork.KeptFor);
        Assert.False(Main.View.Ghost.IsOn);
        Assert.Equal(["power-up"], ended);
        Hit();
        Assert.True(Main.IsExploded);
    }

    [Fact]
    public void A_short_ghost_does_not_cut_a_long_one_short()
    {
        Play();
        Ghost("reward", 2, blinkAfter: 1.5f);
        Ghost("revive", 0.5f, blinkAfter: 0.01f);
        Driver.Wait(0.2f);
        // The revive alone would be blinking by now, but the longer reward still covers the
        // cannon.
        Assert.False(Blinks());
        Driver.Wait(1);
        Assert.Equal(["revive"], ended);
        Assert.True(IsGhost);
        Driver.Wait(1);
        Assert.Equal(["revive", "reward"], ended);
        Assert.False(IsGhost);
    }

    [Fact]
    public void A_stopped_or_restarted_run_never_calls_back()
    {
        Play();
        Ghost("stopped", 0.5f, 0);
        Ghost("restarted", 0.5f, 0);
        Driver.Wait(0.3f);
        Cannons.UnSetAllCannonsGhost("stopped");
        Ghost("restarted", 0.5f, 0);
        Driver.Wait(0.4f);
        // At 0.7 seconds the first "restarted" run would have ended at 0.5. The second began at
        // 0.3 and ends at 0.8, so a single call follows.
        Assert.Empty(ended);
        Driver.Wait(0.2f);
        Assert.Equal(["restarted"], ended);
    }

    [Fact]
    public void The_warning_waits_until_the_lasting_source_is_gone()
    {
        Play();
        Cannons.SetAllCannonsGhost("perk");
        Ghost("power-up", 2, blinkAfter: 0.1f);
        Driver.Wait(0.3f);
        // The power-up is past its 0.1 seconds, but "perk" has no end, so there is nothing to warn
        // about yet.
        Assert.False(Blinks());
        Cannons.UnSetAllCannonsGhost("perk");
        Assert.True(Blinks());
    }
}
