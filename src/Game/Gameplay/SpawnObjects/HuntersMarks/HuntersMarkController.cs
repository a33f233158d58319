/*
 * Animates the reticle on a marked ball. OnEnable plays the entry sequence, OnUpdate turns the
 * rotating pairs through Tick, and OnDisable stops the tweens and puts the pairs back at their
 * starting angles. The entry moves, tilts and scales Rig, while each pair places its own pictures
 * inside it. Shake and PlayPause share the paused flag, which stops Tick and is cleared by
 * EndShake and Rest.
 */
using Tumbrix.Meta.Items;

namespace Tumbrix.Gameplay.SpawnObjects.HuntersMarks;

/// <summary>The reticle on a marked ball.</summary>
public sealed class HuntersMarkController : BaseSpawnObject, IBallCommonDamageColorizer
{
    const float ActivationInitialScale = 0.4f;
    const float ActivationTilt = 20;
    const float ActivationDuration = 0.15f;
    const float ActivationOvershootScale = 1.2f;
    const float ActivationUndershootScale = 0.9f;
    const float ActivationPunchScale = 0.1f;

    /// <summary>Seconds for each of the overshoot, the undershoot and the punch.</summary>
    const float BeatSeconds = 0.1f;
    const float ActivationRotationSpeedMultiplier = 2;
    const float VerticalPairsInnerDistance = 0.25f;
    const float ShakeDistance = 0.25f;
    const float ShakeStrength = 0.25f;
    const float ShakeAngle = 10;

    static readonly Vector3 ActivationOffset = new(0.5f, 0.7f, 0);

    /// <summary>Holds all pictures. It moves in the entry animation, so that the object itself can follow the ball meanwhile.</summary>
    [Given]
    public Transform Rig = null!;

    [Given]
    public Pair[] RotatingPairs = null!;

    [Given]
    public Pair[] VerticalPairs = null!;

    /// <summary>These pictures are shown only at the end of the entry animation.</summary>
    [Given]
    public Pair[] VerticalPairsInner = null!;

    Tween intro;
    Tween shakeSequence;
    bool paused;

    /// <summary>The colour of the marked ball's damage numbers, except for critical hits.</summary>
    public Color Color => Color.Hex(0xFF4D6A);
    internal bool InActivation => intro.IsActive;

    /// <summary>The highest drawing order among the reticle's pictures, without what <see cref="SetSortingOrder"/> adds.</summary>
    public int MaxSortingOrder => DefaultSortingOrder.Values.DefaultIfEmpty().Max();

    /// <summary>
    /// Filled at first use, inactive pictures included, and then kept, so that repeated
    /// SetSortingOrder calls add to the initial orders and not to shifted ones.
    /// </summary>
    Dictionary<Renderer, int> DefaultSortingOrder =>
        field ??= Object.All<Renderer>(inactive: true).ToDictionary(sprite => sprite, sprite => sprite.Order);

    /// <summary>
    /// A radius up to 0.55 gives 0.5, a radius of 1.1 gives 0.75, and from 1.65 upwards the scale
    /// stays at 1.
    /// </summary>
    internal static float GetScaleFromRadius(float radius) => 0.5f + 0.5f * Mathf.Clamp01((radius - 0.55f) / 1.1f);

    public override void Init(int subTypeId, AItemConfig? itemConfig) { }

    public void SetRadius(float radius)
    {
        // The inner pairs are left out because CloseIn sets their distance without using their
        // radius.
        foreach (var pair in RotatingPairs.Concat(VerticalPairs))
        {
            pair.SetRadius(radius, GetScaleFromRadius(radius));
            pair.LayOut();
        }
    }

    public void SetSortingOrder(int order)
    {
        foreach (var (sprite, own) in DefaultSortingOrder)
            sprite.Order = order + own;
    }

