using Tumbrix.Gameplay.Cannon.Wreckage;
using Tumbrix.Gameplay.Fx;
using Tumbrix.Gameplay.Fx.Vibration;

namespace Tumbrix.Gameplay.Weapons.Looks;

/// <summary>The guns and the figure, standing on the ground at their origin. Their sprites come from the livery of the look that names them.</summary>
[Templates]
static class WeaponTemplates
{
    const float BarrelHeight = 0.98f;
    const float CarriageHeight = 0.44f;
    const float MuzzleHeight = 1.45f;

    [Address("Weapons/Cannon")]
    public static BaseWeaponView Cannon(SceneObject root) =>
        Gun(root, "Fire", new(Depth: 0.13f, Seconds: 0.16f, FlashSize: 0.95f, "fx/muzzle", Color.White));

    [Address("Weapons/Shotgun")]
    public static BaseWeaponView Shotgun(SceneObject root) =>
        Gun(root, "FireShotgun", new(Depth: 0.26f, Seconds: 0.38f, FlashSize: 1.6f, "fx/muzzle", Color.White));

    [Address("Weapons/Boomerang")]
    public static BaseWeaponView Boomerang(SceneObject root) =>
        Gun(root, "FireBoomerang", new(Depth: 0.18f, Seconds: 0.26f, FlashSize: 0.8f, "fx/spark", new(0.85f, 1, 0.7f)));

    [Address("Weapons/Saw")]
    public static BaseWeaponView Saw(SceneObject root) =>
        Gun(root, "FireSaw", new(Depth: 0.12f, Seconds: 0.14f, FlashSize: 0.9f, "fx/spark", new(1, 0.9f, 0.5f)));

    [Address("Weapons/Bfg")]
    public static BaseWeaponView Bfg(SceneObject root)
    {
        var view = Gun(root, "FireBfg", new(Depth: 0.32f, Seconds: 0.45f, FlashSize: 1.2f, "fx/burst", new(0.6f, 1, 0.35f)));
        view.Transition = new() { IsEnabled = true, HidePreviousDelay = BaseWeaponView.HideSeconds };
        view.HapticsAction = HapticsActions.BFGShoot;
        return view;
    }

    [Address("Weapons/Hero")]
    public static CharacterWeaponView Hero(SceneObject root)
    {
        var view = root.Add<CharacterWeaponView>();
        var figure = root.Child("Figure");
        var body = view.Picture(figure.Child("Body", 0, 0.86f), "hero/body", order: 2).Transform;
        view.Picture(figure.Child("LeftFoot", -0.22f, 0.13f), "hero/foot", order: 1);
        view.Picture(figure.Child("RightFoot", 0.22f, 0.13f), "hero/foot", order: 1);
        view.ViewPivot = root.Transform;
        view.FireAnchor = figure.Child("FireAnchor", 0, MuzzleHeight).Transform;
        view.IsMovableAnchorX = true;

        var animator = view.Animator = root.Add<Animator>(animator => animator.OnRealTime = true);
        AnimatedValue squat = new(by =>
        {
            body.LocalPosition = new(0, 0.86f - by * 0.6f, 0);
            body.LocalScale = new(1 + by, 1 - by, 1);
        });
        AnimatedValue tilt = new(angle => figure.Transform.LocalAngle = angle);
        AnimationClip Bob(float depth, float seconds) =>
            new AnimationClip(loop: true).Track(squat, (0, 0), (seconds / 2, depth), (seconds, 0));
        AnimationClip Fall(float angle) => new AnimationClip().Track(tilt, (0, 0), (0.5f, angle, Ease.OutBounce));
        bool Died(int variant) =>
            !animator.IsSet(CharacterWeaponView.AliveFlag) && animator.Number(CharacterWeaponView.DeathType) == variant;

        animator
            .Layer(CharacterWeaponView.MovingMenuLayer)
            .State("Idle", Bob(0.03f, 1.6f))
            .State("Talk", Bob(0.05f, 0.4f))
            .When(() => animator.IsSet(CharacterWeaponView.IntroIdleFlag), "Talk")
            .When(() => !animator.IsSet(CharacterWeaponView.IntroIdleFlag), "Idle");
        animator.Layer(CharacterWeaponView.MovingGameplayLayer).State("Run", Bob(0.05f, 0.5f));
        animator
            .Layer(CharacterWeaponView.ShootingLayer)
            .State("Hold")
            .State("Shoot", Bob(0.09f, 0.14f))
            .When(() => animator.IsSet(AWeaponView.FireFlag), "Shoot")
            .When(() => !animator.IsSet(AWeaponView.FireFlag), "Hold");
        animator
            .Layer(CharacterWeaponView.ShootingLayer + 1)
            .State("Stand", new AnimationClip().Track(tilt, (0, 0)))
            .State("FallLeft", Fall(80))
            .State("FallRight", Fall(-80))
            .When(() => animator.IsSet(CharacterWeaponView.AliveFlag), "Stand")
            .When(() => Died(0), "FallLeft")
            .When(() => Died(1), "FallRight");
        return view;
    }

