/*
 * Builds the character in code: both bodies and both bases hang under one figure, and the Vodiz
 * pair starts asleep until a CharacterObjectReplacer swaps it in. One animator moves the result,
 * with Animate driving the body and AnimateFall tilting the whole figure. CharacterWeaponView
 * changes flags and layer weights at run time, so the layer numbers and flag names here must agree
 * with that class.
 */
using Tumbrix.Gameplay.Fx.Pools;
using Tumbrix.Gameplay.SpawnObjects;
using Tumbrix.Gameplay.Weapons.Observers;
using static Tumbrix.Gameplay.Weapons.Looks.CharacterWeaponView;

namespace Tumbrix.Gameplay.Weapons.Looks;

/// <summary>Creates the character that replaces the cannon: Duvaz on wheels, or Vodiz in boots if the configuration says so.</summary>
[Templates]
static class CharacterTemplates
{
    const float MuzzleHeight = 1.45f;
    const float BodyHeight = 0.86f;
    const float WheelRadius = 0.2f;
    const float FullLean = 14;
    const string Direction = "Direction";
    /// <summary>
    /// Sits just above the view's last layer, at 2 + 1 = 3, and the fall takes 4. A layer added to
    /// CharacterWeaponView must not collide with these.
    /// </summary>
    const int ShootingIdleLayer = ShootingLayer + 1;

    [Address("Weapons/Hero")]
    public static CharacterWeaponView Hero(SceneObject root)
    {
        var view = root.Add<CharacterWeaponView>();
        var figure = root.Child("Figure");
        var body = figure.Child("Body", 0, BodyHeight);
        // The order matters: index 0 is the default body and index 1 its replacement.
        Image[] bodies =
        [
            view.Picture(body.Child("Duvaz"), "duvaz/body", order: 2),
            view.Picture(body.Child("Vodiz").Asleep(), "hero/body", order: 2),
        ];
        // Each call adds a separate replacer for one pair. Both keep the same default flags and
        // read the same configuration, so body and base switch together.
        Replace(bodies[0].Object, bodies[1].Object);
        Replace(Wheels(view, figure.Child("Wheels")), Boots(view, figure.Child("Boots").Asleep()));

        view.ViewPivot = root.Transform;
        // A child of the figure, not of the body, so squatting and leaning leave the muzzle still
        // while a fall carries it along.
        view.FireAnchor = figure.Child("FireAnchor", 0, MuzzleHeight).Transform;
        view.IsMovableAnchorX = true;
        view.LaserOffsetToAnchor = WeaponTemplates.LaserOffset;
        view.Animator = root.Add<Animator>(animator => animator.OnRealTime = true);
        Animate(view.Animator, body.Transform);
        AnimateFall(view.Animator, figure.Transform);
        // Comes last because it reads the animator and the muzzle assigned above.
        Observe(view, bodies);
        return view;

        void Replace(SceneObject duvaz, SceneObject vodiz)
        {
            var replacer = root.Add<CharacterObjectReplacer>();
            replacer.DefaultObj = duvaz;
            replacer.CharacterObj = vodiz;
        }
    }

    static SceneObject Wheels(CharacterWeaponView view, SceneObject root)
    {
        var rotator = root.Add<WeaponViewWheelRotator>();
        // Also used as the height of the wheels' centres, so a wheel of this radius touches the
        // figure's zero height.
        rotator.WheelRadius = WheelRadius;
        rotator.Reverse = false;
        rotator.Wheels = [Wheel(-0.28f), Wheel(0.28f)];
        return root;

        Transform Wheel(float x) =>
            view.Picture(root.Child("Wheel", x, WheelRadius).Scaled(0.75f), "cannon/shotgun-2-wheel", order: 3).Transform;
    }

    static SceneObject Boots(CharacterWeaponView view, SceneObject root)
    {
        view.Picture(root.Child("LeftFoot", -0.22f, 0.13f), "hero/foot", order: 1);
        view.Picture(root.Child("RightFoot", 0.22f, 0.13f), "hero/foot", order: 1);
        return root;
    }

