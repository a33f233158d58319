/*
 * Checks tweens and sequences from start to end: their values, their callbacks and the ways to
 * stop them. Most tests slide one Transform along x and let callbacks write words into a shared
 * list, whose order is then compared. The usual slide goes linearly from 0 to 60 in one second, so
 * that at normal speed x equals the number of frames stepped. Step advances by whole frames, while
 * App.Step takes one step of any length and so can jump over several events at once.
 */
namespace Tumbrix.Engine.Tests.Tweening;

public sealed class TweenTests : EngineTest
{
    readonly List<string> heard = [];
    readonly Transform thing;

    public TweenTests() => thing = new SceneObject("Thing").Transform;

    float X => thing.LocalPosition.X;

    Action Say(string word) => () => heard.Add(word);

    Tween Slide(float to = 60, float seconds = 1) => thing.MoveLocalXTo(to, seconds).Ease(Ease.Linear);

    /// <summary>
    /// After 10 frames x is 10. Killing leaves it there, and completing moves it to 60 first. An
    /// inactive object or a tag that does not match lets the slide run to its end, while a
    /// destroyed object silences both callbacks.
    /// </summary>
    [Theory]
    [InlineData("handle", 10, "kill")]
    [InlineData("handle, completing", 60, "complete kill")]
    [InlineData("target", 10, "kill")]
    [InlineData("object, completing", 60, "complete kill")]
    [InlineData("tag", 10, "kill")]
    [InlineData("destroyed", 10, "")]
    [InlineData("destroyed, completing", 10, "")]
    [InlineData("destroyed, killing", 10, "")]
    [InlineData("inactive", 60, "complete kill")]
    [InlineData("another tag", 60, "complete kill")]
    public void Each_way_to_end_a_tween_leaves_its_value_and_calls_back_once(string way, float x, string words)
    {
        var tween = Slide().Tag("slide").OnComplete(Say("complete")).OnKill(Say("kill"));
        Step(10);
        bool complete = way.EndsWith("completing", StringComparison.Ordinal);
        if (way.StartsWith("destroyed", StringComparison.Ordinal))
            thing.Object.Destroy();
        // The first word of the case picks the way. The two longer "destroyed" cases fall through
        // to the handle, which then acts on a tween whose object is already gone.
        Action end = way.Split(',')[0] switch
        {
            "target" => () => Tween.KillAll(thing),
            "object" => () => Tween.KillAll(thing.Object, complete),
            "tag" => () => Tween.KillAll("slide"),
            "another tag" => () => Tween.KillAll("other"),
            "inactive" => () => thing.Object.IsActive = false,
            "destroyed" when way == "destroyed" => () => { },
            _ => () => tween.Kill(complete),
        };
        end();
        // Ending twice must not call back twice.
        end();
        // These 60 frames would carry a tween that is still alive to its end, and so reveal one
        // that was not stopped.
        Step(60);

        Assert.Equal(x, X, 0.001);
        Assert.Equal(words, string.Join(' ', heard));
        Assert.False(tween.IsActive);
        Assert.Equal(0, Tweens.Count);
    }

    [Fact]
    public void An_old_handle_cannot_touch_the_tween_that_reuses_its_place()
    {
        // It lasts 0 seconds, so the next step ends it and frees its place for the slide that
        // follows.
        var old = Slide(1, 0);
        Step();
        var fresh = Slide();
        old.Kill();
        old.Pause();
        old.TimeScale = 0;
        default(Tween).Kill(complete: true);
        Step(59);
        // After 59 of its 60 frames the new slide still runs, neither killed, paused nor slowed
        // through the old handle.
        Assert.True(fresh.IsActive);
        Step();

        Assert.Equal(60, X);
    }

    [Fact]
    public void Completing_skips_delayed_calls_and_inner_callbacks_and_only_stops_the_endless()
    {
        Tween.After(0, Say("after")).OnComplete(Say("after complete")).Kill(complete: true);
        Tween.Sequence().Append(Slide().OnComplete(Say("part"))).AppendCallback(Say("inner")).OnComplete(Say("whole")).Kill(complete: true);
        // An endless tween has no end to jump to, so x stays at 60 and is not moved to 0.
        Slide(0).Loops(Tween.Forever).OnComplete(Say("endless")).Kill(complete: true);
        Step(120);

        Assert.Equal(["after complete", "whole"], heard);
        Assert.Equal(60, X);
    }

