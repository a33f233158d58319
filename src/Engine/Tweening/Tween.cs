namespace Tumbrix.Engine.Tweening;

/// <summary>
/// A handle to a running tween. Once the tween has ended, and for <c>default</c>, every call does nothing. No callback runs inside the call
/// that starts the tween, so callbacks can be chained to it: <c>Transform.ScaleTo(1, 0.3f).Ease(Ease.OutBack).OnComplete(Land)</c>.
/// </summary>
public readonly struct Tween : ITween
{
    /// <summary>The number of loops of a tween that never ends.</summary>
    public const int Forever = -1;

    static readonly Tweenable Number = Tweenable.Of<Action<float>>(_ => default, (set, v) => set(v.X));
    static readonly Tweenable Point = Tweenable.Of<Action<Vector2>>(_ => default, (set, v) => set(v.AsVector2()));
    static readonly Tweenable Place = Tweenable.Of<Action<Vector3>>(_ => default, (set, v) => set(v.AsVector3()));
    static readonly Tweenable Tint = Tweenable.Of<Action<Color>>(_ => default, (set, v) => set(new Color(v.X, v.Y, v.Z, v.W)));

    readonly TweenRun? run;
    readonly int version;

    internal Tween(TweenRun run)
    {
        this.run = run;
        version = run.Version;
    }

    /// <summary>The speed of this tween. 1 is normal.</summary>
    public float TimeScale
    {
        get => Run?.Options.TimeScale ?? 1;
        set => Run?.Options.TimeScale = Math.Max(value, 0);
    }

    Tween ITween.AsTween => this;
    internal TweenRun? Run => run?.Version == version ? run : null;

    public static Tween Value(float from, float to, float seconds, Action<float> set) =>
        Between(Number, set, new Vector4(from), new Vector4(to), seconds);

    public static Tween Value(Vector2 from, Vector2 to, float seconds, Action<Vector2> set) =>
        Between(Point, set, from.AsVector4(), to.AsVector4(), seconds);

    public static Tween Value(Vector3 from, Vector3 to, float seconds, Action<Vector3> set) =>
        Between(Place, set, from.AsVector4(), to.AsVector4(), seconds);

    public static Tween Value(Color from, Color to, float seconds, Action<Color> set) =>
        Between(Tint, set, Numbers(from), Numbers(to), seconds);

    /// <summary>Runs the action after a delay, or repeatedly with <c>Loops</c>. Completing the tween early skips the action.</summary>
    public static Tween After(float seconds, Action action)
    {
        var call = Tweens.Start<CallRun>(seconds);
        call.Action = action;
        return new Tween(call);
    }

    public static Sequence Sequence() => new(new Tween(Tweens.Start<SequenceRun>(0)));

    /// <summary>Kills the tweens that change this transform, box, renderer or group, belong to this object or carry this tag.</summary>
    public static void KillAll(object targetOrTag, bool complete = false) => Tweens.Kill(targetOrTag, complete);

    public static bool IsAnyOn(object targetOrTag) => Tweens.IsAnyOn(targetOrTag);

    /// <summary>Starts from this value, which is shown at once. For a scale, the value counts for all axes.</summary>
    public Tween From(float value) => From(new Vector4(value), show: true);

    public Tween From(Vector3 value) => From(value.AsVector4(), show: true);

    public Tween From(Color value) => From(Numbers(value), show: true);

    /// <summary>Treats the end value as an offset from the start value.</summary>
    public Tween Relative()
    {
        (Run as ValueRun)?.IsRelative = true;
        return this;
    }

    internal static Vector4 Numbers(Color color) => new(color.R, color.G, color.B, color.A);

    static Tween Between(Tweenable property, object set, Vector4 from, Vector4 to, float seconds) =>
        property.To(set, to, seconds, owner: null).From(from, show: false);

    Tween From(Vector4 value, bool show)
    {
        (Run as ValueRun)?.StartFrom(value, show);
        return this;
    }
}
