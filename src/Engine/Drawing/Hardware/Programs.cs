using Microsoft.Xna.Framework.Graphics;

namespace Tumbrix.Engine.Drawing.Hardware;

/// <summary>Compiles each shader when it is first used, separately for pictures and for glyphs.</summary>
sealed class Programs(GraphicsDevice device)
{
    // The bias prefers the sharper of two mip levels.
    const string ForPictures = """
        vec4 source(vec2 uv) { return texture2D(ps_s0, uv, -0.5); }
        vec4 shade();
        void main() { vec4 c = shade(); gl_FragColor = c * v_color + vec4(v_add.rgb * c.a, 0.0); }

        """;

    // A glyph's texture has no colours. The vertex's colours are applied first, and the shader's own code works on the result.
    static readonly string forGlyphs = $$"""
        vec4 source(vec2 uv) {
          float texels = length(vec4(dFdx(uv), dFdy(uv))) * float({{GlyphSheet.Side}}) * 0.7071;
          float cover = clamp((texture2D(ps_s0, uv).r - v_add.a) * float({{DistanceField.Reach}}) / max(texels, 0.001) + 0.5, 0.0, 1.0);
          return (v_color + vec4(v_add.rgb, 0.0)) * cover;
        }
        vec4 shade();
        void main() { gl_FragColor = shade(); }

        """;

    readonly Dictionary<(Shader, bool), Effect> effects = [];

    /// <param name="texel">The size of one of the sheet's pixels, in texture coordinates.</param>
    public void Apply(in Batch batch, Vector2 texel)
    {
        var shader = batch.Material.Shader;
        if (!effects.TryGetValue((shader, batch.Sheet.HoldsGlyphs), out var effect))
            effects[(shader, batch.Sheet.HoldsGlyphs)] = effect = Compile(shader, batch.Sheet.HoldsGlyphs);

        var scale = new Vector2(2) / batch.Frame.Size;
        Set(effect.Parameters[0], new Vector4(scale, -batch.Frame.Center.X * scale.X, -batch.Frame.Center.Y * scale.Y));
        Set(effect.Parameters[1], new Vector4(texel, 0, 0));
        Set(effect.Parameters[2], batch.Region);
        for (var i = 0; i < shader.Parameters.Length; i++)
            Set(effect.Parameters[3 + i], batch.Material.ValueAt(i));
        effect.CurrentTechnique.Passes[0].Apply();
    }

    static void Set(EffectParameter parameter, Vector4 value)
    {
        // SetValue marks the parameter for uploading even if the value stays the same.
        if (parameter.GetValueVector4() != value)
            parameter.SetValue((Microsoft.Xna.Framework.Vector4)value);
    }

    Effect Compile(Shader shader, bool holdsGlyphs) =>
        GlslEffect.Create(
            device,
            (holdsGlyphs ? forGlyphs : ForPictures) + shader.Code,
            ["Texel", "Region", .. shader.Parameters.Select(p => p.Name)]
        );
}
