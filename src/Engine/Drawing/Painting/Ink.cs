using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using System.Runtime.Intrinsics;

namespace Tumbrix.Engine.Drawing.Painting;

/// <summary>
/// The two premultiplied colours of a vertex, with one byte for each channel: one colour to multiply by and one to add. The added colour
/// needs no alpha. In letters, its alpha byte says where the edge lies.
/// </summary>
[StructLayout(LayoutKind.Sequential)]
readonly record struct Ink(uint Multiply, uint Add)
{
    public static readonly Ink Plain = new(uint.MaxValue, 0);

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public static uint Pack(Vector4 color)
    {
        var scaled = Vector4.ClampNative(color, Vector4.Zero, Vector4.One) * 255 + new Vector4(0.5f);
        var words = Vector128.ConvertToInt32Native(scaled.AsVector128()).AsUInt32();
        var halves = Vector128.Narrow(words, words);
        return Vector128.Narrow(halves, halves).AsUInt32().ToScalar();
    }

    public static Ink Lerp(Ink a, Ink b, float t) => a with { Multiply = Pack(Vector4.Lerp(Unpack(a.Multiply), Unpack(b.Multiply), t)) };

    public Ink WithEdge(float distance) => new(Multiply, Add | (uint)(distance * 255 + 0.5f) << 24);

    static Vector4 Unpack(uint color) => new Vector4((byte)color, (byte)(color >> 8), (byte)(color >> 16), color >> 24) / 255;
}