    static BaseWeaponView Gun(SceneObject root, string clip, Recoil recoil)
    {
        var view = root.Add<BaseWeaponView>();
        var rig = root.Child("Rig");
        var barrel = rig.Child("Barrel", 0, BarrelHeight);
        var carriage = rig.Child("Carriage", 0, CarriageHeight);
        var tube = view.Paint(barrel.Child("Tube"), "-barrel", order: 1).Transform;
        var frame = view.Paint(carriage.Child("Frame"), "-carriage", order: 2).Transform;

        var muzzle = rig.Child("Muzzle", 0, MuzzleHeight - 0.1f);
        var flame = muzzle.Child("Flame");
        flame.Add<Image>(image =>
        {
            image.Sprite = Sprite.Named(recoil.Flash);
            image.Color = recoil.Tint;
            image.Pivot = new(0.5f, 0.15f);
            image.Order = 4;
        });

        view.Rig = rig.Transform;
        view.Flash = muzzle.Transform;
        view.FireAnchor = root.Child("FireAnchor", 0, MuzzleHeight).Transform;
        (view.Parts, view.ExplodeDisabledParts, view.CanExplode) = (
            [
                barrel.Add<CannonPart>(part =>
                {
                    part.Radius = 0.35f;
                    part.FlatAngle = 90;
                }),
                carriage.Add<CannonPart>(part => part.Radius = 0.24f),
            ],
            [muzzle],
            true
        );
        view.ProjectileView = tube.Object.Child("Projectile", 0, MuzzleHeight - BarrelHeight).Add<Image>(image => image.IsEnabled = false);
        view.DoubleDamage = Sprite.Named("shot/fireball");
        view.Sounds.ClipName = clip;
        view.DestroyFxEnum = FxEnum.FxPlayerDeathUniversal;
        view.Animator = Animate(root.Add<Animator>(), tube, frame, flame, recoil);
        return view;
    }

    static Animator Animate(Animator animator, Transform tube, Transform frame, SceneObject flame, Recoil recoil)
    {
        AnimatedValue kick = new(by =>
        {
            tube.LocalPosition = new(0, -by, 0);
            tube.LocalScale = new(1 + by * 0.8f, 1 - by * 0.4f, 1);
            frame.LocalPosition = new(0, -by * 0.2f, 0);
        });
        AnimatedValue flash = new(size =>
        {
            flame.IsActive = size > 0;
            flame.Transform.LocalScale = new(size, size, 1);
        });

        var idle = new AnimationClip().Track(kick, (0, 0)).Track(flash, (0, 0));
        var shot = new AnimationClip()
            .Track(kick, (0, recoil.Depth), (0.02f, recoil.Depth), (recoil.Seconds, 0, Ease.OutBack))
            .Track(flash, (0, recoil.FlashSize), (recoil.Seconds * 0.5f, 0, Ease.InQuad));
        var reload = new AnimationClip(loop: true).Track(kick, (0, 0), (0.2f, 0.07f), (0.4f, 0)).Track(flash, (0, 0));
        animator
            .State(BaseWeaponView.IdleState, idle)
            .State(BaseWeaponView.ShotTrigger, shot, then: BaseWeaponView.IdleState)
            .State("Reload", reload)
            .When(() => animator.IsSet(BaseWeaponView.ReloadFlag), "Reload", from: BaseWeaponView.IdleState)
            .When(() => !animator.IsSet(BaseWeaponView.ReloadFlag), BaseWeaponView.IdleState, from: "Reload");
        return animator;
    }

    /// <summary>How far and how long a barrel kicks back, and the flash at its mouth.</summary>
    sealed record Recoil(float Depth, float Seconds, float FlashSize, string Flash, Color Tint);
}
