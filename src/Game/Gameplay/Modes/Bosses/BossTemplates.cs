/*
 * Builds each boss twice from the same rig: as a living ball and as the figure that plays its
 * defeat. Boss puts together the living one: first the veins and the view, then the eyes, the
 * controller, the burst effect and the aura, since each later part is handed earlier ones. Defeat
 * needs no controller or collider, only the figure, its limbs and its particles.
 */
using Tumbrix.Gameplay.Balls;
using Tumbrix.Gameplay.Balls.Hits;
using Tumbrix.Gameplay.Balls.Moving;
using Tumbrix.Gameplay.Fx;
using Tumbrix.Gameplay.Fx.Visuals;
using Tumbrix.Gameplay.Modes.Bosses.Looks;
using Tumbrix.Gameplay.SpawnObjects;

namespace Tumbrix.Gameplay.Modes.Bosses;

/// <summary>The three bosses, and the animation of each boss's defeat.</summary>
[Templates]
static class BossTemplates
{
    /// <summary>
    /// Each size scales both the living boss and its defeat, so that the figure doesn't change size
    /// when one takes the other's place.
    /// </summary>
    const float BatSize = 1.08f;
    const float OctopusSize = 0.98f;
    const float SawSize = 0.95f;

    /// <summary>Larger than the body, since the saw's teeth hit too.</summary>
    const float SawRadius = 1.4f;

    [Address("Bosses/Eight")]
    public static ABallController Eight(SceneObject root) => Boss<BossEightBallControllerReworked>(root, BossRig.Bat(root), BatSize);

    [Address("Bosses/Float")]
    public static ABallController Float(SceneObject root) =>
        Boss<BossFloatBallControllerReworked>(root, BossRig.Octopus(root), OctopusSize);

    [Address("Bosses/Roll")]
    public static ABallController Roll(SceneObject root) =>
        Boss<BossRollBallControllerReworked>(root, BossRig.Saw(root), SawSize, SawRadius);

    [Address("Bosses/EightDefeat")]
    public static BossDefeat EightDefeat(SceneObject root) => Defeat(root, BossRig.Bat(root), BatSize);

    [Address("Bosses/FloatDefeat")]
    public static BossDefeat FloatDefeat(SceneObject root) => Defeat(root, BossRig.Octopus(root), OctopusSize);

    [Address("Bosses/RollDefeat")]
    public static BossDefeat RollDefeat(SceneObject root) => Defeat(root, BossRig.Saw(root), SawSize);

    /// <summary>
    /// The radius is measured before the root is scaled: the saw's 1.4 becomes 1.4 * 0.95 = 1.33 on
    /// the field.
    /// </summary>
    static TBoss Boss<TBoss>(SceneObject root, BossRig rig, float size, float radius = BossRig.Radius)
        where TBoss : ABossBallControllerReworked, new()
    {
        root.Transform.LocalScale = new(size);
        // The order matters: BossBallBurstPhaseEffect picks the vein by the number of the
        // BurstType, so the first is for the first rage. Veins come before View, which copies the
        // rig's list of renderers; one that joined the list later would get no sorting order from
        // the view.
        Animator[] veins = [Vein(rig, new(0.74f, 0.92f)), Vein(rig, new(-0.84f, 0.8f))];
        var view = View(root, rig, radius);
        var eyes = root.Add<BossEyes>(eyes =>
        {
            eyes.Pupils = rig.Pupils;
            eyes.EyesAnimator = BossClips.Blinking(rig.Pupils.Object, rig.Face);
        });
        var boss = BallTemplates.Assemble<TBoss, BallHitController, BallMoveController>(root, view);
        // Thrown balls appear at the mouth, because BossAttacks reads its position for every ball.
        boss.BallSpawnAnchor = rig.Face.MouthOpened.Transform;
        boss.BurstPhaseEffect = root.Add<BossBallBurstPhaseEffect>(effect =>
        {
            effect.AngryVeins = veins;
            effect.BallView = view;
            effect.BossEyes = eyes;
            effect.Cracks = rig.Cracks;
            effect.Gathering = root.Child("Gathering").Spray("boss-gathering");
        });
        // Comes after the burst effect is assigned, because the aura watches it to know when to
        // darken the landscape.
        root.Add<BossAura>(aura =>
        {
            aura.Burst = boss.BurstPhaseEffect;
            aura.Hot = [.. rig.Hot];
            aura.Gloom = Backdrop(root.Child("Gloom"), "fx/dot", size: 60, new(0.06f, 0.02f, 0.16f), order: 0);
            aura.Rays = Backdrop(root.Child("Rays"), "fx/rays", size: 11, new(1, 0.62f, 0.2f), order: 1);
        });
        return boss;
    }

    /// <summary>Adds a picture in front of the landscape, and behind the cannons, bullets and balls.</summary>
    static Image Backdrop(SceneObject at, string sprite, float size, Color color, int order)
    {
        // Starting from the lowest order keeps both backdrops at the back of their layer, with the
        // rays (1) above the gloom (0).
        var image = at.Paint(sprite, SortingLayers.ExtraCannon, short.MinValue + order, new(size));
        // Invisible until BossAura raises the alpha.
        image.Color = color.WithAlpha(0);
        return image;
    }

    static Animator Vein(BossRig rig, Vector2 place) => BossClips.Throbbing(rig.Add("boss/vein", place).Object);

    static BossBallView View(SceneObject root, BossRig rig, float radius)
    {
        var collider = root.Add<CircleCollider>(circle => circle.Radius = radius);
        BallTemplates.AddShadow(root, collider);
        // A second copy of the body's picture, which BossBallView switches on for two frames after
        // a critical hit.
        var flash = rig.Add(rig.Body.Sprite!.Name);
        flash.Flash = Color.White;
        flash.Alpha = 0.75f;
        var effects = rig.Stage.Child("Effects").Transform;
        // Scales the effects to the collider's diameter, so the saw's are larger than those of the
        // other bosses.
        effects.LocalScale = new(2 * radius);
        return root.Add<BossBallView>(view =>
        {
            view.Collider = collider;
            view.VisibilityTracker = rig.Body.Object.Add<RendererVisibilityTracker>();
            view.FXParent = effects;
            view.ChangeBallColor = false;
            view.ColoredSprites = [new(rig.Body)];
            view.MaskSprite = Sprite.Named("ball/flash");
            view.Animator = BossClips.Animate(rig);
            view.Renderers = [.. rig.Renderers];
            view.HitFlashRenderer = flash;
            view.Roar = root.Child("Roar").Spray("boss-roar");
        });
    }

    static BossDefeat Defeat(SceneObject root, BossRig rig, float size)
    {
        root.Transform.LocalScale = new(size);
        rig.Face.Mood = BossMood.Beaten;
        // There is no BossBallView here to set the sorting orders, so the place in the list
        // decides, from back to front.
        for (var i = 0; i < rig.Renderers.Count; i++)
            rig.Renderers[i].Order = i;
        return root.Add<BossDefeat>(defeat =>
        {
            defeat.Figure = rig.Stage.Transform;
            defeat.Limbs = [.. rig.Limbs];
            defeat.Renderers = [.. rig.Renderers];
            // The blasts hang on the root, but the smoke hangs on the stage and so follows the
            // figure when the defeat moves it.
            defeat.Blasts = root.Child("Blasts").Spray("boss-blasts", SortingLayers.Front);
            defeat.Smoke = rig.Stage.Child("Smoke").Spray("boss-smoke");
        });
    }
}
