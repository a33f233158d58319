/*
 * Builds the animators that move a boss's picture. Animate puts the main one on the rig's stage
 * and makes its states with Clip, which ties a mood to a size curve and a squash curve; Blinking
 * and Throbbing make small separate animators for the eyes and for a vein. States given "then:
 * Idle" lead back to the idle loop, while the burst states name no successor and so need another
 * trigger to leave them.
 */
namespace Tumbrix.Gameplay.Modes.Bosses.Looks;

/// <summary>The animations of the bosses: their moods, blinking eyes and throbbing veins.</summary>
static class BossClips
{
    public const string Idle = nameof(Idle);
    public const string Spawn = nameof(Spawn);
    public const string Wince = nameof(Wince);
    public const string Inhale = nameof(Inhale);
    public const string UsualAttack = nameof(UsualAttack);
    public const string BurstPrepare = nameof(BurstPrepare);
    public const string BurstAttack = nameof(BurstAttack);
    public const string BurstBall = nameof(BurstBall);

    /// <summary>
    /// The moment when size, squash and mouthful peak. The clip's closing keys are fixed at 0.75 s,
    /// so this has to stay below that.
    /// </summary>
    public const float InhaleSeconds = 0.55f;

    /// <summary>
    /// The keys of BurstAttack are set relative to this moment: the mouth opens 0.1 s before it and
    /// the swelling peaks 0.05 s before it.
    /// </summary>
    const float Release = BossBallBurstPhaseEffect.WaitBeforeEffect;

    public static Animator Animate(BossRig rig)
    {
        var animator = rig.Stage.Add<Animator>();
        animator
            .State(Idle, Clip(rig, BossMood.Smug, size: [(0, 1)], squash: [(0, 0), (0.6f, 0.025f), (1.2f, 0)], loop: true))
            .State(Spawn, Clip(rig, BossMood.Roaring, [(0, 1), (0.12f, 1.2f), (0.6f, 1.14f), (0.8f, 1)], Wobble(0.07f, 0.8f)), then: Idle)
            .State(Wince, Clip(rig, BossMood.Hurt, [(0, 0.93f), (0.32f, 1)], Wobble(0.09f, 0.32f)), then: Idle)
            .State(
                Inhale,
                Clip(rig, BossMood.Inhaling, [(0, 1), (InhaleSeconds, 1.16f), (0.75f, 1)], [(0, 0), (InhaleSeconds, 0.07f), (0.75f, 0)])
                    .Track(Mouthful(rig), (0, 0.1f), (InhaleSeconds, 0.9f), (0.75f, 0)),
                then: Idle
            )
            .State(UsualAttack, Clip(rig, BossMood.Roaring, [(0, 1.16f), (0.08f, 0.94f), (0.45f, 1)], Wobble(-0.12f, 0.45f)), then: Idle)
            .State(BurstPrepare, Clip(rig, BossMood.Furious, [(0, 1), (0.2f, 0.9f)], [(0, 0)]))
            .State(
                BurstAttack,
                Clip(rig, BossMood.Furious, [(0, 0.9f), (Release - 0.05f, 1.3f), (Release + 0.1f, 1.05f)], [(0, 0)])
                    .Track(time => rig.Face.Mood = time < 1 ? BossMood.Furious : BossMood.Roaring, (0, 0), (Release - 0.1f, 1))
            )
            .State(BurstBall, Clip(rig, BossMood.Roaring, [(0, 1.22f), (0.08f, 0.96f), (0.9f, 1.22f)], Wobble(-0.12f, 0.4f)));
        return animator;
    }

    public static Animator Blinking(SceneObject at, BossFace face)
    {
        var animator = at.Add<Animator>();
        // The eyes count as blinking until the track reaches 1, at 0.14 s.
        var blink = new AnimationClip().Track(time => face.IsBlinking = time < 1, (0, 0), (0.14f, 1));
        animator.State(Idle).State(BossEyes.Clip, blink, then: Idle);
        return animator;
    }

    public static Animator Throbbing(SceneObject vein)
    {
        // Both states drive this one value. Appear ends at size 1, where Idle begins, so the vein
        // doesn't jump between them.
        var size = new AnimatedValue(size => vein.Transform.LocalScale = new(size));
        var animator = vein.Add<Animator>();
        animator
            .State(Idle, new AnimationClip(loop: true).Track(size, (0, 1), (0.12f, 1.25f), (0.5f, 1)))
            .State(BossBallBurstPhaseEffect.Appear, new AnimationClip().Track(size, (0, 0), (0.15f, 1.8f), (0.35f, 1)), then: Idle);
        return animator;
    }

    /// <summary>
    /// A swing that dies away in turns: by 0.07 and seconds 0.8 give 0.07 at 0 s, -0.042 at 0.28 s,
    /// 0.021 at 0.56 s and 0 at 0.8 s.
    /// </summary>
    static Pose[] Wobble(float by, float seconds) => [(0, by), (seconds * 0.35f, -by * 0.6f), (seconds * 0.7f, by * 0.3f), (seconds, 0)];

    static Action<float> Mouthful(BossRig rig) => size => rig.Mouthful.Transform.LocalScale = new(size);

    /// <summary>
    /// The single keys at 0 set the mood and empty the mouth on entry, which clears the ball left
    /// by an interrupted Inhale. A squash of 0.07 makes the body 1.07 wide and 0.93 high.
    /// </summary>
    static AnimationClip Clip(BossRig rig, BossMood mood, Pose[] size, Pose[] squash, bool loop = false) =>
        new AnimationClip(loop: loop)
            .Track(_ => rig.Face.Mood = mood, (0, 0))
            .Track(Mouthful(rig), (0, 0))
            .Track(value => rig.Stage.Transform.LocalScale = new(value), size)
            .Track(value => rig.Body.Transform.LocalScale = new(1 + value, 1 - value, 1), squash);
}