    public void PlayIntro()
    {
        // Must come first: it ends the tweens of an earlier run, which would otherwise keep moving
        // Rig away from the start pose set below.
        Rest();
        Rig.LocalPosition = ActivationOffset;
        Rig.LocalScale = new(ActivationInitialScale);
        Rig.LocalAngle = ActivationTilt;
        // The move, the rotation and the closing gap share the first 0.15 s. The three scale beats
        // of 0.1 s follow, which makes 0.45 s in all. The inner pairs fade in during the last beat
        // and are hidden when it ends.
        intro = Tween
            .Sequence()
            .Append(Rig.MoveLocalTo(Vector3.Zero, ActivationDuration))
            .Join(Rig.RotateLocalTo(0, ActivationDuration))
            .Join(Tween.Value(ShakeDistance, 0, ActivationDuration, Frame).Ease(Ease.OutBack))
            .Append(Rig.ScaleTo(ActivationOvershootScale, BeatSeconds).Ease(Ease.OutBack))
            .Append(Rig.ScaleTo(ActivationUndershootScale, BeatSeconds).Ease(Ease.InQuad))
            .Append(Rig.PunchScale(new(ActivationPunchScale - 1), BeatSeconds))
            .Join(Tween.Value(0, 1, BeatSeconds, CloseIn).Ease(Ease.InOutSine))
            .OnComplete(HideInnerPairs);
    }

    /// <summary>Does nothing during the entry animation.</summary>
    public void Shake(float duration)
    {
        if (InActivation)
            return;
        // Tick has to stand still, because its LayOut would overwrite the positions that the shake
        // is moving.
        paused = true;
        shakeSequence.Kill();
        var shake = Tween.Sequence().AppendInterval(0);
        Vector3 strength = new(ShakeStrength, 0.1f * ShakeStrength, 0);
        foreach (var pair in RotatingPairs)
        {
            // The shake starts from a fixed pose: 10 degrees, with both pictures 0.25 outside the
            // radius.
            pair.RuntimeAngle = ShakeAngle;
            pair.LayOut(pair.Radius + ShakeDistance);
            shake.Join(pair.First.Transform.ShakePosition(strength, duration, randomness: 30));
            shake.Join(pair.Second.Transform.ShakePosition(strength, duration, randomness: 30));
        }
        shakeSequence = shake.OnComplete(EndShake);
    }

    internal void Tick(float deltaTime)
    {
        if (deltaTime <= 0 || paused)
            return;
        foreach (var pair in RotatingPairs)
        {
            // At speed 140, a step of 0.1 s adds 14 degrees, or 28 during the entry. The remainder
            // wraps a full turn, so 350 + 14 becomes 4.
            pair.RuntimeAngle = (pair.RuntimeAngle + (InActivation ? ActivationRotationSpeedMultiplier : 1) * pair.Speed * deltaTime) % 360;
            pair.LayOut();
        }
    }

    public void PlayPause() => paused = !paused;

    protected override void OnEnable() => PlayIntro();

    protected override void OnUpdate() => Tick(Time.Delta);

    protected override void OnDisable() => Rest();

    void Rest()
    {
        intro.Kill();
        shakeSequence.Kill();
        paused = false;
        HideInnerPairs();
        foreach (var pair in RotatingPairs.Concat(VerticalPairs))
        {
            pair.RuntimeAngle = pair.Angle;
            pair.LayOut();
        }
    }

    /// <summary>
    /// The gap runs from 0.25 to 0 on top of the radius. OutBack overshoots its target, so the
    /// arrows dip briefly inside the radius before they settle.
    /// </summary>
    void Frame(float gap)
    {
        foreach (var pair in VerticalPairs)
            pair.LayOut(pair.Radius + gap);
    }

    /// <summary>
    /// One progress value drives both fade and distance: at 0.5 the pictures are half opaque and
    /// 0.125 from the centre, and at 1 they meet there.
    /// </summary>
    void CloseIn(float progress)
    {
        foreach (var pair in VerticalPairsInner)
        {
            pair.SetShown(true);
            pair.First.Alpha = pair.Second.Alpha = progress;
            pair.LayOut(VerticalPairsInnerDistance * (1 - progress));
        }
    }

    void HideInnerPairs()
    {
        foreach (var pair in VerticalPairsInner)
            pair.SetShown(false);
    }

    void EndShake()
    {
        paused = false;
        // Returns the pictures to the radius but keeps the shake's angle, from which Tick then
        // turns on.
        foreach (var pair in RotatingPairs)
            pair.LayOut();
    }
}
