namespace Tumbrix.Engine.Tweening;

/// <summary>How a tween reads and writes a property that has up to four numbers.</summary>
sealed record Tweenable(Func<object, Vector4> Get, Action<object, Vector4> Set)
{
    public static Tweenable Of<T>(Func<T, Vector4> get, Action<T, Vector4> set) =>
        new(subject => get((T)subject), (subject, value) => set((T)subject, value));

    public Tween To(object subject, Vector4 end, float seconds, SceneObject? owner, bool shortWay = false)
    {
        var run = Tweens.Start<ValueRun>(seconds, subject, owner);
        run.Aim(this, subject, end, shortWay);
        return new Tween(run);
    }
}
