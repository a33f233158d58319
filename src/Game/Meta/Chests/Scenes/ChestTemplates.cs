/*
 * Builds two object trees in code: a stage with camera, light and loader, and a rig with all chest
 * models and effects. Each has its own address. The stage only passes the rig's address to
 * ChestRenderRigLoader, which later loads the rig and copies it in. Rig fills the fields of
 * ChestSceneView, which then shows the model that fits the kind of chest.
 */
using Tumbrix.Gameplay.Fx;

namespace Tumbrix.Meta.Chests.Scenes;

/// <summary>The scene in which chests are drawn, and the rig that stands in it.</summary>
[Templates]
static class ChestTemplates
{
    public const string SceneAddress = "Scenes/Chests";

    /// <summary>Marks the rays and particles that take the colour of the chest's light.</summary>
    public const string TintedTag = "Tinted";

    const string RigAddress = "Chests/Rig";

    /// <summary>Far below the field, where the game's camera never looks.</summary>
    const float Depth = -500;
    const float HalfView = 5.4f;

    /// <summary>
    /// The names must match the pictures in ChestKinds, because ChestSceneView finds a model by
    /// that name; a kind without a match shows no chest. They are also part of the sprite names,
    /// such as chest/wood-lid.
    /// </summary>
    static readonly (string Name, Color Light)[] Chests =
    [
        ("wood", Color.Hex(0xFFD84A)),
        ("silver", Color.Hex(0x5CC8FF)),
        ("gold", Color.Hex(0xFFB02E)),
        ("boss", Color.Hex(0xFF5A48)),
        ("league", Color.Hex(0xC070FF)),
        ("event", Color.Hex(0x7CF05A)),
        ("dragon", Color.Hex(0xFF8A3C)),
        ("snake", Color.Hex(0x8CE05A)),
        ("blocks", Color.Hex(0x6CD8FF)),
        ("bridge", Color.Hex(0xFFA040)),
    ];

    [Address(SceneAddress)]
    public static Transform Stage(SceneObject root)
    {
        root.Transform.LocalPosition = new(0, Depth, 0);
        var camera = root.Child("Camera").Add<Camera>();
        camera.Size = HalfView;
        camera.Background = new Color(0, 0, 0, 0);
        camera.IsEnabled = false;
        var lamp = root.Child("Light");
        lamp.Add<SceneLight>(light => light.Glow = Glow(lamp, "fx/glow", size: 10.6f, alpha: 0.3f, order: -4));
        // Lowered by the height of the seam, so that the seam is level with the camera at the
        // stage's origin.
        root.Child("Rig", 0, -ChestModel.Seam).Add<ChestRenderRigLoader>(loader => loader.RigAddress = RigAddress);
        return root.Transform;
    }

    [Address(RigAddress)]
    public static ChestSceneView Rig(SceneObject root)
    {
        var view = root.Add<ChestSceneView>();
        // The light and most effects are centred on the seam, where the chest opens. The dust and
        // the shadow stay near the bottom.
        var middle = root.Child("Middle", 0, ChestModel.Seam);
        var shadow = Glow(root.Child("Shadow", 0, 0.1f), "fx/glow", size: 6.6f, alpha: 1, order: -1);
        // This replaces the alpha of 1 passed above with 0.85, and the next line turns the square
        // glow into a flat patch.
        shadow.Color = new Color(0.02f, 0.02f, 0.1f, 0.85f);
        shadow.Area = new(6.6f, 1.3f);

        view.Models = Chests.ToDictionary(chest => chest.Name, chest => new ChestModel(root, chest.Name, chest.Light));
        view.BackVfx = Glow(middle.Child("Back"), "fx/glow", size: 10.6f, alpha: 0.7f, order: -3);
        view.Rays = Rays(middle.Child("Rays", 0, 0.3f));
        view.ShineVfx = Effect(middle, "chest-twinkles");
        view.ShakeVfx = Effect(middle, "chest-sparks");
        view.LandVfx = root.Child("Dust").Spray("chest-dust");
        view.OpenVfx = Effect(middle, "chest-wave", isTinted: true);
        // The other opening effects hang below the first wave, because TintLight searches from
        // OpenVfx for parts with the tag.
        Effect(view.OpenVfx.Object, "chest-second-wave", isTinted: true);
        Effect(view.OpenVfx.Object, "chest-flare");
        Effect(view.OpenVfx.Object, "chest-streaks", isTinted: true);
        Effect(view.OpenVfx.Object, "chest-fountain");
        Effect(view.OpenVfx.Object, "chest-embers", isTinted: true);
        return view;
    }

    static Image Glow(SceneObject holder, string sprite, float size, float alpha, int order)
    {
        var image = holder.Add<Image>();
        image.Sprite = Sprite.Named(sprite);
        image.Area = new(size);
        image.Alpha = alpha;
        image.Order = order;
        return image;
    }

    static SceneObject Rays(SceneObject holder)
    {
        // Only the wide rays carry the tag and take the chest's colour. The narrow ones keep
        // theirs.
        Glow(holder.Child("Wide"), "chest/rays", size: 10.2f, alpha: 1, order: -2).Object.Tag = TintedTag;
        Glow(holder.Child("Narrow"), "chest/rays", size: 8, alpha: 0.55f, order: -2);
        // The indexes rely on the order of creation above: 0 is Wide and 1 is Narrow. Opposite
        // signs make them turn against each other.
        holder.Transform.Children[0].Object.Add<RotatorComponent>(rotator => rotator.AngularSpeed = -16);
        holder.Transform.Children[1].Object.Add<RotatorComponent>(rotator => rotator.AngularSpeed = 11);
        // Hidden until SetOpenVfx shows them, which is why TintLight includes inactive objects
        // when it colours the rays.
        holder.IsActive = false;
        return holder;
    }

    /// <summary>
    /// The look names both the child object and its spray. Order 10 lies above the chest's parts,
    /// which use 1 to 5.
    /// </summary>
    static Particles Effect(SceneObject parent, string look, bool isTinted = false)
    {
        var effect = parent.Child(look).Spray(look, order: 10);
        effect.Object.Tag = isTinted ? TintedTag : "";
        return effect;
    }
}