    [Fact]
    public void Nothing_runs_inside_the_starting_call_and_a_tween_started_by_a_callback_waits_a_frame()
    {
        // OnComplete runs in the first step, but the inner call, though due after 0 seconds, waits
        // for the second.
        Tween.After(0, () => Tween.After(0, Say("second"))).OnComplete(Say("first"));
        Assert.Empty(heard);
        Step();
        Assert.Equal(["first"], heard);
        Step();
        Assert.Equal(["first", "second"], heard);
    }

    /// <summary>
    /// The second cycle is a quarter done when x is read: 15 from the start, 60 - 15 = 45 on the
    /// way back, or 60 + 15 = 75 when cycles add up. Four cycles end at 60, 0 and 4 * 60 = 240.
    /// </summary>
    [Theory]
    [InlineData(LoopType.Restart, 15, 60)]
    [InlineData(LoopType.YoYo, 45, 0)]
    [InlineData(LoopType.Incremental, 75, 240)]
    public void Loops_go_on_alike_for_a_tween_and_for_a_sequence(LoopType type, float inSecondCycle, float atEnd)
    {
        foreach (var make in new Func<Tween>[] { () => Slide(), () => Tween.Sequence().Append(Slide()) })
        {
            // A slide starts from where the thing is, so the second round needs it back at 0.
            thing.LocalPosition = default;
            heard.Clear();
            make().Delay(0.5f).Loops(4, type).OnLoop(Say("loop")).OnComplete(Say("complete"));
            // The first 30 frames are the delay, and 75 are one and a quarter cycles.
            Step(30 + 75);
            Assert.Equal(inSecondCycle, X, 0.01);
            // One long step crosses the remaining cycles and must still call OnLoop at each border
            // between them.
            App.Step(10);
            Assert.Equal(atEnd, X, 0.01);
            Assert.Equal(["loop", "loop", "loop", "complete"], heard);
        }
    }

    /// <summary>
    /// The last step is longer than the whole sequence, so both of its cycles run within a single
    /// call.
    /// </summary>
    [Theory]
    [InlineData(1 / 60f)]
    [InlineData(0.7f)]
    [InlineData(100)]
    public void A_sequence_runs_its_parts_in_order_of_time_at_any_step(float step)
    {
        Tween
            .Sequence()
            .AppendCallback(Say("start"))
            .Append(Slide(10).OnComplete(() => heard.Add($"at {(int)X}")))
            .Join(thing.ScaleTo(2, 0.25f).OnComplete(Say("scaled")))
            .AppendInterval(0.5f)
            .Append(Slide(5).Relative())
            .AppendCallback(() => heard.Add($"at {(int)X}"))
            .InsertCallback(1.25f, Say("pause"))
            .PrependInterval(0.5f)
            .Loops(2);
        for (float time = 0; time < 6.1f; time += step)
            App.Step(step);

        Assert.Equal(2, heard.Count(word => word == "scaled"));
        Assert.Equal("start, at 10, pause, at 15, start, at 10, pause, at 15", string.Join(", ", heard.Where(word => word != "scaled")));
    }

    [Fact]
    public void A_sequence_killed_by_its_own_callback_runs_nothing_after_it()
    {
        var sequence = Tween.Sequence().OnComplete(Say("complete"));
        sequence.AppendCallback(() => sequence.Kill()).AppendCallback(Say("later")).Append(Slide());
        // A single step covers the whole sequence, so the kill has to stop the parts that are due
        // in the same step.
        App.Step(5);

        Assert.Empty(heard);
        Assert.Equal((0, 0), (X, Tweens.Count));
    }

    [Fact]
    public void A_sequence_played_backwards_undoes_its_parts_last_first_and_can_play_again()
    {
        // Keep lets the sequence be played again after it has reached an end.
        var sequence = Tween.Sequence().Append(Slide(10)).Append(Slide(30)).Keep().OnRewind(Say("rewind")).OnComplete(Say("complete"));
        sequence.GoTo(2);
        sequence.PlayBackwards();
        Step(30);
        // Half a second back from the end is the middle of the second slide, between 10 and 30.
        Assert.Equal(20, X, 0.01);
        Step(200);
        Assert.Equal(0, X);
        sequence.PlayForward();
        Step(200);
        sequence.Play();
        // It has completed already, so neither Play nor Complete may call back again.
        sequence.Complete();
        Step();

        Assert.Equal(["rewind", "complete"], heard);
        Assert.Equal(30, X);
    }

