/*
 * Gives 100 objects an endless routine and a looping animation, then runs frames that each restart
 * the tweens of one object and kill those of the next. Meter.Bytes averages the allocation over
 * many such frames after a warm-up, and the limit is 0 bytes.
 */
namespace Tumbrix.Bench;

/// <summary>Measures the garbage of a frame in which routines wait, animators play, and tweens start, run and end.</summary>
sealed class FrameLoopsMeasure : IMeasure
{
    const int Count = 100;

    public IEnumerable<Figure> Take()
    {
        var things = Enumerable.Range(0, Count).Select(_ => new SceneObject("Thing").Transform).ToArray();
        foreach (var thing in things)
        {
            App.Start(Dawdle());
            var sway = new AnimationClip(loop: true)
                .Track(angle => thing.LocalAngle = angle, (0, 0), (0.5f, 10), (1, 0))
                .Event(0.5f, "Top");
            thing.Object.Add<Animator>().State("Sway", sway);
        }

        void Frame()
        {
            var thing = things[Time.Frame % Count];
            Tween.KillAll(thing, complete: true);
            thing.ShakePosition(0.1f, 0.5f);
            Tween
                .Sequence()
                .Append(thing.ScaleTo(2, 0.2f).Ease(Ease.OutBack))
                .AppendCallback(static () => { })
                .Loops(Tween.Forever, LoopType.YoYo)
                .TiedTo(thing.Object);
            // The sequence loops forever, so it is ended here through the object it is tied to. In
            // frame 105, object 5 gets new tweens and object 6 loses its own.
            Tween.KillAll(things[(Time.Frame + 1) % Count].Object);
            App.Step();
        }
        yield return new("tweens-animators-routines-bytes", Meter.Bytes(Frame), 0);
    }

    static IEnumerator<Wait> Dawdle()
    {
        while (true)
        {
            yield return Wait.Frame;
            yield return Wait.Seconds(0.1f);
            yield return Wait.EndOfFrame;
        }
    }
}
