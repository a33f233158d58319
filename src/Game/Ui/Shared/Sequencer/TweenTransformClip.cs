namespace Tumbrix.Ui.Shared.Sequencer;

/// <summary>Changes a transform's position, rotation or scale from a start to a finish.</summary>
public abstract class TweenTransformClip : TweenClip
{
    /// <summary>The transform to animate. If this is null, the clip animates the transform of its <see cref="UniTweener"/>.</summary>
    public Transform? Target;

    /// <summary>The value at the start. If this is null, the clip starts from the target's current value.</summary>
    public Vector3? Start;

    /// <summary>The value at the end. If this is null, the clip ends at the value of <see cref="FinishAt"/>.</summary>
    public Vector3? Finish;

    /// <summary>The transform at whose value the clip ends if <see cref="Finish"/> is null. By default, this is the target.</summary>
    public Transform? FinishAt;

    /// <summary>The axes that the clip changes.</summary>
    public (bool X, bool Y, bool Z) Axis = (true, true, true);

    protected sealed override Tween CreateTween(SceneObject host)
    {
        var target = Target ?? host.Transform;
        var (from, to) = (Start, Finish ?? Read(FinishAt ?? target));
        if (from is { } start)
            WriteAxes(target, start);
        return Tween.Value(0, 1, Duration, part => WriteAxes(target, Between(from ??= Read(target), to, part))).TiedTo(target.Object);
    }

    protected abstract Vector3 Read(Transform transform);

    protected abstract void Write(Transform transform, Vector3 value);

    protected virtual Vector3 Between(Vector3 from, Vector3 to, float part) => Vector3.Lerp(from, to, part);

    void WriteAxes(Transform target, Vector3 value)
    {
        var now = Read(target);
        Write(target, new(Axis.X ? value.X : now.X, Axis.Y ? value.Y : now.Y, Axis.Z ? value.Z : now.Z));
    }
}

public sealed class MoveTweenClip : TweenTransformClip
{
    public bool InWorld;

    protected override Vector3 Read(Transform transform) => InWorld ? transform.Position : transform.LocalPosition;

    protected override void Write(Transform transform, Vector3 value) =>
        _ = InWorld ? transform.Position = value : transform.LocalPosition = value;
}

[Unused("no sequence has one")]
sealed class RotateTweenClip : TweenTransformClip
{
    public bool InWorld;
    public RotationType Mode;

    protected override Vector3 Read(Transform transform) => InWorld ? transform.Angles : transform.LocalAngles;

    protected override void Write(Transform transform, Vector3 value) =>
        _ = InWorld ? transform.Angles = value : transform.LocalAngles = value;

    protected override Vector3 Between(Vector3 from, Vector3 to, float part) =>
        Mode switch
        {
            RotationType.Fast => from + (to - from - 360 * Vector3.Round((to - from) / 360)) * part,
            RotationType.FastBeyond360 => Vector3.Lerp(from, to, part),
            _ => from + to * part,
        };
}

public enum RotationType
{
    /// <summary>Turns the short way.</summary>
    Fast,

    /// <summary>Turns through all degrees from the start to the finish.</summary>
    FastBeyond360,

    /// <summary>Turns by as many degrees as the finish says.</summary>
    AxisAdd,
}

[Unused("no sequence has one")]
sealed class ScaleTweenClip : TweenTransformClip
{
    protected override Vector3 Read(Transform transform) => transform.LocalScale;

    protected override void Write(Transform transform, Vector3 value) => transform.LocalScale = value;
}
