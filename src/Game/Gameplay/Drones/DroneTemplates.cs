/*
 * Builds the object trees of the drones, one method for each address that DroneManager loads. Most
 * start from Frame, which adds controller, body and view, and then fill in the view's models and
 * effects. Twins instead has a plain root that holds two complete drones made by Twin, and Catcher
 * gets its projectile from Net. Drawing orders are relative to Order, so a part with a lower
 * number lies behind the body.
 */
using Tumbrix.Gameplay.Drones.Catcher;
using Tumbrix.Gameplay.Drones.Merger;
using Tumbrix.Gameplay.Drones.Miner;
using Tumbrix.Gameplay.Drones.Stunner;
using Tumbrix.Gameplay.Drones.Twins;
using Tumbrix.Gameplay.Fx;
using Tumbrix.Gameplay.SpawnObjects;
using static Tumbrix.Gameplay.Drones.DroneParts;

namespace Tumbrix.Gameplay.Drones;

/// <summary>The five drones.</summary>
[Templates]
static class DroneTemplates
{
    static readonly Color Spark = Color.Hex(0xB8F2FF);
    static readonly Color Magic = Color.Hex(0xD8A8FF);

    [Address("MinerDrone")]
    public static IDroneController Miner(SceneObject root)
    {
        var drone = Frame<MinerDroneController, MinerDroneView>(root);
        var view = drone.View;
        // The drone's origin is the lower end of the mine that it carries, because that end touches the ground.
        view.Transform.LocalPosition = new(0, 0.6f, 0);
        // TwoModels runs this function twice, with "" and "-5", giving "drone/miner-body" and
        // "drone/miner-body-5". Eyes therefore ends up with one eye for each model.
        view.Views = TwoModels(view, (model, ending) =>
        {
            model.Show($"drone/miner-body{ending}", Order);
            view.Eyes.Add(model.Child("Eye", 0, -0.02f).Show("drone/eye", Order + 1));
            Rotor(model, 0, 0.55f, 1.3f);
        });
        view.Laser = view.Object.Child("Laser", 0, -0.4f).Asleep().Show("fx/beam", Order - 1, Spark, new(0.3f, 1));
        // Puts the pivot at the top middle, so a longer beam grows downwards from the drone.
        view.Laser.Pivot = new(0.5f, 1);
        return drone;
    }

    [Address("TwinsDrone")]
    public static IDroneController Twins(SceneObject root)
    {
        var twins = root.Add<TwinsDroneController>();
        twins.First = Twin(root.Child("First"), "plus");
        twins.Second = Twin(root.Child("Second"), "minus");
        // Both halves are built the same way, and only this flag and the sprite tell them apart.
        twins.Second.IsSecond = true;
        return twins;
    }

    [Address("MergerDrone")]
    public static IDroneController Merger(SceneObject root)
    {
        var drone = Frame<MergerDroneController, MergerDroneView>(root);
        var view = drone.View;
        view.Views = TwoModels(view, (model, ending) =>
        {
            var cape = model.Child("Cape", 0, -0.05f).Show($"drone/cape{ending}", Order - 1);
            // The pivot is near the top edge, so the cape turns about its upper end.
            cape.Pivot = new(0.5f, 0.92f);
            view.Capes.Add(cape.Transform);
            model.Show($"drone/merger-body{ending}", Order);
        });
        var on = view.Object;
        view.HatGlow = on.Child("HatGlow", 0, 0.35f).Asleep().Show("fx/glow", Order - 2, Magic, new(2)).Object;
        view.StartEffect = on.Child("Start").Spray("merger-start", order: Order + 1);
        view.InteractionEffect = on.Child("Suction").Spray("merger-suction");
        view.HatEffect = on.Child("Hat", 0, 0.6f).Spray("merger-hat", order: Order + 1);
        view.SkipEffect = on.Child("Skip").Spray("merger-skip", order: Order + 1);
        view.ExplosionEffect = on.Child("Merged").Spray("merger-merged", order: Order + 1);
        return drone;
    }

    [Address("StunnerDrone")]
    public static IDroneController Stunner(SceneObject root)
    {
        var drone = Frame<StunnerDroneController, BaseDroneView>(root);
        var model = drone.View.Object.Child("Model").Show("drone/stunner-body", Order).Object;
        Rotor(model, 0, 0.47f, 1.2f);
        // One entry starting at tier 0, so the look does not change with the tier.
        drone.View.Views = [(0, model)];
        return drone;
    }

    [Address("CatcherDrone")]
    public static IDroneController Catcher(SceneObject root)
    {
        var drone = Frame<CatcherDroneController, BaseDroneView>(root);
        var model = drone.View.Object.Child("Model").Show("drone/catcher-body", Order).Object;
        Rotor(model, -0.51f, 0.27f, 0.8f);
        Rotor(model, 0.51f, 0.27f, 0.8f);
        drone.View.Views = [(0, model)];
        // The net hangs under the view, not under the model, 0.95 below the view's origin.
        drone.Projectile = Net(drone.View.Object.Child("Net", 0, -0.95f));
        return drone;
    }

    /// <summary>
    /// The pole selects the sprites: "plus" gives "drone/twin-plus" and "drone/twin-plus-5".
    /// </summary>
    static TwinDroneController Twin(SceneObject root, string pole)
    {
        var twin = Frame<TwinDroneController, TwinDroneView>(root);
        var view = twin.View;
        // Scales the whole twin, children included, so the ball at -0.38 sits about 0.49 below the
        // root.
        root.Scaled(1.3f);
        var ball = view.Object.Child("Ball", 0, -0.38f);
        view.Views = TwoModels(view, (model, ending) => model.Show($"drone/twin-{pole}{ending}", Order));
        // The glow and the charge effect are children of this same ball object, so they move with
        // the pivot.
        view.Pivot = ball.Transform;
        view.AttackGlow = ball.Child("Glow").Asleep().Show("fx/glow", Order + 1, Spark, new(1.1f)).Object;
        view.ChargeParticle = ball.Child("Charge").Spray("twin-charge", order: Order + 1);
        return twin;
    }

    static CatcherDroneProjectile Net(SceneObject root)
    {
        // The layer and the collider belong to the same object as the projectile, which uses that
        // collider to ignore the balls it holds.
        root.Layer = Layers.Projectile;
        var net = root.Add<CatcherDroneProjectile>();
        // The circle is small, so that a small ball that touches the circle is near enough to be caught.
        net.Collider2D = root.Add<CircleCollider>(circle => circle.Radius = 0.3f);
        // The picture is 2.1 by 1.7, much larger than the collider, which is only 0.6 across.
        net.Net = root.Show("drone/net", Order - 1, area: new(2.1f, 1.7f));
        // Three places, so a fourth ball held at once would log an error and be drawn to the net's
        // own position.
        net.CatchPositions =
        [
            root.Child("Place", -0.55f, 0.15f).Transform,
            root.Child("Place", 0.55f, 0.15f).Transform,
            root.Child("Place", 0, -0.6f).Transform,
        ];
        return net;
    }
}
