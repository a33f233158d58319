/*
 * Builds the cannon's tree of objects in code and fills in the references that its components
 * need. Default makes the root and passes it, or a part that is already there, to private
 * builders, which add a group of components and return the one that the caller keeps. The order of
 * the calls matters: the wreck, the shield and the weapon mounts need the finished view, and the
 * input needs the wheel controller that comes with the weapon mounts.
 */
using Tumbrix.Gameplay.Cannon.Health;
using Tumbrix.Gameplay.Cannon.Wreckage;
using Tumbrix.Gameplay.Fx;
using Tumbrix.Gameplay.SpawnObjects;
using Tumbrix.Gameplay.Weapons;
using Tumbrix.Gameplay.Weapons.Looks;

namespace Tumbrix.Gameplay.Cannon;

/// <summary>The cannon. Its weapon and its wheels are mounted later.</summary>
[Templates]
public static class CannonTemplates
{
    // The weapon and the wheels are drawn between the shadow and the debris.
    const int ShadowOrder = -10;
    const int DebrisOrder = 30;
    const int ShieldOrder = 40;
    const float MuzzleY = 1.45f;

    [Address("Cannon/Default")]
    public static CannonController Default(SceneObject root)
    {
        root.Layer = Layers.Cannon;
        // The collider is narrower than the cannon looks, so that a ball that only grazes a wheel does no harm.
        root.Add<BoxCollider>(box =>
        {
            box.Size = new(0.8f, 1.2f);
            box.Offset = new(0, 0.6f);
        });
        var cannon = root.Add<CannonController>();
        cannon.Body = root.Add<Body>();
        cannon.View = Look(root.Child("View"));
        cannon.CannonHitController = root.Add<CannonHitController>(hits => hits.Cannon = cannon);
        cannon.CannonDropHitController = Collector(root.Child("Collector"));
        cannon.CannonExplodeController = Wreck(cannon.View);
        // Hangs under the view, so the bubble rolls and scales with the picture. The health bar
        // below hangs under the root, so RollFrom doesn't move it.
        cannon.CannonShieldController = Shield(cannon.View.Object.Child("Shield", 0, 0.7f));
        cannon.HealthView = HealthBar(root.Child("Health", 0, 2.05f));

        var fire = cannon.CannonFireController = Armament(cannon);
        cannon.CannonInputController = root.Add<CannonInputController>(input =>
        {
            input.WheelViewController = fire.WheelViewController;
            input.Body = cannon.Body;
        });
        return cannon;
    }

    /// <summary>The bar for a cannon's health, or for the seconds that a gadget has left.</summary>
    public static CannonHealthView HealthBar(SceneObject root)
    {
        // Scaling and switching off happen on this child, so the root with the view component
        // stays active while the bar is hidden.
        var bar = root.Child("Bar");
        var view = root.Add<CannonHealthView>();
        view.Bar = bar.Transform;
        view.Trough = bar.Child("Trough").Show("ui/bar", 0);
        // Starts at the left end: -0.76 is half of the width 1.52, and the pivot is on the left
        // edge, so a smaller width cuts the bar from the right. The trough is 0.08 larger both
        // ways, which leaves a rim of 0.04.
        view.Fill = bar.Child("Fill", -0.76f).Show("ui/bar-white", 1);
        view.Trough.Area = new(1.6f, 0.36f);
        view.Trough.Mode = ImageMode.Sliced;
        view.Fill.Area = new(1.52f, 0.28f);
        view.Fill.Mode = ImageMode.Sliced;
        view.Fill.Pivot = new(0, 0.5f);
        view.Fill.Color = Color.Hex(0x5CE04A);
        view.Text = Number(bar.Child("Points"), 32);
        // Children of the root and not of the bar, because the view switches the bar off when it
        // has faded.
        view.DamageTexts = [.. Enumerable.Range(0, 3).Select(_ => Number(new("Damage", root.Transform, isActive: false), 48))];
        root.Add<SortGroup>(group => group.SortingLayer = SortingLayers.Interface);
        return view;
    }

    static CannonView Look(SceneObject root) =>
        root.Add<CannonView>(view =>
        {
            view.SortGroup = root.Add<SortGroup>();
            view.Ghost = GhostPicture.Below(root);
            view.Shadow = root.Child("Shadow", 0, 0.01f).Show("ball/shadow", ShadowOrder);
            view.Shadow.Area = new(1.9f, 0.3f);
        });

    static CannonDropHitController Collector(SceneObject root)
    {
        // Reaches from -0.05 to 1.45 in height and 0.75 to each side, against 0.4 for the box that
        // balls hit, so a drop is caught where a ball would still miss.
        root.Add<BoxCollider>(box =>
        {
            box.Size = new(1.5f, 1.5f);
            box.Offset = new(0, 0.7f);
        });
        return root.Add<CannonDropHitController>();
    }

    static CannonFireController Armament(CannonController cannon)
    {
        var root = cannon.Object;
        var look = cannon.View.Object;
        var weaponHolder = look.Child("WeaponHolder").Transform;
        var wheelHolder = look.Child("WheelHolder").Transform;
        // A child of the view, so the muzzle follows its scale: on a satellite, at 0.75, it sits
        // about 1.09 above the root.
        var anchor = look.Child("BulletAnchor", 0, MuzzleY);
        return root.Add<CannonFireController>(fire =>
        {
            fire.CannonView = cannon.View;
            fire.BulletAnchor = anchor.Transform;
            fire.WeaponsFireController = root.Add<WeaponsFireController>();
            fire.WeaponViewController = root.Add<WeaponViewController>(looks =>
            {
                looks.CannonController = cannon;
                looks.WeaponParent = weaponHolder;
            });
            fire.WheelViewController = root.Add<WheelViewController>(looks =>
            {
                looks.CannonController = cannon;
                looks.WheelParent = wheelHolder;
            });
        });
    }

    static CannonExplodeController Wreck(CannonView view) =>
        view.Object.Add<CannonExplodeController>(wreck =>
        {
            // Seven bolts, at -3 to 3 times 0.15, so from -0.45 to 0.45 across.
            wreck.Debris = [.. Enumerable.Range(-3, 7).Select(place => Bolt(view.Object.Child("Bolt", place * 0.15f, 0.45f)))];
            wreck.HideObjects = [view.Shadow.Object];
        });

    static CannonPart Bolt(SceneObject root)
    {
        const float radius = 0.09f;
        root.IsActive = false;
        root.Show("cannon/roller", DebrisOrder).Area = new(radius * 2);
        return root.Add<CannonPart>(part =>
        {
            part.Radius = radius;
            part.IsRound = true;
        });
    }

    static CannonShieldController Shield(SceneObject root) =>
        root.Add<CannonShieldController>(shield =>
        {
            var bubble = new SceneObject("Bubble", root.Transform, isActive: false);
            shield.Bubble = bubble.Show("gadget/shield", ShieldOrder);
            shield.IdleParticles = bubble.Child("Glitter").Spray("shield-glitter", order: ShieldOrder + 1);
            // Not a child of the bubble, because the bubble is switched off at the end of its pop,
            // which could cut the burst short.
            shield.ExplosionParticles = root.Child("Pop").Spray("shield-splinters", order: ShieldOrder + 1);
        });

    static Text Number(SceneObject root, float size) =>
        root.Add<Text>(text =>
        {
            text.Size = size;
            text.SortingLayer = SortingLayers.Interface;
            // Above the trough at 0 and the fill at 1.
            text.Order = 2;
        });
}
