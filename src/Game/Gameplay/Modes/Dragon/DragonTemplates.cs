/*
 * Builds both dragons with one method that differs only in scale and wing beat. It puts the
 * collider, picture rig and effects under the root, hands them to the view, and lets the shared
 * ball templates assemble the controllers around it. Three animation layers run side by side, for
 * flying, the mouth and blinking; they drive different objects, so none overwrites another. The
 * mouth layer follows the flag and the shot that the controller triggers through the view.
 */
using Tumbrix.Gameplay.Balls;
using Tumbrix.Gameplay.Balls.Hits;
using Tumbrix.Gameplay.Balls.Looks;
using Tumbrix.Gameplay.Elements;
using Tumbrix.Gameplay.Fx;
using Tumbrix.Gameplay.Fx.Visuals;

namespace Tumbrix.Gameplay.Modes.Dragon;

/// <summary>The two sizes of dragon.</summary>
[Templates]
static class DragonTemplates
{
    /// <summary>A little larger than the drawn belly.</summary>
    const float Radius = 0.95f;
    /// <summary>
    /// Shared with the controller's wait, so the ember reaches full size just as the rearing ends.
    /// </summary>
    const float Breath = DragonBallController.AttackHaste;

    [Address("Balls/DragonMedium")]
    public static ABallController Medium(SceneObject root) => Dragon(root, size: 0.85f, beatSeconds: 0.42f);

    [Address("Balls/DragonBig")]
    public static ABallController Big(SceneObject root) => Dragon(root, size: 1.2f, beatSeconds: 0.62f);

    static DragonBallController Dragon(SceneObject root, float size, float beatSeconds)
    {
        // The root's scale applies to all that hangs below it: the big dragon's collider radius
        // becomes 1.2 * 0.95 = 1.14.
        root.Transform.LocalScale = new(size);
        var collider = root.Add<CircleCollider>(circle => circle.Radius = Radius);
        BallTemplates.AddShadow(root, collider);
        var stage = root.Child("Stage");
        var body = stage.Child("Body");
        var rig = new DragonRig(body.Child("Figure"));
        var label = BallTemplates.Number(body, new(1.2f, 1), 66);
        label.Style = TextStyle.Outlined;
        var effects = stage.Child("Effects").Transform;
        effects.LocalScale = new(2 * Radius);

        var view = root.Add<DragonBallView>(view =>
        {
            view.Collider = collider;
            // The rig puts the body first in Hide, so the body decides whether the dragon counts
            // as visible.
            view.VisibilityTracker = rig.Hide[0].Object.Add<RendererVisibilityTracker>();
            view.FXParent = effects;
            view.Effects = [root.Add<BaseFlameEffect>()];
            view.BallAnimator = Animate(rig, beatSeconds);
            view.Pulse = body.Add<HitPulse>(pulse => pulse.Lit = [.. rig.Hide]);
            view.Figure = rig.Figure.Transform;
            view.Ember = rig.Ember.Transform;
            view.Label = label;
            view.SortingDepth = rig.Figure.Add<SortGroup>(group => group.SortingLayer = SortingLayers.Ball);
        });
        var dragon = BallTemplates.Assemble<DragonBallController, BallHitController, DragonBallMoveController>(root, view);
        // The dragon lowers its head to spit. The balls appear where its snout is at that moment.
        dragon.BallSpawnAnchor = rig.Figure.Child("Mouth", 1.3f, 0).Transform;
        // The spray hangs on the head and swings with it, whereas the spawn anchor is fixed to the
        // figure.
        dragon.AttackParticles = rig.Head.Child("Spray", 0.9f, -0.3f).Spray("dragon-breath");
        return dragon;
    }

    /// <summary>
    /// Keys are pairs of time and value. Each flying track ends on its first value, so the loop
    /// doesn't jump. The far wing peaks slightly after the near one, at 0.45 of a beat instead of
    /// 0.4.
    /// </summary>
    static Animator Animate(DragonRig rig, float beat)
    {
        var animator = rig.Figure.Add<Animator>();
        animator.State(
            "Fly",
            new AnimationClip(loop: true)
                .Track(angle => rig.NearWing.LocalAngle = angle, (0, -14), (beat * 0.4f, 52), (beat, -14))
                .Track(angle => rig.FarWing.LocalAngle = angle, (0, -40), (beat * 0.45f, 18), (beat, -40))
                .Track(angle => rig.Tail.LocalAngle = angle, (0, 9), (beat * 0.6f, -9), (beat, 9))
                .Track(y => rig.Figure.Transform.LocalPosition = new(0, y, 0), (0, -0.03f), (beat * 0.5f, 0.04f), (beat, -0.03f))
        );
        // A shot takes 0.3 seconds and returns to Calm. If the flag is still set, Calm leads back
        // to Rear and the ember grows again for the next ball; after the last ball the flag is off
        // and the mouth stays calm.
        animator
            .Layer(1)
            .State("Calm", Mouth(rig, head: [(0, 0)], jaw: [(0, -4), (0.7f, -10), (1.4f, -4)], ember: [(0, 0)], loop: true))
            .State("Rear", Mouth(rig, [(0, 0), (Breath * 0.7f, 30)], [(0, -4), (Breath * 0.7f, -34)], [(0, 0), (Breath, 1)]))
            .State(DragonBallView.Shot, Mouth(rig, [(0, -38), (0.12f, -44), (0.3f, 0)], [(0, -44), (0.3f, -6)], [(0, 0)]), then: "Calm")
            .When(() => animator.IsSet(DragonBallView.ShotPreparing), to: "Rear", from: "Calm")
            .When(() => !animator.IsSet(DragonBallView.ShotPreparing), to: "Calm", from: "Rear");
        // The beat lengthens the clip, so the two sizes blink at different intervals: 3.22 seconds
        // for the big one, 3.02 for the medium.
        animator.Layer(2).State("Blink", new AnimationClip(2.6f + beat, loop: true).Show(rig.Lid.Object, from: 2, until: 2.13f));
        return animator;
    }

    /// <summary>
    /// Each clip sets all three tracks, even to a constant, so that no pose is left over from the
    /// previous state. A lone ember key of 0 keeps the ember hidden.
    /// </summary>
    static AnimationClip Mouth(DragonRig rig, Pose[] head, Pose[] jaw, Pose[] ember, bool loop = false) =>
        new AnimationClip(loop: loop)
            .Track(angle => rig.Head.Transform.LocalAngle = angle, head)
            .Track(angle => rig.Jaw.LocalAngle = angle, jaw)
            .Track(size => rig.Ember.Transform.LocalScale = new(size), ember);
}
