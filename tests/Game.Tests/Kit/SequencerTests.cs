/*
 * Plays tween clips on a scene object and checks position, scale, angle and events after given
 * waits. Each test adds groups of clips with Then, starts them by Play, a reference or Autoplay,
 * and lets the driver pass time. The constructor subscribes to the tweener once, so heard collects
 * completions and rewinds in order over a whole test. The expected values assume even motion and
 * clips of one second unless a duration is set.
 */
using Tumbrix.Ui.Shared.Sequencer;

namespace Tumbrix.Game.Tests.Kit;

public sealed class SequencerTests : EngineTest
{
    readonly Driver driver = new();
    readonly UniTweener tweener;
    readonly List<string> heard = [];

    public SequencerTests()
    {
        tweener = new SceneObject("Card").Add<UniTweener>();
        tweener.OnComplete += () => heard.Add("complete");
        tweener.OnRewind += () => heard.Add("rewind");
    }

    Transform Card => tweener.Transform;

    /// <summary>
    /// Moves along X alone and leaves the other two axes as they are. From 0 to 10, the X position
    /// therefore reads as tenths of the way.
    /// </summary>
    static MoveTweenClip Slide(float from, float to) =>
        new()
        {
            Start = new(from),
            Finish = new(to),
            Axis = (true, false, false),
        };

    [Fact]
    public void A_group_starts_when_the_longest_clip_before_it_has_ended_and_a_replay_starts_over()
    {
        // The scale clip lasts two seconds, so the second group starts at 2 and not at 1, when the
        // slide ends. At 1.5 the scale is three quarters of the way from 1 to 3, which is 2.5. At
        // 2.5 the last move is halfway from 7 to 9, which is 8.
        tweener
            .Then(Slide(5, 7), new ScaleTweenClip { Finish = new(3), Duration = 2 })
            .Then(new MoveTweenClip { Finish = new(9, 2, 0) })
            .Play();
        Assert.Equal(new(5, 0, 0), Card.LocalPosition);

        driver.Wait(1.5f);
        Assert.Equal(7, Card.LocalPosition.X);
        Assert.Equal(2.5f, Card.LocalScale.X, 0.01f);
        driver.Wait(1);
        Assert.Equal(8, Card.LocalPosition.X, 0.01f);
        driver.Wait(1);
        Assert.Equal(["complete"], heard);

        // The card stands at 9 now. Play has to put it back to the first clip's start within the
        // same call.
        tweener.Play();
        Assert.Equal((5, true), (Card.LocalPosition.X, tweener.IsPlaying));
    }

    [Fact]
    public void Muting_counts_from_the_next_build_and_with_nothing_left_it_ends_at_once()
    {
        tweener.Then(new MoveTweenClip { Finish = Vector3.One, ClipId = "Move" }).Play();
        // The clip is already running, so it still reaches its end. The next Play finds no clip to
        // run and completes at once, and PlayBackwards likewise rewinds at once.
        tweener.GetTweenSetupById("Move")!.Mute = true;
        driver.Wait(1);
        Assert.Equal(Vector3.One, Card.LocalPosition);

        tweener.Play();
        tweener.PlayBackwards();
        driver.Wait(1);

        Assert.Equal(["complete", "complete", "rewind"], heard);
    }

    [Fact]
    public void A_loop_rests_before_and_after_its_motion()
    {
        var clip = Slide(0, 10);
        clip.Delay = 0.5f;
        clip.Loops = 2;
        tweener.Then(clip).Play();

        // One round is half a second of rest, one second of motion and another half second of
        // rest. The samples at 0.5, 1 and 1.5 seconds thus give 0, 5 and 10, and two rounds last 4
        // seconds.
        foreach (float x in (float[])[0, 5, 10])
        {
            driver.Wait(0.5f);
            Assert.Equal(x, Card.LocalPosition.X, 0.01f);
        }
        Assert.Equal(4, tweener.Duration);
    }

    [Theory]
    [InlineData(false, 10)]
    [InlineData(true, 0)]
    public void A_reference_plays_at_its_speed_and_reports_the_end_once_in_either_direction(bool reverse, float end)
    {
        int finished = 0;
        // At double speed the slide takes half a second, so 0.25 is the middle in both directions
        // and 0.55 is past the end.
        new UniTweenerReference(tweener.Then(Slide(0, 10)), TimeScale: 2, reverse).Play(() => finished++);

        driver.Wait(0.25f);
        Assert.Equal(5, Card.LocalPosition.X, 0.01f);
        driver.Wait(0.3f);
        Assert.Equal((end, 1), (Card.LocalPosition.X, finished));

        // The callback belongs to the reference's own play. A later restart of the tweener must
        // not call it again.
        tweener.Restart();
        driver.Wait(2);
        Assert.Equal(1, finished);
    }

    /// <summary>
    /// The short way to 340 degrees is 20 degrees backwards, so its middle is -10, which the
    /// assertion turns into 350. The long way has its middle at 170.
    /// </summary>
    [Theory]
    [InlineData(RotationType.Fast, 350)]
    [InlineData(RotationType.FastBeyond360, 170)]
    public void A_turn_takes_the_way_that_its_mode_says(RotationType mode, float halfway)
    {
        tweener.Then(new RotateTweenClip { Finish = new(0, 0, 340), Mode = mode }).Play();

        driver.Wait(0.5f);

        Assert.Equal(halfway, (Card.LocalAngle + 360) % 360, 0.1f);
    }

    [Fact]
    public void It_commands_itself_as_its_object_comes_and_goes()
    {
        // Nothing calls Play here. Switching the object off completes the slide at 10 without a
        // frame in between, and switching it on restarts from 0, which gives 5 after half a
        // second.
        tweener.Then(Slide(0, 10)).Autoplay = new(Enabled: it => it.Restart(), Disabled: it => it.Complete());

        tweener.Object.IsActive = false;
        Assert.Equal(10, Card.LocalPosition.X);
        tweener.Object.IsActive = true;
        driver.Wait(0.5f);

        Assert.Equal(5, Card.LocalPosition.X, 0.01f);
    }
}
