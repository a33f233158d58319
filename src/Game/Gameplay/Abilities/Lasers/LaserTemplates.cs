/*
 * Builds the laser's object tree: an emitter, and beside it a holder with one main beam for each
 * tier. Tier picks the effects and hangs the extra beams under the main beam as its sub views, so
 * showing or hiding the main beam covers them too. Ray makes a single beam with its tag, collider
 * box and view. Everything starts asleep except the root and the holder, and the controller wakes
 * the view it needs.
 */
using Tumbrix.Gameplay.Cannon.Wreckage;
using Tumbrix.Gameplay.Fx;
using Tumbrix.Gameplay.Fx.Pools;
using Tumbrix.Gameplay.SpawnObjects;
using Tumbrix.Meta.Items;
using static Tumbrix.Gameplay.Fx.FxEnum;

namespace Tumbrix.Gameplay.Abilities.Lasers;

/// <summary>The laser in its five tiers. Its origin is where the main beam begins.</summary>
[Templates]
static class LaserTemplates
{
    const float MainWidth = 0.7f;
    const float ThinWidth = 0.25f;

    [Address("Abilities/LaserBeam")]
    public static LaserBeamController LaserBeam(SceneObject root)
    {
        var holder = root.Child("Beams");
        // Set on the holder before the beams are created under it.
        holder.Layer = Layers.LaserBeam;
        var laser = root.Add<LaserBeamController>();
        laser.LaserHolder = holder.Transform;
        laser.Generator = Generator(root.Child("Generator", 0, -0.42f).Asleep());
        // Tiers are numbered from 1 here, while the controller looks the views up from 0.
        laser.ViewsByTier = [.. Enumerable.Range(1, AItem.MaxLevel).Select(tier => Tier(holder.Child("Tier"), tier))];
        return laser;
    }

    static LaserGenerator Generator(SceneObject root)
    {
        var generator = root.Add<LaserGenerator>();
        generator.Part = root.Add<CannonPart>();
        // Starts at scale 0, so that the first Show grows the picture from nothing.
        generator.Picture = root.Child("Picture").Scaled(0).Show("cannon/laser-1-barrel", FieldProps.Foremost);
        generator.Picture.SortingLayer = SortingLayers.Cannon;
        return generator;
    }

    static LaserBeamView Tier(SceneObject root, int tier)
    {
        var (light, glare) = tier switch
        {
            <= 2 => (FxLaserLevel1, FxLaserCollisionLevel1),
            <= 4 => (FxLaserLevel2, FxLaserCollisionLevel2),
            _ => (FxLaserLevel3, FxLaserCollisionLevel3),
        };
        var main = Ray(root, LaserBeamController.MainTag, MainWidth, light, glare);
        // Tier 4 gets two mini beams; tier 5 gets those and two side beams, four sub views in all.
        LaserBeamView[] minis = tier >= 4 ? [Mini(-1), Mini(1)] : [];
        LaserBeamView[] sides = tier >= 5 ? [Side(-1), Side(1)] : [];
        main.SubViews = [.. minis, .. sides];
        return main;

        LaserBeamView Mini(int side) =>
            Ray(root.Child("Mini", 0.5f * side, -0.45f), LaserBeamController.MiniTag, ThinWidth, FxLaserSide, glare);

        LaserBeamView Side(int side)
        {
            var beam = Ray(root.Child("Side", 0.55f * side, -0.5f), LaserBeamController.SideTag, ThinWidth, FxLaserSide, glare);
            // The sign of the side mirrors the swing: the beam at side 1 turns from -80 to -15
            // degrees, and the one at side -1 from 80 to 15.
            beam.AnimationSettings = new(StartAngle: -80 * side, EndAngle: -15 * side, Period: 1, LoopsCount: Tween.Forever);
            return beam;
        }
    }

    static LaserBeamView Ray(SceneObject root, string tag, float width, FxEnum light, FxEnum glare)
    {
        root.Asleep().Tag = tag;
        var box = root.Add<BoxCollider>();
        box.Size = new(width, Beam.Reach);
        // Boxes are centred on their offset, so half the reach moves the near end to the beam's
        // origin: a reach of 16 covers 0 to 16.
        box.Offset = new(0, Beam.Reach / 2);
        var view = root.Add<LaserBeamView>();
        view.FxEnum = light;
        view.FxCollisionEnum = glare;
        return view;
    }
}
