/*
 * Builds each gun's view from scene objects. The addressed methods describe the kick and flash in
 * a Recoil record and pass it to Gun, which assembles the rig, the wreck parts and the sounds and
 * hands the record on to Animate for the clips. Afterwards the addressed method adds what is
 * peculiar to its gun. Those additions depend on fields that Gun has filled, such as FireAnchor,
 * Animator and SpriteRenderers, whose first entry is used as the barrel.
 */
using Tumbrix.Gameplay.Cannon.Wreckage;
using Tumbrix.Gameplay.Fx.Vibration;
using Tumbrix.Gameplay.SpawnObjects;
using Tumbrix.Gameplay.Weapons.CannonSkins;

namespace Tumbrix.Gameplay.Weapons.Looks;

/// <summary>The guns, each with its origin on the ground. The <see cref="WeaponPrefabInfo"/> of a gun names its sprites.</summary>
[Templates]
static class WeaponTemplates
{
    public const float BarrelHeight = 0.98f;

    const float CarriageHeight = 0.44f;
    /// <summary>
    /// Measured from the ground. Anything hung on the barrel has to subtract BarrelHeight, which
    /// leaves 1.45 - 0.98 = 0.47.
    /// </summary>
    const float MuzzleHeight = 1.45f;
    /// <summary>
    /// Measured from the barrel's origin, so the load rests at 0.98 + 0.24 = 1.22 above the ground.
    /// </summary>
    const float LoadHeight = 0.24f;

    /// <summary>From the muzzle to the tip of the laser's emitter.</summary>
    public static readonly Vector3 LaserOffset = new(0, 0.55f, 0);
    public static readonly Vector2 FlashPivot = new(0.5f, 0.22f);

    [Address("Weapons/Cannon")]
    public static BaseWeaponView Cannon(SceneObject root)
    {
        var view = Gun(root, "Fire", new(Depth: 0.13f, Seconds: 0.16f, FlashSize: 0.95f));
        WeaponTrimmings.AddSparks(view.FireAnchor.Object, view.Animator);
        var selector = root.Add<DefaultSkinSelector>();
        selector.Parent = view.Rig;
        // The spread copies the renderers that exist now, so a picture painted after this line
        // would be absent from the list.
        selector.ExplodeMeshes = [.. view.SpriteRenderers];
        return view;
    }

    [Address("Weapons/Shotgun")]
    public static BaseWeaponView Shotgun(SceneObject root)
    {
        var view = Gun(root, "FireShotgun", new(Depth: 0.26f, Seconds: 0.38f, FlashSize: 1.5f));
        WeaponTrimmings.AddSmoke(root, view.FireAnchor);
        return view;
    }

    [Address("Weapons/Boomerang")]
    public static BaseWeaponView Boomerang(SceneObject root)
    {
        var view = Gun(root, "FireBoomerang", new(Depth: 0.18f, Seconds: 0.26f, FlashSize: 0.8f));
        // The load is a child of the barrel's picture and therefore follows its kick and stretch.
        WeaponTrimmings.AddSlingshot(Load(view));
        return view;
    }

    [Address("Weapons/Saw")]
    public static BaseWeaponView Saw(SceneObject root)
    {
        var view = Gun(root, "FireSaw", new(Depth: 0.12f, Seconds: 0.14f, FlashSize: 0.9f));
        WeaponTrimmings.AddSpinningBlade(Load(view));
        return view;
    }

    [Address("Weapons/Bfg")]
    public static BaseWeaponView Bfg(SceneObject root)
    {
        // With a flash of its own, this gun gets no TierFlash and no TierClipNames from Gun.
        var view = Gun(root, "FireBfg", new(Depth: 0.32f, Seconds: 0.45f, FlashSize: 1.2f, OwnFlash: "fx/burst"));
        // Only the hiding of the previous view is delayed. ShowNextDelay keeps its default of 0.
        view.Transition = new() { IsEnabled = true, HidePreviousDelay = BaseWeaponView.HideSeconds };
        view.HapticsAction = HapticsActions.BFGShoot;
        WeaponTrimmings.AddFlicker(view.SpriteRenderers[0], Color.Hex(0x9BFF5C));
        return view;
    }

    /// <summary>Puts a picture of the gun's next projectile behind the barrel.</summary>
    static Image Load(BaseWeaponView view) => view.Paint(view.SpriteRenderers[0].Object.Child("Load", 0, LoadHeight), "-load", order: 0);

