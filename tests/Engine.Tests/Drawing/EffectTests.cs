/*
 * Checks particles and trails by stepping whole frames and reading their counts, states and
 * bounds, without drawing anything. The tests share one object, made in the constructor, and add
 * the effect they need to it. Sixty frames make a second, from which the expected numbers follow.
 */
namespace Tumbrix.Engine.Tests.Drawing;

public sealed class EffectTests : EngineTest
{
    readonly SceneObject effect;

    public EffectTests() => effect = new SceneObject("Effect");

    [Fact]
    public void A_burst_is_born_where_the_object_stands_by_the_end_of_the_frame_and_stays_there()
    {
        var sparks = effect.Add<Particles>(sparks =>
        {
            sparks.Burst = 10;
            sparks.InWorld = true;
            sparks.Lifetime = 0.5f;
        });
        // The object moves after the burst is added but before the frame ends, so the particles
        // have to be born here and not at the origin.
        effect.Transform.Position = new(3, 4, 0);
        Step();
        effect.Transform.Position = default;
        Step();

        // IsPlaying is already false while the particles live on, so only IsAlive tells when the
        // effect is really over.
        Assert.Equal((10, false, true), (sparks.Count, sparks.IsPlaying, sparks.IsAlive));
        Assert.Equal(0, Vector2.Distance(new(3, 4), sparks.Bounds.Center), 1e-4f);
        Step(30);
        Assert.False(sparks.IsAlive);
    }

    [Fact]
    public void No_more_are_born_than_may_be_alive()
    {
        var sparks = effect.Add<Particles>(sparks =>
        {
            sparks.Burst = 10;
            sparks.MostAlive = 4;
        });
        Step();

        Assert.Equal(4, sparks.Count);
    }

    [Theory]
    [InlineData(false, 1, 5 + 20)]
    [InlineData(true, 1, 3 * 5 + 45)]
    [InlineData(true, 0.5f, 2 * 5 + 22)]
    public void Bursts_and_stream_keep_their_count(bool loops, float speed, int born)
    {
        var sparks = effect.Add<Particles>(sparks =>
        {
            sparks.Burst = 5;
            sparks.Rate = 20;
        });
        // A lifetime longer than the test lets none die, so Count equals the number born.
        sparks.Lifetime = 9;
        sparks.Loops = loops;
        sparks.Speed = speed;

        // 136 frames are 2.27 seconds: a loop of one second starts three times, giving 3 × 5 + 45.
        // At half speed it is 1.13 seconds, giving 2 × 5 + 22.
        Step(136);

        Assert.InRange(sparks.Count, born - (loops ? 0 : 1), born);
    }

    [Fact]
    public void Calls_reach_those_below_and_real_time_runs_on_in_a_pause()
    {
        var root = effect.Add<Particles>(root => root.PlaysOnEnable = false);
        var below = effect
            .Child("Holder")
            .Child("Smoke")
            .Add<Particles>(smoke =>
            {
                smoke.PlaysOnEnable = false;
                smoke.Rate = 60;
                smoke.Loops = true;
            });
        Time.Scale = 0;
        // The call passes through Holder, which has no particles of its own, and reaches the smoke
        // below it.
        root.Play();
        Step(10);
        Assert.Equal(0, below.Count);

        // Only the root is switched to real time, and those below have to follow its clock.
        root.OnRealTime = true;
        Step(10);
        root.Stop();
        Assert.Equal((true, false), (root.IsAlive, below.IsPlaying));

        root.Stop(clear: true);
        Assert.False(root.IsAlive);
    }

    [Fact]
    public void A_trail_is_as_long_as_its_lifetime_and_is_wiped_for_the_pool()
    {
        var trail = effect.Add<Trail>(trail =>
        {
            trail.Lifetime = 0.5f;
            trail.Width = 0;
        });
        // The object covers 4 units a second for 1.5 seconds, three times the trail's lifetime, so
        // the length has settled at 4 × 0.5.
        for (int frame = 0; frame < 90; frame++)
        {
            effect.Transform.Position += Vector3.UnitX * 4 * Time.FrameSeconds;
            Step();
        }
        Assert.Equal(2, trail.Bounds.Width, 0.02f);

        // A pool reuses objects in this way. A point kept from before would stretch the trail from
        // 6 back to 0.
        effect.IsActive = false;
        effect.Transform.Position = default;
        effect.IsActive = true;
        Step(2);
        Assert.Equal(0, trail.Bounds.Width);
    }
}
