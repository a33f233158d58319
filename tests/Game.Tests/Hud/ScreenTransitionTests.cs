/*
 * Checks that a screen's opening and closing animation ends in the right pose and reports
 * completion exactly once, whether it is built from tweens or from a timeline. Make builds either
 * kind so that both write the same field, which lets one test body judge them alike. Completions
 * are counted over all runs of a test.
 */
using Tumbrix.Ui.Shared.Sequencer;
using Tumbrix.Ui.Shared.Transitions;

namespace Tumbrix.Game.Tests.Hud;

public sealed class ScreenTransitionTests : EngineTest
{
    /// <summary>
    /// Starts at a value that no animation produces, so -1 at the end proves that nothing was
    /// animated.
    /// </summary>
    float shown = -1;
    int completions;

    /// <summary>Makes a transition that moves <see cref="shown"/> to 1 in half a second on opening, and back to 0 on closing.</summary>
    UITransition Make(string kind)
    {
        var screen = new SceneObject("Screen");
        if (kind == "tweens")
            return screen.Add<TweenTransition>(it =>
                it.Tweeners = [
                    Tweener(new ShownClip(value => shown = value) { Duration = 0.5f }),
                    Tweener(new ShownClip(_ => { }) { Duration = 0.2f }),
                ]
            );
        // One clip holds both ways: it rises to 1 at 0.5 s, where the transition pauses after
        // opening, and closing plays on to 0 at 1 s.
        var timeline = screen.Add<Timeline>().Add("Fade", new AnimationClip().Track(value => shown = value, (0, 0), (0.5f, 1), (1, 0)));
        return screen.Add<TimelineTransition>(it =>
        {
            it.Timeline = timeline;
            it.PauseTimestamp = 0.5f;
        });
    }

    static UniTweener Tweener(TweenClip clip) =>
        new SceneObject("Part").Add<UniTweener>(it =>
            it.Groups = [
                [clip],
            ]
        );

    sealed class ShownClip(Action<float> show) : TweenClip
    {
        protected override Tween CreateTween(SceneObject host) => Tween.Value(0, 1, Duration, show);
    }

    [Theory]
    [InlineData("tweens", false)]
    [InlineData("tweens", true)]
    [InlineData("timeline", false)]
    [InlineData("timeline", true)]
    public void Each_way_ends_in_its_last_pose_and_completes_once_also_while_time_stands_still(string kind, bool isAborted)
    {
        // Menus can open while the game is paused, so the animations must advance although scaled
        // time does not.
        Time.Scale = 0;
        var transition = Make(kind);

        for (int run = 1; run <= 4; run++)
        {
            // Odd runs open and even runs close, so the same transition is used four times and has
            // to start afresh each time.
            bool opens = run % 2 == 1;
            (opens ? transition.AnimateOpen : (Action<Transform, Action>)transition.AnimateClose)(transition.Transform, () =>
                completions++
            );
            // After 20 steps the half second is not over yet, so this run must not have been
            // counted.
            Step(20);
            Assert.Equal(run - 1, completions);
            if (isAborted)
                transition.Abort();
            // An abort must jump to the last pose and complete within the call, hence no further
            // step. Otherwise 15 more steps bring the animation past its end.
            Step(isAborted ? 0 : 15);
            Assert.Equal((run, opens ? 1 : 0), (completions, shown));

            // Aborting a finished transition must neither complete it again nor move it, even 60
            // steps later.
            transition.Abort();
            Step(60);
            Assert.Equal((run, opens ? 1 : 0), (completions, shown));
        }
    }

    [Fact]
    public void Without_tweens_or_when_skipped_it_completes_at_once()
    {
        var transition = (TweenTransition)Make("tweens");
        // Covers two shortcuts, the skip flag on opening and an empty list of tweens on closing.
        // No step is made, so both callbacks must run inside the calls.
        transition.Skip = true;
        transition.AnimateOpen(transition.Transform, () => completions++);
        transition.Skip = false;
        transition.Tweeners = [];
        transition.AnimateClose(transition.Transform, () => completions++);

        Assert.Equal((2, -1), (completions, shown));
    }
}