    static BaseWeaponView Gun(SceneObject root, string clip, Recoil recoil)
    {
        var view = root.Add<BaseWeaponView>();
        var rig = root.Child("Rig");
        var barrel = rig.Child("Barrel", 0, BarrelHeight);
        var carriage = rig.Child("Carriage", 0, CarriageHeight);
        // The kick moves Tube and Frame, while their parents Barrel and Carriage stay put and
        // carry the wreck parts. The barrel is painted first because later code takes
        // SpriteRenderers[0] for it.
        var tube = view.Paint(barrel.Child("Tube"), "-barrel", order: 1).Transform;
        var frame = view.Paint(carriage.Child("Frame"), "-carriage", order: 2).Transform;

        var muzzle = rig.Child("Muzzle", 0, MuzzleHeight - 0.1f);
        var flame = muzzle.Child("Flame");
        var flash = flame.Show(recoil.OwnFlash ?? "muzzle/1", order: 4);
        flash.Pivot = FlashPivot;
        if (recoil.OwnFlash is null)
        {
            view.TierFlash = flash;
            // One clip name per tier in rising order. "FireSaw" gives FireSaw twice, FireSaw3
            // twice and then FireSaw5.
            view.Sounds.TierClipNames = [clip, clip, $"{clip}3", $"{clip}3", $"{clip}5"];
        }

        view.Rig = rig.Transform;
        view.Flash = muzzle.Transform;
        view.FireAnchor = root.Child("FireAnchor", 0, MuzzleHeight).Transform;
        view.LaserOffsetToAnchor = LaserOffset;
        view.Parts = [barrel.Add<CannonPart>(), carriage.Add<CannonPart>(part => part.Radius = 0.24f)];
        view.Parts[0].Radius = 0.35f;
        view.Parts[0].FlatAngle = 90;
        view.ExplodeDisabledParts = [muzzle];
        view.CanExplode = true;
        // Hidden at first. As a child of the tube it sits 0.47 above the barrel's origin, which is
        // muzzle height while the gun is at rest.
        view.ProjectileView = tube.Object.Child("Projectile", 0, MuzzleHeight - BarrelHeight).Add<Image>(image => image.IsEnabled = false);
        view.DoubleDamage = Sprite.Named("shot/fireball");
        view.Sounds.ClipName = clip;
        view.Animator = Animate(root.Add<Animator>(), tube, frame, flame, recoil);
        // Has to follow the painting above, since it needs the barrel's renderer.
        WeaponTrimmings.AddCommon(root, view.SpriteRenderers[0]);
        return view;
    }

    static Animator Animate(Animator animator, Transform tube, Transform frame, SceneObject flame, Recoil recoil)
    {
        // Moves the tube by the full kick and the frame by a fifth of it, and squashes the tube.
        // For the shotgun's 0.26 the tube drops 0.26 and scales to 1.208 by 0.896, while the frame
        // drops 0.052.
        AnimatedValue kick = new(by =>
        {
            tube.LocalPosition = new(0, -by, 0);
            tube.LocalScale = new(1 + by * 0.8f, 1 - by * 0.4f, 1);
            frame.LocalPosition = new(0, -by * 0.2f, 0);
        });
        // A size of 0 switches the flame object off instead of leaving it active at zero scale.
        AnimatedValue flash = new(size =>
        {
            flame.IsActive = size > 0;
            flame.Transform.LocalScale = new(size, size, 1);
        });

        // Holds both values at 0, so the gun is at rest and dark whatever the preceding clip did.
        var idle = new AnimationClip().Track(kick, (0, 0)).Track(flash, (0, 0));
        // Starts at full depth without a wind-up, holds for 0.02 seconds and springs back past
        // rest. The flash lasts half as long as the kick: 0.19 of 0.38 seconds for the shotgun.
        var shot = new AnimationClip()
            .Track(kick, (0, recoil.Depth), (0.02f, recoil.Depth), (recoil.Seconds, 0, Ease.OutBack))
            .Track(flash, (0, recoil.FlashSize), (recoil.Seconds * 0.5f, 0, Ease.InQuad));
        var reload = new AnimationClip(loop: true).Track(kick, (0, 0), (0.2f, 0.07f), (0.4f, 0)).Track(flash, (0, 0));
        // Reload is entered by its flag only from idle, so a flag raised during a shot waits until
        // the shot has returned to idle.
        animator
            .State(BaseWeaponView.IdleState, idle)
            .State(BaseWeaponView.ShotTrigger, shot, then: BaseWeaponView.IdleState)
            .State("Reload", reload)
            .When(() => animator.IsSet(BaseWeaponView.ReloadFlag), "Reload", from: BaseWeaponView.IdleState)
            .When(() => !animator.IsSet(BaseWeaponView.ReloadFlag), BaseWeaponView.IdleState, from: "Reload");
        return animator;
    }

    /// <summary>A barrel's kick and its flash. The tier decides the flash, unless <paramref name="OwnFlash"/> is set.</summary>
    sealed record Recoil(float Depth, float Seconds, float FlashSize, string? OwnFlash = null);
}
