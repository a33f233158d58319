using Tumbrix.Gameplay.Fx.Pools;
using Tumbrix.Gameplay.SpawnObjects;
using Tumbrix.Gameplay.Weapons.Bullets;
using Tumbrix.Gameplay.Weapons.Observers;

namespace Tumbrix.Gameplay.Weapons.Looks;

/// <summary>The observers that the recipes of guns and figures put on their looks, each with what it shows.</summary>
[Templates]
static class WeaponTrimmings
{
    const string SmokeAddress = "Weapons/Smoke";
    const string HotSmokeAddress = "Weapons/HotSmoke";
    const int Order = 5;

    static readonly Material Glowing = Material.Hsv.Variant().Set("Saturation", 1.35f).Set("Brightness", 1.3f);

    [Address(SmokeAddress)]
    public static FxObject Smoke(SceneObject root) => Puff(root, Color.White.WithAlpha(0.7f));

    [Address(HotSmokeAddress)]
    public static FxObject HotSmoke(SceneObject root) => Puff(root, Color.Hex(0xFF9D3B));

    /// <summary>What every look has: it glows under double damage, kicks up dust, and signals when it is wrecked.</summary>
    public static void AddCommon(SceneObject root, Renderer barrel)
    {
        var hot = root.Add<WeaponViewHotMaterialSwitcher>();
        hot.Target = barrel;
        hot.HotMaterial = Glowing;

        var trail = root.Add<WeaponViewTrailParticles>();
        trail.SpeedThreshold = 7;
        trail.LeftTrail = Dust(root, side: -1).Streaming(28, Emitter.Cone(40, 160), (0.4f, 1.2f));
        trail.RightTrail = Dust(root, side: 1).Streaming(28, Emitter.Cone(40, 20), (0.4f, 1.2f));

        var distress = root.Add<WeaponViewDeathEffects>();
        distress.ExpandingRings = Signal(root, "fx/circle", rate: 1.6f);
        distress.RadiationPulse = Signal(root, "fx/glow", rate: 1);
    }

    public static void AddSparks(SceneObject muzzle, Animator recoil)
    {
        var sparks = muzzle
            .Child("Sparks")
            .Sparkle("fx/dot", Color.Hex(0xFFE680), (0.06f, 0.11f), 0.3f, Order)
            .Streaming(9, Emitter.Cone(150), (2, 4));
        sparks.Duration = 1 / 3f;
        var pace = muzzle.Add<WeaponViewShotParticlesSpeedUp>();
        pace.TargetFXs = [sparks];
        var loop = muzzle.Add<WeaponViewShotParticlesLooped>();
        loop.RootFireFx = sparks;
        loop.FireFxs = [sparks];
        loop.ShotParticlesSpeedUp = pace;
        muzzle.Add<WeaponViewAnimationSpeedUp>().Animators = [recoil];
    }

    public static void AddSmoke(SceneObject root, Transform muzzle)
    {
        var smoke = root.Add<WeaponViewShotParticles>();
        smoke.SpawnPivot = muzzle;
        smoke.CooldownBetween = 0.1f;
        smoke.ShotFxPrefab = Assets.Get<Template<FxObject>>(SmokeAddress)!;
        smoke.HotShotFxPrefab = Assets.Get<Template<FxObject>>(HotSmokeAddress);
    }

    public static void AddSlingshot(Image load)
    {
        AnimatedValue size = new(scale => load.Transform.LocalScale = new(scale), 1);
        var animator = load.Object.Add<Animator>();
        animator
            .State("Loaded", new AnimationClip().Track(size, (0, 1)))
            .State("Shot", new AnimationClip().Track(size, (0, 0), (0.1f, 0), (0.26f, 1, Ease.OutBack)), then: "Loaded");
        load.Object.Add<WeaponViewBoomerangProjectile>().ProjectileAnimator = animator;
    }

    public static void AddSpinningBlade(Image load)
    {
        load.Object.Add<BulletSpin>().DegreesPerSecond = -240;
        var reload = load.Object.Add<WeaponViewReloadMaterialSwitcher>();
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
        skid.MinAcceleration = 250;
        skid.LeftFx = Dust(root, side: -1).Bursting(3, (1, 2.5f));
        skid.RightFx = Dust(root, side: 1).Bursting(3, (1, 2.5f));
        skid.LeftFx.Duration = skid.RightFx.Duration = 0.25f;
    }

    static Particles Dust(SceneObject root, int side) =>
        root.Child("Dust", 0.5f * side, 0.1f).Sparkle("fx/puff", Color.White.WithAlpha(0.6f), (0.18f, 0.32f), 0.3f, order: -1).LeftBehind();

    static SceneObject Signal(SceneObject root, string sprite, float rate)
    {
        var pulses = root.Child("Distress", 0, 0.5f)
            .Sparkle(sprite, Color.Hex(0xFF5A68), 4, 1.3f, order: -2)
            .Streaming(rate, Emitter.Point, 0)
            .Running();
        pulses.SizeOverLife = [0.1f, 0.7f, 1];
        pulses.AlphaOverLife = [1, 0.6f, 0];
        pulses.OnRealTime = true;
        return pulses.Object;
    }

    static FxObject Puff(SceneObject root, Color color)
    {
        var puffs = root.Sparkle("fx/puff", color, (0.3f, 0.55f), (0.3f, 0.5f)).Bursting(5, (1.5f, 4));
        puffs.Emitter = Emitter.Cone(130);
        return root.Add<FxObject>(effect => effect.ParticleSystems = [puffs]);
    }
}
