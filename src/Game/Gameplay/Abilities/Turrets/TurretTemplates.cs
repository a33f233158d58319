/*
 * Builds the turret's object tree: one controller with a health bar and a sleeping view for each
 * tier. In a view, the guns and muzzles hang below the head, so the aimer turns them together. All
 * that an explosion hides is below the model, while the wreck is the model's sibling and so stays
 * visible.
 */
using Tumbrix.Gameplay.Cannon.Wreckage;
using Tumbrix.Gameplay.Fx;
using Tumbrix.Gameplay.SpawnObjects;
using Tumbrix.Meta.Items;

namespace Tumbrix.Gameplay.Abilities.Turrets;

/// <summary>The turret in its five tiers. Its origin is at ground level.</summary>
[Templates]
static class TurretTemplates
{
    const float GunHeight = 0.62f;
    const float MuzzleReach = 0.62f;

    /// <summary>Degrees by which the flak guns point outwards, away from the main gun's line.</summary>
    const float FlakSplay = 14;

    [Address("Abilities/Turret")]
    public static TurretController Turret(SceneObject root)
    {
        var turret = root.Add<TurretController>();
        // The sprites count tiers from 1, but the array is read by an index from 0, so index 0
        // holds tier 1.
        turret.ViewsByTier = [.. Enumerable.Range(1, AItem.MaxLevel).Select(tier => View(root.Child("Tier").Asleep(), tier))];
        turret.HealthView = GadgetBar.Add(root.Child("Health", 0, -0.25f));
        return turret;
    }

    static Turret View(SceneObject root, int tier)
    {
        var view = root.Add<Turret>();
        var model = root.Child("Model");
        var head = model.Child("Head", 0, GunHeight);
        model.Child("Base", 0, 0.32f).Show($"turret/base-{tier}");
        view.ViewPivot = model.Transform;
        view.RotateAnchor = head.Transform;
        view.FireAnchor = head.Child("Muzzle", 0, MuzzleReach).Transform;
        view.FlashMuzzle = view.FireAnchor;
        view.CannonAnim = Gun(head.Child("Gun").Show($"turret/gun-{tier}", order: 2), view.FireAnchor.Object);
        // It sits on the model and not on the root, so that aiming ends when the explosion hides
        // the model.
        view.CannonAutoAimer = model.Add<CannonAutoAimer>();
        view.CannonAutoAimer.RotateAnchor = view.RotateAnchor;
        view.CannonAutoAimer.FireAnchor = view.FireAnchor;
        view.FlakGuns =
            tier == AItem.MaxLevel ? [Flak(head.Child("Flak", -0.46f), isLate: false), Flak(head.Child("Flak", 0.46f), isLate: true)] : [];
        view.DamagedEffects = [Smoke(model, "turret-smoke"), Smoke(model, "turret-more-smoke"), Smoke(model, "turret-most-smoke")];
        view.CannonExplode = Wreck(root.Child("Wreck"), tier);
        view.FireSoundName = "FireTurret";
        view.EffectType = ChargeAbilityEffectType.Turret1;
        view.AppearanceFxEnum = FxEnum.FxTurretGet;
        view.DestroyFxEnum = FxEnum.FxTurretDestruction;
        return view;
    }

    /// <summary>
    /// One value drives recoil and flash: at 1 the barrel sits 0.08 back and the flame has scale
    /// 0.5, at 0 the barrel is at rest and the flame has no size. The barrel's local position is
    /// overwritten, so its object belongs at its parent's origin.
    /// </summary>
    static Animator Gun(Image barrel, SceneObject muzzle)
    {
        var flame = muzzle.Child("Flame").Show("fx/muzzle", order: 3);
        flame.Pivot = new(0.5f, 0.15f);
        AnimatedValue kick = new(by =>
        {
            barrel.Transform.LocalPosition = new(0, -0.08f * by, 0);
            flame.Transform.LocalScale = new(0.5f * by);
        });
        var animator = barrel.Object.Add<Animator>();
        animator
            .State("Idle", new AnimationClip().Track(kick, (0, 0)))
            .State("Fire", new AnimationClip().Track(kick, (0, 1), (0.09f, 0)), then: "Idle");
        return animator;
    }

    static FlakGun Flak(SceneObject root, bool isLate)
    {
        var muzzle = root.Child("Muzzle", 0, 0.4f);
        var gun = root.Add<FlakGun>();
        // A positive angle turns left: the gun at x = -0.46 gets 14 degrees, the one at 0.46 gets
        // -14. The sign is read from the position, so root must be placed beforehand.
        root.Transform.LocalAngle = -FlakSplay * Mathf.Sign(root.Transform.LocalPosition.X);
        // This gun's timer starts half full: at a cooldown of 0.5 s it first fires 0.25 s after
        // waking, the other gun after 0.5 s.
        gun.DelayHalfRate = isLate;
        gun.FirePivot = muzzle.Transform;
        gun.Anim = Gun(root.Child("Gun").Show("turret/flak", order: 1), muzzle);
        gun.FireEffect = muzzle.Spray("flak-puffs", order: 3);
        return gun;
    }

    static SceneObject Smoke(SceneObject model, string look) => model.Child("Smoke", 0, GunHeight).Asleep().Spray(look, order: -1).Object;

    static CannonExplodeController Wreck(SceneObject root, int tier)
    {
        var wreck = root.Add<CannonExplodeController>();
        wreck.LaunchSpeed = (3, 5);
        wreck.ShowsDeathEffects = false;
        // The same sprites at the same heights as in View, so the turret breaks apart where it
        // stood.
        wreck.Debris = [Piece($"turret/base-{tier}", -0.1f, 0.32f), Piece($"turret/gun-{tier}", 0.1f, GunHeight)];
        return wreck;

        CannonPart Piece(string sprite, float x, float y) => root.Child("Piece", x, y).Asleep().Show(sprite).Object.Add<CannonPart>();
    }
}
