namespace Tumbrix.Engine.Drawing.Materials;

/// <summary>
/// GLSL that defines <c>vec4 shade()</c>, the colour at <c>v_uv</c>. It can use <c>source(uv)</c> (the premultiplied picture), its
/// parameters (each a vec4), <c>Texel</c> (xy: the size of a pixel of the sheet) and <c>Region</c> (the sprite's corners in the sheet).
/// </summary>
sealed class Shader(string name, string code, params (string Name, Vector4 Default)[] parameters)
{
    public readonly bool ReadsRegion = code.Contains("Region", StringComparison.Ordinal);

    public string Name => name;
    public string Code => code;
    public (string Name, Vector4 Default)[] Parameters => parameters;

    public int IndexOf(string parameter)
    {
        for (var i = 0; i < parameters.Length; i++)
            if (parameters[i].Name == parameter)
                return i;
        throw new ArgumentException($"The shader {name} has no parameter '{parameter}'.", nameof(parameter));
    }
}
