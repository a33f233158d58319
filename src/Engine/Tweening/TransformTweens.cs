/*
 * Starts tweens on a transform in two ways. Moves, scalings and turns towards an end value go
 * through To, which hands a shared Tweenable the end as four numbers. Punches and shakes start a
 * WobbleRun through Wobble and then tell it which property to swing and how. Both ways pass the
 * transform's object as owner, so the run drops itself without OnComplete or OnKill once that
 * object is gone.
 */
namespace Tumbrix.Engine.Tweening;

/// <summary>Tweens of a transform's position, rotation and scale. They stop when its object is destroyed.</summary>
public static class TransformTweens
{
    static readonly Tweenable Position = Of(t => t.Position, (t, v) => t.Position = v);
    /// <summary>
    /// The single-axis setters read the other axes afresh at each write. A tween of X and one of Y
    /// can therefore run together, while a tween of the whole position would overwrite both.
    /// </summary>
    static readonly Tweenable PositionX = Of(t => new(t.Position.X), (t, v) => t.Position = t.Position with { X = v.X });
    static readonly Tweenable PositionY = Of(t => new(t.Position.Y), (t, v) => t.Position = t.Position with { Y = v.Y });
    static readonly Tweenable Local = Of(t => t.LocalPosition, (t, v) => t.LocalPosition = v);
    static readonly Tweenable LocalX = Of(t => new(t.LocalPosition.X), (t, v) => t.LocalPosition = t.LocalPosition with { X = v.X });
    static readonly Tweenable LocalY = Of(t => new(t.LocalPosition.Y), (t, v) => t.LocalPosition = t.LocalPosition with { Y = v.Y });
    static readonly Tweenable Scale = Of(t => t.LocalScale, (t, v) => t.LocalScale = v);
    static readonly Tweenable ScaleX = Of(t => new(t.LocalScale.X), (t, v) => t.LocalScale = t.LocalScale with { X = v.X });
    static readonly Tweenable ScaleY = Of(t => new(t.LocalScale.Y), (t, v) => t.LocalScale = t.LocalScale with { Y = v.Y });
    static readonly Tweenable LocalAngles = Of(t => t.LocalAngles, (t, v) => t.LocalAngles = v);
    /// <summary>
    /// The getter and RotateLocalTo put the angle into all three numbers, so reading Z is enough.
    /// LocalAngles above handles the three axes separately, for punches and shakes.
    /// </summary>
    static readonly Tweenable LocalAngle = Of(t => new(t.LocalAngle), (t, v) => t.LocalAngle = v.Z);

    extension(Transform transform)
    {
        // Sets the world position at each write, so the end stays a fixed point in the world even
        // if a parent moves.
        public Tween MoveTo(Vector3 to, float seconds) => To(Position, transform, to, seconds);

        public Tween MoveXTo(float x, float seconds) => To(PositionX, transform, new(x), seconds);

        public Tween MoveYTo(float y, float seconds) => To(PositionY, transform, new(y), seconds);

        // The end is relative to the parent, so a moving parent carries the whole movement with
        // it.
        public Tween MoveLocalTo(Vector3 to, float seconds) => To(Local, transform, to, seconds);

        public Tween MoveLocalXTo(float x, float seconds) => To(LocalX, transform, new(x), seconds);

        public Tween MoveLocalYTo(float y, float seconds) => To(LocalY, transform, new(y), seconds);

        public Tween ScaleTo(Vector3 to, float seconds) => To(Scale, transform, to, seconds);

        // One number counts for all three axes, z included: 2 scales to (2, 2, 2). Use the Vector3
        // overload to leave z alone.
        public Tween ScaleTo(float to, float seconds) => To(Scale, transform, new(to), seconds);

        // Changes only x: from (1, 1, 1), an end of 2 gives (2, 1, 1).
        public Tween ScaleXTo(float x, float seconds) => To(ScaleX, transform, new(x), seconds);

        public Tween ScaleYTo(float y, float seconds) => To(ScaleY, transform, new(y), seconds);

