namespace Tumbrix.Ui.Kit;

/// <summary>A sprite: an icon in its own proportions, or a surface stretched behind its children.</summary>
public class Picture : Element
{
    public Image Image => field ??= Object.Add<Image>();

    /// <summary>The sprite's name; empty for a plain area of <see cref="Color"/>.</summary>
    public string Sprite
    {
        get => Image.Sprite?.Name ?? "";
        set => Image.Sprite = value == "" ? null : Engine.Drawing.Sprites.Sprite.Named(value);
    }

    public Color Color
    {
        get => Image.Color;
        set => Image.Color = value;
    }

    /// <summary>Whether the picture is light, so that labels on it are dark. Null if the surface behind the picture decides.</summary>
    internal bool? IsLight
    {
        get;
        set
        {
            field = value;
            foreach (var label in Object.All<Label>(inactive: true))
                label.Dress();
        }
    }
}
