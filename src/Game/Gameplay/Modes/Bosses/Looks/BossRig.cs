using Tumbrix.Gameplay.SpawnObjects;

namespace Tumbrix.Gameplay.Modes.Bosses.Looks;

/// <summary>A boss that is put together from pictures. Parts are added from back to front.</summary>
sealed class BossRig
{
    /// <summary>The radius of the bat's and the octopus's colliders.</summary>
    public const float Radius = 1.2f;

    readonly string name;

    BossRig(SceneObject parent, string name)
    {
        this.name = name;
        Stage = parent.Child("Stage");
        Body = Stage.Child("Body").Paint($"boss/{name}-body", SortingLayers.Ball);
        Pupils = Body.Object.Child("Pupils").Transform;
    }

    /// <summary>Holds all the pictures. It may be shaken and scaled without moving the collider.</summary>
    public SceneObject Stage { get; }
    public Image Body { get; }
    public Transform Pupils { get; }
    public BossFace Face { get; private set; } = null!;
    public List<Renderer> Renderers { get; } = [];

    /// <summary>The parts that come off when the boss is beaten.</summary>
    public List<Transform> Limbs { get; } = [];

    /// <summary>The parts in red, shown while the boss charges and fires a burst. Each covers the same part in its usual colours.</summary>
    public List<Image> Hot { get; } = [];

    /// <summary>The ball that grows in the boss's mouth before a throw.</summary>
    public Image Mouthful { get; private set; } = null!;

    /// <summary>The cracks are drawn under the face, so that they don't cover it.</summary>
    public Image Cracks { get; private set; } = null!;

    public static BossRig Bat(SceneObject parent)
    {
        var rig = new BossRig(parent, "eight");
        foreach (var side in (int[])[-1, 1])
            rig.AddLimb("boss/eight-wing", side, hinge: new(0.85f, 0), centre: new(0.85f, 0.25f), new(Rest: 4, Swing: 26, PerSecond: 2.2f));
        rig.AddBody();
        rig.AddFace(eyes: new(0, 0.3f), eyeSize: 1.25f, brows: new(0.34f, 0.82f), mouth: new(0, -0.62f), mouthSize: 1);
        return rig;
    }

    public static BossRig Octopus(SceneObject parent)
    {
        var rig = new BossRig(parent, "float");
        foreach (var side in (int[])[-1, 1])
        {
            rig.AddLimb("boss/float-tentacle", side, new(0.8f, -0.8f), new(0, -0.6f), new(30, 14, 1.1f, Phase: side, OnGround: 88));
            rig.AddLimb("boss/float-tentacle", side, new(0.33f, -0.95f), new(0, -0.6f), new(6, 12, 1.1f, Phase: 2 + side, OnGround: 80));
        }
        rig.AddBody();
        rig.AddLimb("boss/float-crown", 1, new(0, 1.25f), new(0, 0.35f), new(0, 6, 0.7f), getsHot: false);
        rig.AddFace(new(0.48f, 0.14f), 0.85f, new(0.48f, 0.48f), new(0, -0.62f), 0.85f);
        return rig;
    }

    public static BossRig Saw(SceneObject parent)
    {
        var rig = new BossRig(parent.Child("Level").Add<Unturned>().Object, "roll");
        rig.AddLimb("boss/roll-shell", 1, default, default, new(0, 0, 0, Spin: -260));
        rig.AddBody();
        rig.AddFace(new(0.4f, 0.24f), 0.8f, new(0.4f, 0.56f), new(0, -0.48f), 0.85f);
        return rig;
    }

    /// <summary>Adds a picture in front of all parts added so far.</summary>
    public Image Add(string sprite, Vector2 at = default, float size = 1, SceneObject? parent = null)
    {
        var part = (parent ?? Body.Object).Child(sprite, at.X, at.Y);
        part.Transform.LocalScale = new(size);
        var image = part.Paint(sprite, SortingLayers.Ball);
        Renderers.Add(image);
        return image;
    }

    /// <summary>Adds a node at a place on the right side, or at the mirror image of that place on the left.</summary>
    SceneObject Side(int side, Vector2 at)
    {
        var node = Body.Object.Child("Side", side * at.X, at.Y);
        node.Transform.LocalScale = new(side, 1, 1);
        return node;
    }

    Image AddHidden(string sprite, Vector2 at = default, SceneObject? parent = null)
    {
        var image = Add(sprite, at, parent: parent);
        image.Alpha = 0;
        return image;
    }

    void AddBody()
    {
        Renderers.Add(Body);
        Hot.Add(AddHidden($"boss/{name}-body-hot"));
        Cracks = AddHidden("boss/cracks");
    }

    void AddLimb(string sprite, int side, Vector2 hinge, Vector2 centre, LimbMotion motion, bool getsHot = true)
    {
        var root = Side(side, hinge);
        var calm = Add(sprite, centre, parent: root.Child("Hinge").Add<BossLimb>(limb => limb.Motion = motion).Object);
        if (getsHot)
            Hot.Add(AddHidden($"{sprite}-hot", parent: calm.Object));
        Limbs.Add(root.Transform);
    }

    /// <param name="eyes">The right eye's place. With an X of 0 there is only one eye.</param>
    void AddFace(Vector2 eyes, float eyeSize, Vector2 brows, Vector2 mouth, float mouthSize)
    {
        Face = new() { MouthClosed = Add("boss/mouth-grin", mouth, mouthSize), MouthOpened = Add("boss/mouth-open", mouth, mouthSize) };
        foreach (var side in eyes.X == 0 ? [1] : (int[])[-1, 1])
        {
            var place = eyes with { X = side * eyes.X };
            Add("boss/eye", place, eyeSize);
            Add($"boss/{name}-pupil", place, eyeSize, Pupils.Object);
            Face.Eyes.Add((Add($"boss/{name}-lid", place, eyeSize), Add("boss/eye-squint", size: eyeSize, parent: Side(side, eyes))));
        }
        foreach (var side in (int[])[-1, 1])
            Face.Brows.Add(Add($"boss/{name}-brow", size: 0.85f, parent: Side(side, brows)).Transform);
        Mouthful = Add("ball/orange", mouth, size: 0);
        Face.Draw();
    }
}

/// <summary>Keeps its object upright while the parent object turns.</summary>
sealed class Unturned : Component
{
    protected override void OnLateUpdate() => Transform.Angle = 0;
}
