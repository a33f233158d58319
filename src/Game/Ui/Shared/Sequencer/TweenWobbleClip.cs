/*
 * Builds shake and punch motions, which TweenClip.Create then eases, delays and loops. The base
 * class holds the settings that both kinds share, and each subclass uses Mode to pick the matching
 * transform call. The fields are read when the tween is created, so a change to them counts only
 * from the next build.
 */
namespace Tumbrix.Ui.Shared.Sequencer;

/// <summary>Shakes or punches a transform's position, rotation or scale.</summary>
abstract class TweenWobbleClip : TweenClip
{
    /// <summary>The transform to animate. Null for the transform of the object that plays the clip.</summary>
    public Transform? Target;
    public TransformFieldType Mode;
    public int Vibrato = 10;
}

enum TransformFieldType
{
    Position,
    Rotation,
    Scale,
}

[Unused("no sequence has one")]
sealed class ShakeTweenClip : TweenWobbleClip
{
    public Vector3 Strength = Vector3.One;
    public float Randomness = 90;
    public bool FadeOut = true;

    protected override Tween CreateTween(SceneObject host)
    {
        var target = Target ?? host.Transform;
        // Scale is the default arm, so a new member of TransformFieldType would shake the scale
        // until it gets its own arm.
        return Mode switch
        {
            TransformFieldType.Position => target.ShakePosition(Strength, Duration, Vibrato, Randomness, FadeOut),
            TransformFieldType.Rotation => target.ShakeRotation(Strength, Duration, Vibrato, Randomness, FadeOut),
            _ => target.ShakeScale(Strength, Duration, Vibrato, Randomness, FadeOut),
        };
    }
}

[Unused("no sequence has one")]
sealed class PunchTweenClip : TweenWobbleClip
{
    public Vector3 Direction = Vector3.One;
    public float Elasticity = 1;

    protected override Tween CreateTween(SceneObject host)
    {
        // A null Target is resolved anew at each build and is never stored in the field.
        var target = Target ?? host.Transform;
        return Mode switch
        {
            TransformFieldType.Position => target.PunchPosition(Direction, Duration, Vibrato, Elasticity),
            TransformFieldType.Rotation => target.PunchRotation(Direction, Duration, Vibrato, Elasticity),
            _ => target.PunchScale(Direction, Duration, Vibrato, Elasticity),
        };
    }
}