        /// <summary>
        /// Turns about z, the shorter way. For whole turns, switch <paramref name="shortWay"/> off or use <see cref="Tween.Relative"/>.
        /// </summary>
        public Tween RotateLocalTo(float angle, float seconds, bool shortWay = true) =>
            To(LocalAngle, transform, new(angle), seconds, shortWay);

        /// <summary>
        /// Swings by <paramref name="by"/> and back, less each time, with about <paramref name="vibrato"/> moves a second.
        /// <paramref name="elasticity"/>, from 0 to 1, says how far the swings go past the start.
        /// </summary>
        public Tween PunchPosition(Vector3 by, float seconds, int vibrato = 10, float elasticity = 1) =>
            Wobble(transform, seconds).Punch(Local, transform, by, vibrato, elasticity);

        /// <inheritdoc cref="PunchPosition"/>
        public Tween PunchRotation(Vector3 by, float seconds, int vibrato = 10, float elasticity = 1) =>
            Wobble(transform, seconds).Punch(LocalAngles, transform, by, vibrato, elasticity);

        /// <inheritdoc cref="PunchPosition"/>
        public Tween PunchScale(Vector3 by, float seconds, int vibrato = 10, float elasticity = 1) =>
            Wobble(transform, seconds).Punch(Scale, transform, by, vibrato, elasticity);

        /// <summary>
        /// Shakes the transform around its place. Each jerk goes in the opposite direction to the last one, give or take
        /// <paramref name="randomness"/> degrees.
        /// </summary>
        public Tween ShakePosition(
            Vector3 strength,
            float seconds,
            int vibrato = 10,
            float randomness = 90,
            bool fadeOut = true,
            ShakeRandomnessMode mode = ShakeRandomnessMode.Full
        ) => Wobble(transform, seconds).Shake(Local, transform, strength, vibrato, randomness, fadeOut, mode);

        /// <summary>Shakes in the plane of the screen.</summary>
        public Tween ShakePosition(float strength, float seconds, int vibrato = 10, float randomness = 90, bool fadeOut = true) =>
            transform.ShakePosition(new Vector3(strength, strength, 0), seconds, vibrato, randomness, fadeOut);

        // Takes no mode, so Shake's own default decides how the directions are chosen. The
        // strength is given for each axis of LocalAngles.
        public Tween ShakeRotation(Vector3 strength, float seconds, int vibrato = 10, float randomness = 90, bool fadeOut = true) =>
            Wobble(transform, seconds).Shake(LocalAngles, transform, strength, vibrato, randomness, fadeOut);

        // Writes the whole LocalScale, as ScaleTo does. If both run on one transform, the last to
        // write in a frame decides what is seen.
        public Tween ShakeScale(Vector3 strength, float seconds, int vibrato = 10, float randomness = 90, bool fadeOut = true) =>
            Wobble(transform, seconds).Shake(Scale, transform, strength, vibrato, randomness, fadeOut);
    }

    /// <summary>
    /// Lets the properties above work with Vector3 while Tweenable works with Vector4. The way back
    /// drops the fourth number, so setters here can read X, Y or Z but not W, as the opacity
    /// setters in LookTweens do.
    /// </summary>
    static Tweenable Of(Func<Transform, Vector3> get, Action<Transform, Vector3> set) =>
        Tweenable.Of<Transform>(t => get(t).AsVector4(), (t, v) => set(t, v.AsVector3()));

    /// <summary>
    /// The short way is off unless asked for, because only an angle wraps round: a position going
    /// from 350 to 10 must pass 180, but an angle can go through 360.
    /// </summary>
    static Tween To(Tweenable property, Transform transform, Vector3 end, float seconds, bool shortWay = false) =>
        property.To(transform, end.AsVector4(), seconds, transform.Object, shortWay);

    /// <summary>
    /// The run doesn't yet know what to move, so each caller must chain Punch or Shake to it at
    /// once.
    /// </summary>
    static WobbleRun Wobble(Transform transform, float seconds) => Tweens.Start<WobbleRun>(seconds, transform, transform.Object);
}
