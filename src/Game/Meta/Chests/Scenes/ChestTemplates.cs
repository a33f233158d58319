namespace Tumbrix.Meta.Chests.Scenes;

/// <summary>The scene in which chests are drawn, and the rig that stands in it.</summary>
[Templates]
static class ChestTemplates
{
    public const string SceneAddress = "Scenes/Chests";

    /// <summary>Marks the light that takes the colour of the chest.</summary>
    public const string TintedTag = "Tinted";

    const string RigAddress = "Chests/Rig";

    /// <summary>Far below the field, where the game's camera never looks.</summary>
    const float Depth = -500;
    const float HalfView = 5.4f;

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
        root.Child("Rig", 0, -ChestModel.Seam).Add<ChestRenderRigLoader>(loader => loader.RigAddress = RigAddress);
        return root.Transform;
    }

    [Address(RigAddress)]
    public static ChestSceneView Rig(SceneObject root)
    {
        var view = root.Add<ChestSceneView>();
        var middle = root.Child("Middle", 0, ChestModel.Seam);
        var shadow = Glow(root.Child("Shadow", 0, 0.1f), "fx/glow", size: 6.6f, alpha: 1, order: -1);
        shadow.Color = new Color(0.02f, 0.02f, 0.1f, 0.85f);
        shadow.Area = new(6.6f, 1.3f);

        view.Models = Chests.ToDictionary(chest => chest.Name, chest => new ChestModel(root, chest.Name, chest.Light));
        view.BackVfx = Glow(middle.Child("Back"), "fx/glow", size: 10.6f, alpha: 0.7f, order: -3);
        view.Rays = Rays(middle.Child("Rays", 0, 0.3f));
        view.ShineVfx = Effect(middle, "fx/spark", Twinkles);
        view.ShakeVfx = Effect(middle, "fx/spark", Sparks);
        view.LandVfx = Effect(root, "fx/puff", Dust);
        view.OpenVfx = Effect(middle, "fx/shockwave", Wave, isTinted: true);
        Effect(view.OpenVfx.Object, "fx/glow", Flare);
        Effect(view.OpenVfx.Object, "fx/streak", Streaks, isTinted: true);
        Effect(view.OpenVfx.Object, "fx/star", Fountain);
        Effect(view.OpenVfx.Object, "fx/spark", Embers, isTinted: true);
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
        Glow(holder.Child("Wide"), "chest/rays", size: 10.2f, alpha: 1, order: -2).Object.Tag = TintedTag;
        Glow(holder.Child("Narrow"), "chest/rays", size: 8, alpha: 0.55f, order: -2);
        holder.Transform.Children[0].Object.Add<RotatorComponent>(rotator => rotator.AngularSpeed = -16);
        holder.Transform.Children[1].Object.Add<RotatorComponent>(rotator => rotator.AngularSpeed = 11);
        holder.IsActive = false;
        return holder;
    }

    static Particles Effect(SceneObject parent, string sprite, Action<Particles> design, bool isTinted = false)
    {
        var effect = parent.Child(design.Method.Name).Add<Particles>();
        effect.Object.Tag = isTinted ? TintedTag : "";
        effect.Sprite = Sprite.Named(sprite);
        effect.PlaysOnEnable = false;
        effect.OnRealTime = true;
        effect.Order = 10;
        design(effect);
        return effect;
    }

    static void Twinkles(Particles fx)
    {
        fx.Loops = true;
        fx.Rate = 6;
        fx.Emitter = Emitter.Box(5, 4);
        fx.Lifetime = (0.5f, 0.8f);
        fx.Size = (0.5f, 1);
        fx.Spin = (-90, 90);
        fx.SizeOverLife = [0, 1, 0];
    }

    static void Sparks(Particles fx)
    {
        fx.Burst = 14;
        fx.Emitter = Emitter.Box(4, 0.2f, opening: 160);
        fx.Velocity = (4, 8);
        fx.Drag = 3;
        fx.Size = (0.4f, 0.7f);
        fx.SizeOverLife = [1, 0.8f, 0];
    }

    static void Dust(Particles fx)
    {
        fx.Burst = 18;
        fx.Order = 0;
        fx.Emitter = Emitter.Box(4.4f, 0.2f, opening: 190);
        fx.Velocity = (3, 7);
        fx.Drag = 5;
        fx.Lifetime = (0.4f, 0.6f);
        fx.Size = (0.9f, 1.6f);
        fx.Angle = (0, 360);
        fx.AlphaOverLife = [0.85f, 0.6f, 0];
    }

    static void Wave(Particles fx)
    {
        fx.Burst = 1;
        fx.LaterBursts = [(0.12f, 1)];
        fx.Lifetime = 0.42f;
        fx.Size = 10.6f;
        fx.SizeOverLife = [0.2f, 0.7f, 0.92f, 1];
        fx.AlphaOverLife = [1, 0.9f, 0];
    }

    static void Flare(Particles fx)
    {
        fx.Burst = 1;
        fx.Lifetime = 0.35f;
        fx.Size = 10.6f;
        fx.AlphaOverLife = [1, 0.5f, 0];
    }

    static void Streaks(Particles fx)
    {
        fx.Burst = 36;
        fx.Emitter = Emitter.Ring(1);
        fx.Velocity = (8, 15);
        fx.Drag = 3.5f;
        fx.Stretch = 0.06f;
        fx.Lifetime = (0.35f, 0.6f);
        fx.Size = (0.2f, 0.36f);
        fx.SizeOverLife = [1, 0.8f, 0];
    }

    static void Fountain(Particles fx)
    {
        fx.Burst = 34;
        fx.Palette = [Yellow, Yellow, White, Orange];
        fx.Emitter = Emitter.Box(2.6f, 0.4f, opening: 70);
        fx.Velocity = (7, 13);
        fx.Gravity = 15;
        fx.Drag = 0.8f;
        fx.Lifetime = (0.9f, 1.4f);
        fx.Size = (0.35f, 0.7f);
        fx.Spin = (-300, 300);
        fx.SizeOverLife = [0.6f, 1, 1, 0];
    }

    static void Embers(Particles fx)
    {
        fx.Loops = true;
        fx.Rate = 14;
        fx.Emitter = Emitter.Box(3.4f, 0.6f, opening: 50);
        fx.Velocity = (1.4f, 3);
        fx.Lifetime = (1, 1.5f);
        fx.Size = (0.3f, 0.65f);
        fx.SizeOverLife = [0, 1, 0.7f, 0];
    }
}