    [Fact]
    public void Game_time_real_time_and_a_tweens_own_speed_are_three_things()
    {
        float real = 0;
        var slide = Slide();
        Tween.Value(0, 60, 1, value => real = value).Ease(Ease.Linear).OnRealTime();
        Time.Scale = 0;
        Step(10);
        Time.Scale = 0.5f;
        slide.TimeScale = 4;
        Step(10);

        // Real time ran for 20 frames. The slide stood still for 10 and then ran at 0.5 * 4 = 2
        // times the normal speed for 10, which also gives 20.
        Assert.Equal(20, real, 0.01);
        Assert.Equal(20, X, 0.01);
    }

    [Fact]
    public void What_throws_is_logged_and_ends_only_itself()
    {
        Tween.Value(0, 1, 1, _ => throw new InvalidOperationException());
        Tween.Sequence().AppendCallback(() => throw new InvalidOperationException()).Append(Slide());
        Step(60);

        // The value tween logs one error and not one for each frame, so its first exception ends
        // it. The sequence loses just the callback and still slides to 60.
        Assert.Equal(2, TakeErrors().Count);
        Assert.Equal(60, X);
    }

    [Fact]
    public void Punches_and_shakes_end_where_they_began_and_leave_the_rules_chance_alone()
    {
        thing.LocalPosition = new(1, 2, 3);
        thing.ShakePosition(0.5f, 0.5f, vibrato: 25);
        thing.PunchScale(Vector3.One, 0.5f);
        Step(5);
        Assert.NotEqual(1, X);
        Assert.InRange(thing.LocalScale.X, 1.5f, 2);
        Step(25);

        Assert.Equal((new Vector3(1, 2, 3), Vector3.One), (thing.LocalPosition, thing.LocalScale));
        // The next number from Rng must still be the first of a stream with seed 0, so a shake may
        // not draw from Rng.
        Assert.Equal(new RandomStream(0).Unit(), Rng.Unit());
    }

    [Fact]
    public void Fades_and_box_moves_leave_the_other_channels_alone_and_start_where_they_are_told()
    {
        var image = thing.Object.Add<Image>();
        var box = thing.Object.Box;
        image.FadeTo(1, 1).From(0).Ease(Ease.Linear);
        box.MoveYTo(60, 1).Ease(Ease.Linear);
        // From takes effect at once, before any step.
        Assert.Equal(0, image.Alpha);
        image.Color = Color.Red;
        box.Position = new(7, 0);
        App.Step(0.5f);

        Assert.Equal((Color.Red.WithAlpha(0.5f), new Vector2(7, 30)), (image.Color, box.Position));
    }

    [Theory]
    [InlineData(true, -10)]
    [InlineData(false, 350)]
    public void A_turn_takes_the_short_way_unless_told_otherwise(bool shortWay, float end)
    {
        thing.RotateLocalTo(350, 0.1f, shortWay);
        Step(6);

        // From 0, the short way to 350 is 10 degrees backwards.
        Assert.Equal(end, thing.LocalAngle);
    }

    /// <summary>
    /// The numbers are cast to Ease, so reordering its members breaks this test. As an example,
    /// number 6 at 0.25 gives 1 - 0.75 * 0.75 = 0.4375.
    /// </summary>
    [Theory]
    [InlineData(3, 0.25f, 0.38268f)]
    [InlineData(6, 0.25f, 0.4375f)]
    [InlineData(10, 0.25f, 0.0625f)]
    [InlineData(18, 0.5f, 0.96875f)]
    [InlineData(24, 0.25f, 0.91161f)]
    [InlineData(27, 0.5f, 1.0877f)]
    [InlineData(28, 0.25f, -0.09968f)]
    [InlineData(30, 0.5f, 0.76563f)]
    [InlineData(35, 0.25f, 0.125f)]
    public void Eases_have_their_standard_numbers_and_values(int number, float t, float expected) =>
        Assert.Equal(expected, ((Ease)number).At(t), 0.0001);
}