    static void Animate(Animator animator, Transform body)
    {
        // One number sets the whole pose. At 0.05 the body drops by 0.03 to 0.83 and is scaled to
        // 1.05 by 0.95. The lean is refreshed only when this value is applied; a Direction of 0.5
        // gives 7 degrees.
        AnimatedValue squat = new(by =>
        {
            body.LocalPosition = new(0, BodyHeight - by * 0.6f, 0);
            body.LocalScale = new(1 + by, 1 - by, 1);
            body.LocalAngle = FullLean * animator.Number(Direction);
        });
        animator
            .Layer(MovingMenuLayer)
            .State("Idle", Bob(0.03f, 1.6f))
            .State("Talk", Bob(0.05f, 0.4f))
            .When(() => animator.IsSet(IntroIdleFlag), "Talk")
            .When(() => !animator.IsSet(IntroIdleFlag), "Idle");
        animator.Layer(MovingGameplayLayer).State("Run", Bob(0.05f, 0.5f));
        Shoot(animator.Layer(ShootingLayer), Bob(0.06f, 0.14f));
        // The recoil is stronger while the character stands still.
        Shoot(animator.Layer(ShootingIdleLayer), Bob(0.11f, 0.14f));
        // Starts without influence. CharacterWeaponView.SetPlaying doesn't touch this weight, so
        // it has to be raised elsewhere.
        animator.Layer(ShootingIdleLayer).Weight = 0;

        // Ends at the depth it starts from, so the loop has no jump. Bob(0.06f, 0.14f) is deepest
        // at 0.07 seconds and level again at 0.14.
        AnimationClip Bob(float depth, float seconds) =>
            new AnimationClip(loop: true).Track(squat, (0, 0), (seconds / 2, depth), (seconds, 0));

        void Shoot(AnimatorLayer layer, AnimationClip recoil) =>
            layer
                .State("Hold")
                .State("Shoot", recoil)
                .When(() => animator.IsSet(AWeaponView.FireFlag), "Shoot")
                .When(() => !animator.IsSet(AWeaponView.FireFlag), "Hold");
    }

    static void AnimateFall(Animator animator, Transform figure)
    {
        AnimatedValue tilt = new(angle => figure.LocalAngle = angle);
        // Stand holds the tilt at 0, which sets the figure upright again after a revival.
        animator
            .Layer(ShootingIdleLayer + 1)
            .State("Stand", new AnimationClip().Track(tilt, (0, 0)))
            .State("FallLeft", Fall(80))
            .State("FallRight", Fall(-80))
            .When(() => animator.IsSet(AliveFlag), "Stand")
            .When(() => Died(0), "FallLeft")
            .When(() => Died(1), "FallRight");

        AnimationClip Fall(float angle) => new AnimationClip().Track(tilt, (0, 0), (0.5f, angle, Ease.OutBounce));

        // The flag is tested as well as the number, because DeathType keeps its last value after
        // the figure is revived.
        bool Died(int variant) => !animator.IsSet(AliveFlag) && animator.Number(DeathType) == variant;
    }

    static void Observe(CharacterWeaponView view, Image[] bodies)
    {
        var root = view.Object;
        var lean = root.Add<WeaponViewMoveAnimBlender>();
        lean.Animators = [view.Animator];
        lean.MoveDeltaToBlendRatio = 8;
        lean.SmoothTime = 0.08f;
        root.Add<WeaponViewIdleShootingSwitcher>().Animator = view.Animator;
        // Covers both bodies, since which of them is shown is decided only at start.
        root.Add<WeaponViewDeathMaterialSwitcher>().MaterialPairs =
        [
            .. bodies.Select(body => ((Renderer)body, Material.Plain, Material.Grey)),
        ];

        var flash = root.Add<WeaponViewShotSpriteFlash>();
        flash.Flash = view.FireAnchor.Object.Child("Flash").Show("muzzle/1", order: 4);
        flash.Flash.Pivot = WeaponTemplates.FlashPivot;
        flash.Sprites = [Sprite.Named("muzzle/1"), Sprite.Named("muzzle/2")];
        WeaponTrimmings.AddCommon(root, bodies[0]);
        WeaponTrimmings.AddSkid(root);
    }
}
