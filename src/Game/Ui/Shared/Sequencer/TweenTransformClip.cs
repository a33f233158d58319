namespace Tumbrix.Ui.Shared.Sequencer;

/// <summary>Changes a transform's position, rotation or scale from a start to a finish.</summary>
public abstract class TweenTransformClip : TweenClip
{
    /// <summary>The transform to animate. Null for the tweener's own.</summary>
    public Transform? Target;

    /// <summary>Without a start, the target moves from where it is when the clip's turn comes.</summary>
    public Vector3? Start;

    /// <summary>
    /// Without a finish, the clip ends at the value that <see cref="FinishAt"/>, or else the target, has when the clip is built.
    /// </summary>
    public Vector3? Finish;
    public Transform? FinishAt;

    /// <summary>The axes that the clip moves. It leaves the others alone.</summary>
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

/// <summary>
/// How to turn: the short way, through all the degrees between start and finish, or by the degrees that are given as the finish.
/// </summary>
public enum RotationType
{
    Fast,
    FastBeyond360,
    AxisAdd,
}

/// <summary>With a start of 0 and a finish of 1, a <see cref="TweenClip.CustomCurve"/> gives the scale directly.</summary>
[Unused("no sequence has one")]
sealed class ScaleTweenClip : TweenTransformClip
{
    protected override Vector3 Read(Transform transform) => transform.LocalScale;

    protected override void Write(Transform transform, Vector3 value) => transform.LocalScale = value;
}
