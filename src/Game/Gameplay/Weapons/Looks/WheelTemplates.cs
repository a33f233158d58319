/*
 * Builds what a gun stands on, as a pair of wheels, a track or nothing. Each visible wheel or
 * roller goes through Roll, which makes it turn with the distance travelled, and is collected in
 * the view's Wheels. The objects that carry CannonPart are parents of the turning pictures, so
 * they do not rotate themselves.
 */
using Tumbrix.Gameplay.Cannon.Wreckage;
using Tumbrix.Gameplay.Weapons.CannonSkins;

namespace Tumbrix.Gameplay.Weapons.Looks;

/// <summary>The wheels and the track that weapons stand on.</summary>
[Templates]
static class WheelTemplates
{
    const int Links = 16;

    [Address("Weapons/Wheels")]
    public static BaseWheelView Wheels(SceneObject root)
    {
        const float Radius = 0.27f;
        var view = root.Add<BaseWheelView>();
        // The hub's height equals the radius, so the wheel just touches the ground.
        SceneObject[] hubs = [root.Child("LeftWheel", -0.44f, Radius), root.Child("RightWheel", 0.44f, Radius)];
        foreach (var hub in hubs)
            view.Wheels.Add(Roll(view.Paint(hub.Child("Disc"), "-wheel", order: 3), Radius));
        view.Parts =
        [
            .. hubs.Select(hub =>
                hub.Add<CannonPart>(part =>
                {
                    part.Radius = Radius;
                    part.IsRound = true;
                })
            ),
        ];
        root.Add<DefaultWheelSelector>().Parent = root.Transform;
        return view;
    }

    [Address("Weapons/Track")]
    public static BaseWheelView Track(SceneObject root)
    {
        const float Radius = 0.21f;
        const float Reach = 0.48f;
        var view = root.Add<BaseWheelView>();
        var belt = root.Child("Track", 0, 0.24f);
        view.Picture(belt, "cannon/track", order: 3);
        view.Track = belt.Add<TrackView>(track =>
        {
            track.Radius = Radius;
            // The distance between the two roller centres at -0.48 and 0.48, so 0.96. Changing
            // Reach moves the rollers and the track together.
            track.Distance = 2 * Reach;
        });
        // The links are all created at the belt's centre and handed to the TrackView in Items.
        for (int i = 0; i < Links; i++)
            view.Track.Items.Add(view.Picture(belt.Child("Link"), "cannon/link", order: 3).Transform);
        foreach (float x in (float[])[-Reach, Reach])
            view.Wheels.Add(Roll(view.Picture(belt.Child("Roller", x), "cannon/roller", order: 3), Radius));
        view.Parts = [belt.Add<CannonPart>(part => part.Radius = 0.25f)];
        return view;
    }

    /// <summary>No wheels, for a look that has wheels or feet of its own.</summary>
    [Address("Weapons/NoWheels")]
    public static BaseWheelView None(SceneObject root) => root.Add<BaseWheelView>();

    /// <summary>
    /// WheelView multiplies its WheelRadius by RollingRadius, so the real radius is divided by it
    /// here. A radius of 0.27 is stored as about 0.172, and at scale 1 the wheel makes a full turn
    /// in about 1.70 units.
    /// </summary>
    public static WheelView Roll(Image disc, float radius) =>
        disc.Object.Add<WheelView>(wheel =>
        {
            wheel.TransformToRotate = disc.Transform;
            wheel.WheelRadius = radius / WheelView.RollingRadius;
        });
}
