namespace Tumbrix.Engine.Drawing;

/// <summary>Looks along its own z axis without perspective and draws what it sees onto the screen or into a target.</summary>
public sealed class Camera : Component
{
    static readonly List<Camera> all = [];

    /// <summary>Half the height seen, in world units.</summary>
    public float Size = 8;

    /// <summary>One bit for each <see cref="SceneObject.Layer"/> that the camera sees.</summary>
    public int Layers = ~0;

    /// <summary>Cameras with a target draw before those of the screen. In both groups, the lowest order draws first.</summary>
    public int Order;

    /// <summary>
    /// The colour that the camera clears its picture to. With null, a target becomes transparent, and on the screen the camera draws over
    /// the pictures of earlier cameras.
    /// </summary>
    public Color? Background;

    /// <summary>Where the camera draws; null is the screen.</summary>
    public RenderTarget? Target;

    /// <summary>
    /// If set, the camera draws only those renderers below this transform whose <see cref="Renderer.KeptFor"/> is this camera.
    /// </summary>
    public Transform? Subject;

    /// <summary>Materials that the finished picture is sent through, in order. They don't affect the interface.</summary>
    public readonly List<Material> Passes = [];

    /// <summary>The cameras that are on, in the order in which they were switched on.</summary>
    public static IReadOnlyList<Camera> All => all;

    /// <summary>The game's camera, which the interface covers: the first of <see cref="All"/> that draws onto the screen.</summary>
    public static Camera? Main => all.Find(camera => camera.Target is null);

    public Vector2 PixelSize => Target?.Size ?? Screen.Size;
    public float Aspect => PixelSize.X / PixelSize.Y;

    /// <summary>The part of the world that the camera sees, as long as the camera is not turned.</summary>
    public Rect View => new(Transform.Position.X - HalfView.X, Transform.Position.Y - HalfView.Y, HalfView.X * 2, HalfView.Y * 2);

    internal Vector2 HalfView => new(Size * Aspect, Size);
    internal Lens Lens => new(Transform.ToWorld, HalfView);
    internal DrawList DrawList { get; } = new();

    protected override void OnEnable() => all.Add(this);

    protected override void OnDisable() => all.Remove(this);

    /// <summary>Where a world point lies in the picture, from (0, 0) at the bottom left to (1, 1).</summary>
    public Vector2 ToView(Vector3 world) => Lens.Project(world) / (HalfView * 2) + new Vector2(0.5f);

    public Vector2 ToScreen(Vector3 world) => ToView(world) * PixelSize;

    /// <summary>The line of sight through a pixel.</summary>
    public (Vector3 Origin, Vector3 Direction) Ray(Vector2 pixel)
    {
        var lens = Lens;
        var offset = (pixel / PixelSize * 2 - Vector2.One) * HalfView;
        return (lens.Eye + lens.Right * offset.X + lens.Up * offset.Y, lens.Forward);
    }

    /// <summary>The point seen at a pixel, on the world's plane at z = 0.</summary>
    public Vector3 ToWorld(Vector2 pixel)
    {
        var (origin, direction) = Ray(pixel);
        return MathF.Abs(direction.Z) < 1e-5f ? origin : origin - direction * (origin.Z / direction.Z);
    }

    internal bool Sees(int layer) => (Layers >> layer & 1) != 0;
}
