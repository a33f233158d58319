namespace Tumbrix.Engine.Interface;

/// <summary>
/// The root of an interface. By default, its 1080 x 1920 units cover exactly what the game camera sees. A canvas inside another canvas
/// can have its own drawing order, and so stand in front of its siblings.
/// </summary>
public sealed class Canvas : DrawnTree
{
    static readonly List<Canvas> enabled = [];

    /// <summary>Whether the canvas stands in the scene where its transform puts it, instead of covering the view.</summary>
    public bool InWorld;

    public static IReadOnlyList<Canvas> All => enabled;

    public bool IsRoot => Transform.Parent?.Object.Above<Canvas>() is null;

    public override bool CoversScreen => !InWorld;

    internal static void FollowCamera()
    {
        foreach (var canvas in enabled)
            canvas.Cover();
    }

    protected override void OnEnable()
    {
        enabled.Add(this);
        Cover();
    }

    protected override void OnDisable() => enabled.Remove(this);

    void Cover()
    {
        if (InWorld || !IsRoot)
            return;
        Object.Box.Size = Screen.Size;
        var camera = Camera.Main;
        Transform.Position = camera?.ToWorld(Screen.Size / 2) ?? (Screen.Size / 2).XYZ;
        Transform.Rotation = camera?.Transform.Rotation ?? Quaternion.Identity;
        Transform.LocalScale = new(camera is null ? 1 : camera.Size * 2 / Screen.Size.Y);
    }
}
