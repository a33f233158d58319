using System.IO;
using System.Text;
using Microsoft.Xna.Framework.Graphics;

namespace Tumbrix.Engine.Drawing.Hardware;

/// <summary>
/// Makes an effect from GLSL text at run time, so the build needs no effect compiler. The effect is written in the format that
/// <see cref="Effect"/> reads (version 10, OpenGL). Its parameters are "Projection", the shader's own (each a vec4), and one texture.
/// </summary>
static class GlslEffect
{
    const string Varyings = "varying vec4 v_color;\nvarying vec4 v_add;\nvarying vec2 v_uv;\n";

    const string VertexCode =
        Varyings
        + """
            uniform vec4 posFixup;
            uniform vec4 vs_u[1];
            attribute vec4 a_position;
            attribute vec4 a_color;
            attribute vec4 a_add;
            void main() {
              gl_Position = vec4(a_position.xy * vs_u[0].xy + vs_u[0].zw, 0.0, 1.0);
              gl_Position.y *= posFixup.y;
              v_color = a_color; v_add = a_add; v_uv = a_position.zw;
            }
            """;

    static readonly (string Name, VertexElementUsage Usage, int Index)[] attributes =
    [
        ("a_position", VertexElementUsage.Position, 0),
        ("a_color", VertexElementUsage.Color, 0),
        ("a_add", VertexElementUsage.Color, 1),
    ];

    public static Effect Create(GraphicsDevice device, string pixelCode, string[] parameters)
    {
        var defines = parameters.Select((name, i) => $"#define {name} ps_u[{i}]\n");
        pixelCode = $"{Varyings}uniform sampler2D ps_s0;\nuniform vec4 ps_u[{parameters.Length}];\n{string.Concat(defines)}{pixelCode}";

        using var bytes = new MemoryStream();
        using var writer = new BinaryWriter(bytes);
        writer.Write("MGFX"u8);
        writer.Bytes(10, 0);
        writer.Numbers(pixelCode.GetHashCode(StringComparison.Ordinal));

        writer.Numbers(2);
        writer.ConstantBuffer("vs_u", first: 0, count: 1);
        writer.ConstantBuffer("ps_u", first: 1, parameters.Length);

        writer.Numbers(2);
        writer.VertexShader();
        writer.PixelShader(pixelCode, textureParameter: parameters.Length + 1);

        writer.Numbers(parameters.Length + 2);
        foreach (var name in parameters.Prepend("Projection"))
            writer.Parameter(name, EffectParameterClass.Vector, EffectParameterType.Single, columns: 4);
        writer.Parameter("Texture", EffectParameterClass.Object, EffectParameterType.Texture2D, columns: 0);

        writer.OnePass();
        writer.Write("MGFX"u8);
        return new Effect(device, bytes.ToArray());
    }

    extension(BinaryWriter writer)
    {
        void Bytes(params ReadOnlySpan<byte> values) => writer.Write(values);

        void Numbers(params ReadOnlySpan<int> values)
        {
            foreach (var value in values)
                writer.Write(value);
        }

        void ConstantBuffer(string name, int first, int count)
        {
            writer.Write(name);
            writer.Write((short)(count * 16));
            writer.Write(count);
            for (var i = 0; i < count; i++)
            {
                writer.Write(first + i);
                writer.Write((ushort)(i * 16));
            }
        }

        void Code(bool isVertex, string code)
        {
            writer.Write(isVertex);
            writer.Write(code.Length);
            writer.Write(Encoding.ASCII.GetBytes(code));
        }

        void VertexShader()
        {
            writer.Code(isVertex: true, VertexCode);
            // Writes the number of samplers, the number of constant buffers, the buffer's index, and the number of attributes.
            writer.Bytes(0, 1, 0, (byte)attributes.Length);
            foreach (var (name, usage, index) in attributes)
            {
                writer.Write(name);
                writer.Bytes((byte)usage, (byte)index, 0, 0);
            }
        }

        void PixelShader(string code, int textureParameter)
        {
            writer.Code(isVertex: false, code);
            // Writes the number of samplers, then the sampler's type (2D), its two slots, and whether it has a state.
            writer.Bytes(1, 0, 0, 0, 0);
            writer.Write("ps_s0");
            // Writes the texture parameter's index, the number of constant buffers, the buffer's index, and the number of attributes.
            writer.Bytes((byte)textureParameter, 1, 1, 0);
        }

        void Parameter(string name, EffectParameterClass kind, EffectParameterType type, byte columns)
        {
            writer.Bytes((byte)kind, (byte)type);
            writer.Write(name);
            // Writes the semantic, the numbers of annotations, rows, columns, elements and members, and the initial value.
            writer.Write("");
            writer.Numbers(0);
            writer.Bytes(Math.Min(columns, (byte)1), columns);
            writer.Numbers(0, 0);
            writer.Write(new byte[columns * sizeof(float)]);
        }

        void OnePass()
        {
            writer.Numbers(1);
            writer.Write("Technique");
            writer.Numbers(0, 1);
            writer.Write("Pass");
            // Writes the number of annotations, the indexes of the two shaders, and whether there is a blend, depth or rasteriser state.
            writer.Numbers(0, 0, 1);
            writer.Bytes(0, 0, 0);
        }
    }
}
