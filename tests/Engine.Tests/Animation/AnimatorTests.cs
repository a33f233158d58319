/*
 * Checks how animators and timelines raise events, change states, blend layers and skip. Make has
 * each player write its events to heard, and the clip from Rise moves value from 0 to 60 in one
 * second. The tests step the engine and then compare both.
 */
namespace Tumbrix.Engine.Tests.Animation;

public sealed class AnimatorTests : EngineTest
{
    readonly List<string> heard = [];
    float value;

    T Make<T>()
        where T : ClipPlayer, new()
    {
        var player = new SceneObject("Player").Add<T>();
        foreach (string name in new[] { "start", "middle", "end" })
            player.On(name, () => heard.Add(name));
        return player;
    }

    /// <summary>
    /// The events are added out of order, so the tests also show that they are raised by time.
    /// </summary>
    AnimationClip Rise(bool loop = false) =>
        new AnimationClip(loop: loop)
            .Track(v => value = v, (0, 0), (1, 60, Ease.Linear))
            .Event(1, "end")
            .Event(0, "start")
            .Event(0.5f, "middle");

    /// <summary>
    /// The step size must not matter: with a loop, 130 small steps or a single one of 2.2 seconds
    /// pass two whole rounds and the start of a third, which makes seven events.
    /// </summary>
    [Theory]
    [InlineData(false, 1 / 60f, 150, "start middle end")]
    [InlineData(false, 5, 3, "start middle end")]
    [InlineData(true, 1 / 60f, 130, "start middle end start middle end start")]
    [InlineData(true, 0.5f, 4, "start middle end start middle end start")]
    [InlineData(true, 2.2f, 1, "start middle end start middle end start")]
    public void Every_event_played_across_is_raised_exactly_once(bool loop, float step, int steps, string expected)
    {
        Make<Animator>().State("Rise", Rise(loop));
        for (int i = 0; i < steps; i++)
            App.Step(step);

        Assert.Equal(expected, string.Join(' ', heard));
    }

    [Fact]
    public void A_trigger_waits_for_its_transition_and_switching_off_returns_to_the_entry()
    {
        var animator = Make<Animator>();
        animator.State("Idle").State("Rise", Rise(), then: "Up").State("Up").State("Down").OnTrigger("Drop", to: "Down", from: "Up");
        animator.Trigger("Rise");
        // Drop only leads out of Up, so it has to stay set until Rise has ended, after 60 steps.
        animator.Trigger("Drop");
        Step(30);
        Assert.True(animator.IsIn("Rise"));
        Step(31);
        Assert.True(animator.IsIn("Down"));
        Assert.Equal(60, value);

        animator.Trigger("Rise");
        // The request for Rise must not outlast this, or the next step would not find Idle.
        animator.Object.IsActive = false;
        animator.Object.IsActive = true;
        Step();
        Assert.True(animator.IsIn("Idle"));
    }

    [Fact]
    public void A_listener_that_leaves_the_state_cuts_off_its_later_events()
    {
        var animator = Make<Animator>();
        animator.State("Rise", Rise()).State("Idle");
        animator.On("middle", () => animator.Play("Idle"));
        // This one step spans the whole clip, so "end" would be heard too if the state were not
        // left at "middle".
        App.Step(5);

        Assert.Equal(["start", "middle"], heard);
    }

    [Fact]
    public void Layers_blend_by_weight_on_real_time_and_follow_their_parameters()
    {
        var animator = Make<Animator>();
        var shared = new AnimatedValue(v => value = v);
        animator.State("Low", new AnimationClip().Track(shared, (0, 10)));
        animator
            .Layer(1)
            .State("Off")
            .State("High", new AnimationClip().Track(shared, (0, 0), (1, 60, Ease.Linear)))
            .When(() => animator.IsSet("Up"), "High");
        animator.Layer(1).Weight = 0.25f;
        animator.OnRealTime = true;
        Time.Scale = 0;
        Step();
        Assert.Equal(10, value);
        animator.Set("Up", true);
        Step(30);

        // Half a second into High its value is 30, and at a weight of 0.25 that gives 10 × 0.75 +
        // 30 × 0.25 = 15.
        Assert.Equal(15, value, 0.01);
    }

    [Fact]
    public void A_timeline_paused_by_its_event_goes_on_without_raising_it_again()
    {
        var timeline = Make<Timeline>().Add("Rise", Rise(), at: 1);
        timeline.Stopped += () => heard.Add("stopped");
        timeline.On("middle", timeline.Pause);
        timeline.Play();
        App.Step(10);
        // The clip starts at 1 and its middle is 0.5 later, so the pause holds at 1.5 although the
        // step was far longer.
        Assert.Equal((1.5f, 30), (timeline.Time, value));
        timeline.Time = 1.5f;
        timeline.Play();
        Step(100);

        Assert.Equal(["start", "middle", "end", "stopped"], heard);
    }

    [Fact]
    public void Skipping_and_muted_tracks_raise_nothing()
    {
        var timeline = Make<Timeline>().Add("Rise", Rise()).Add("Muted", Rise(), at: 0.5f).Mark(0.75f, "Skip");
        timeline.Mute("Muted");
        timeline.Play();
        timeline.Time = timeline.Markers("Skip").Single();
        timeline.Evaluate();
        // The jump to 0.75 passes "start" and "middle" silently and gives 0.75 × 60 = 45. The
        // muted track, 0.25 into its clip, would have set 15.
        Assert.Equal(45, value);
        Step(100);

        Assert.Equal(["end"], heard);
    }
}
