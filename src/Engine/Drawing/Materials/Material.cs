namespace Tumbrix.Engine.Drawing.Materials;

/// <summary>A shader with values for its parameters, shared by all renderers that use it.</summary>
public sealed class Material
{
    public static readonly Material Plain = new(Shaders.Plain);

    /// <summary>Adds light and covers nothing.</summary>
    public static readonly Material Additive = new(Shaders.Plain, isAdditive: true);

    /// <summary>"Amount": 0 keeps the colours, 1 takes them all away.</summary>
    public static readonly Material Grey = new(Shaders.Grey);

    /// <summary>Changes the colours: "Hue" turns them by degrees, "Saturation" and "Brightness" are factors.</summary>
    public static readonly Material Hsv = new(Shaders.Hsv);

    /// <summary>Makes a thing look frozen: "Amount" from 0 to 1, and the colour "Tint".</summary>
    public static readonly Material Ice = new(Shaders.Ice);

    /// <summary>A slanted gleam that crosses the sprite as "Location" goes from 0 to 1; "Width" and "Amount" shape it.</summary>
    public static readonly Material Shine = new(Shaders.Shine);

    /// <summary>Blurs the picture. "Radius" is in pixels.</summary>
    public static readonly Material Blur = new(Shaders.Blur);

    /// <summary>
    /// Crystals that grow inwards from the rim as "Amount" goes from 0 to 1; "Sharpness", "SeeThrough" and "Distortion" shape them.
    /// </summary>
    public static readonly Material Frost = new(Shaders.Frost);

    /// <summary>
    /// Draws only a white line of "Width" pixels around the picture, edged in the colour "Rim". The picture needs an empty margin for it.
    /// </summary>
    public static readonly Material Contour = new(Shaders.Contour);

    internal static readonly Material Cutout = new(Shaders.Cutout);

    internal static readonly Material[] All = [Plain, Cutout, Grey, Hsv, Ice, Shine, Blur, Contour, Frost];

    readonly Material? origin;
    readonly Vector4?[] values;

    Material(Shader shader, bool isAdditive = false, Material? origin = null)
    {
        Shader = shader;
        IsAdditive = isAdditive;
        this.origin = origin;
        values = new Vector4?[shader.Parameters.Length];
    }

    public string Name => IsAdditive ? nameof(Additive) : Shader.Name;

    internal Shader Shader { get; }
    internal bool IsAdditive { get; }

    /// <summary>Prepares up to this many more shaders. Returns true when all are ready, or if there is no graphics device.</summary>
    public static bool WarmUp(int count) => Gpu.Current?.WarmUp(count) ?? true;

    /// <summary>Makes a material that follows this one in every parameter that isn't set on the new one.</summary>
    public Material Variant() => new(Shader, IsAdditive, this);

    public Material Set(string parameter, float value) => Set(parameter, new Vector4(value));

    public Material Set(string parameter, Color value) => Set(parameter, new Vector4(value.R, value.G, value.B, value.A));

    public float Get(string parameter) => ValueAt(Shader.IndexOf(parameter)).X;

    internal Vector4 ValueAt(int index) => values[index] ?? origin?.ValueAt(index) ?? Shader.Parameters[index].Default;

    internal static void Reset()
    {
        foreach (var material in All)
            Array.Clear(material.values);
    }

    Material Set(string parameter, Vector4 value)
    {
        values[Shader.IndexOf(parameter)] = value;
        return this;
    }
}
