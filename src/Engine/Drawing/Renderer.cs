namespace Tumbrix.Engine.Drawing;

/// <summary>
/// Something that is drawn. Outside a canvas, renderers are sorted by layer, then by order, then from far to near, then by their place in
/// the tree.
/// </summary>
public abstract class Renderer : Component
{
    /// <summary>How many sprite pixels make one unit outside a canvas. On a canvas, one pixel is one unit.</summary>
    public const float PixelsPerUnit = 100;

    public int SortingLayer;
    public int Order;

    /// <summary>The colours of the picture are multiplied by this colour.</summary>
    public Color Color = Color.White;

    /// <summary>This colour is added to the picture. Its alpha sets the strength: opaque white leaves a white silhouette.</summary>
    public Color Flash;

    /// <summary>If set, only this camera draws the renderer. See <see cref="Camera.Subject"/>.</summary>
    public Camera? KeptFor;

    Material shared = Material.Plain;
    Material? own;

    /// <summary>The shared material. Assigning another one drops the parameters that were <see cref="Set"/> on this renderer.</summary>
    public Material Material
    {
        get => shared;
        set => (shared, own) = (value, value == shared ? own : null);
    }

    public float Alpha
    {
        get => Color.A;
        set => Color = Color with { A = value };
    }

    /// <summary>Whether the renderer is on and its bounds reach into the view of a camera that shows its layer.</summary>
    public bool IsVisible
    {
        get
        {
            if (!IsOn)
                return false;
            for (var i = 0; i < Camera.All.Count; i++)
            {
                var camera = Camera.All[i];
                var lens = camera.Lens;
                if (camera.Sees(Object.Layer) && Outline(lens.Place(Space)).Overlaps(lens.Frame))
                    return true;
            }
            return false;
        }
    }

    /// <summary>The axis-aligned rectangle in the world that encloses the renderer.</summary>
    public Rect Bounds => Outline(Placement.Flat(Space));

    internal Material DrawnMaterial => own ?? shared;

    /// <summary>The length of a sprite pixel in this object's own units.</summary>
    internal float PixelLength => Object.Above<DrawnTree>() is null ? 1 / PixelsPerUnit : 1;

    /// <summary>Changes a parameter of the material for this renderer alone.</summary>
    public void Set(string parameter, float value) => (own ??= shared.Variant()).Set(parameter, value);

    /// <summary>The value that a parameter of the material has for this renderer.</summary>
    public float Get(string parameter) => DrawnMaterial.Get(parameter);

    internal abstract void Draw(Painter painter);

    /// <summary>Returns the rectangle that the renderer covers in a picture. <paramref name="local"/> places the renderer there.</summary>
    internal abstract Rect Outline(in Placement local);

    /// <summary>Whether the renderer's points are given in the world and not in its own space.</summary>
    internal virtual bool IsInWorldSpace => false;

    internal Matrix4x4 Space => IsInWorldSpace ? Matrix4x4.Identity : Transform.ToWorld;
}
