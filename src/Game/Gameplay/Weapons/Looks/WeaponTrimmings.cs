/*
 * Attaches effect components to finished guns and characters and wires them to particles,
 * renderers and animators. The Add methods are called by template code once the objects they
 * receive exist, and the private helpers create the particle objects they share. The two smoke
 * templates are built separately and reach AddSmoke through their addresses.
 */
using Tumbrix.Gameplay.Fx;
using Tumbrix.Gameplay.Fx.Pools;
using Tumbrix.Gameplay.Weapons.Bullets;
using Tumbrix.Gameplay.Weapons.Observers;

namespace Tumbrix.Gameplay.Weapons.Looks;

/// <summary>Adds effects such as smoke, sparks and dust to guns and characters.</summary>
[Templates]
static class WeaponTrimmings
{
    const string SmokeAddress = "Weapons/Smoke";
    const string HotSmokeAddress = "Weapons/HotSmoke";
    /// <summary>
    /// One above the muzzle flash's order of 4.
    /// </summary>
    const int Order = 5;

    /// <summary>
    /// Shared by the double-damage glow and the saw blade's reload look, so a change here alters
    /// both.
    /// </summary>
    static readonly Material Glowing = Material.Hsv.Variant().Set("Saturation", 1.35f).Set("Brightness", 1.3f);

    [Address(SmokeAddress)]
    public static FxObject Smoke(SceneObject root) => Puff(root, "shot-smoke");

    [Address(HotSmokeAddress)]
    public static FxObject HotSmoke(SceneObject root) => Puff(root, "hot-shot-smoke");

    /// <summary>
    /// Adds what guns and characters share: a glow under double damage, dust during fast moves, and a distress signal for the wreck.
    /// </summary>
    public static void AddCommon(SceneObject root, Renderer barrel)
    {
        var hot = root.Add<WeaponViewHotMaterialSwitcher>();
        hot.Target = barrel;
        hot.HotMaterial = Glowing;

        var trail = root.Add<WeaponViewTrailParticles>();
        // Compared with the distance moved per second, not per frame.
        trail.SpeedThreshold = 7;
        trail.LeftTrail = Dust(root, side: -1, "wheel-dust-left");
        trail.RightTrail = Dust(root, side: 1, "wheel-dust-right");

        var distress = root.Add<WeaponViewDeathEffects>();
        distress.ExpandingRings = Signal(root, "distress-rings");
        distress.RadiationPulse = Signal(root, "distress-glow");
    }

    /// <summary>
    /// The animator must already exist, because its speed will follow the rate of fire along with
    /// the sparks.
    /// </summary>
    public static void AddSparks(SceneObject muzzle, Animator recoil)
    {
        var sparks = muzzle.Child("Sparks").Spray("muzzle-sparks", order: Order);
        var pace = muzzle.Add<WeaponViewShotParticlesSpeedUp>();
        pace.TargetFXs = [sparks];
        var loop = muzzle.Add<WeaponViewShotParticlesLooped>();
        loop.RootFireFx = sparks;
        loop.FireFxs = [sparks];
        // The looping component refers to the pace component, which is why that one is added
        // first.
        loop.ShotParticlesSpeedUp = pace;
        muzzle.Add<WeaponViewAnimationSpeedUp>().Animators = [recoil];
    }

    public static void AddSmoke(SceneObject root, Transform muzzle)
    {
        var smoke = root.Add<WeaponViewShotParticles>();
        smoke.SpawnPivot = muzzle;
        smoke.CooldownBetween = 0.1f;
        // The plain smoke must be found, as the null-forgiving mark asserts. The hot smoke may be
        // null.
        smoke.ShotFxPrefab = Assets.Get<Template<FxObject>>(SmokeAddress)!;
        smoke.HotShotFxPrefab = Assets.Get<Template<FxObject>>(HotSmokeAddress);
    }

    public static void AddSlingshot(Image load)
    {
        AnimatedValue size = new(scale => load.Transform.LocalScale = new(scale), 1);
        var animator = load.Object.Add<Animator>();
        // After a shot the load stays invisible for 0.1 seconds, then grows past full size and
        // settles at 0.26 seconds, the length of the boomerang gun's kick. The state name "Shot"
        // has to match the observer's ShotTriggerName.
        animator
            .State("Loaded", new AnimationClip().Track(size, (0, 1)))
            .State("Shot", new AnimationClip().Track(size, (0, 0), (0.1f, 0), (0.26f, 1, Ease.OutBack)), then: "Loaded");
        load.Object.Add<WeaponViewBoomerangProjectile>().ProjectileAnimator = animator;
    }

    public static void AddSpinningBlade(Image load)
    {
        load.Object.Add<BulletSpin>().DegreesPerSecond = -240;
        var reload = load.Object.Add<WeaponViewReloadMaterialSwitcher>();
        // The observer reads the usual material from this list when it is created, and gives it
        // back after the reload.
        reload.Renderers = [load];
        reload.ReloadMaterial = Glowing;
    }

    public static void AddFlicker(Renderer barrel, Color light)
    {
        var flicker = barrel.Object.Add<WeaponViewShotMaterialEffect>();
        flicker.Target = barrel;
        flicker.Color1 = light.WithAlpha(0.15f);
        flicker.Color2 = light.WithAlpha(0.3f);
    }

    public static void AddSkid(SceneObject root)
    {
        var skid = root.Add<WeaponViewRapidMoveParticles>();
        // A change of speed per second. Gaining 6 units per second within a 0.02-second frame
        // counts as 300 and raises dust, while gaining 4 counts as 200 and does not.
        skid.MinAcceleration = 250;
        skid.LeftFx = Dust(root, side: -1, "skid-dust");
        skid.RightFx = Dust(root, side: 1, "skid-dust");
    }

    /// <summary>
    /// The side is -1 for left or 1 for right and puts the dust 0.5 from the centre. The negative
    /// order sorts it below the gun's pictures.
    /// </summary>
    static Particles Dust(SceneObject root, int side, string look) => root.Child("Dust", 0.5f * side, 0.1f).Spray(look, order: -1);

    /// <summary>
    /// Returns the object, not the particles, because the distress observer shows and hides it
    /// through IsActive.
    /// </summary>
    static SceneObject Signal(SceneObject root, string look) => root.Child("Distress", 0, 0.5f).Spray(look, order: -2).Object;

    static FxObject Puff(SceneObject root, string look)
    {
        var puffs = root.Spray(look);
        return root.Add<FxObject>(effect => effect.ParticleSystems = [puffs]);
    }
}
