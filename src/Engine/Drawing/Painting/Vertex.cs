using System.Runtime.InteropServices;

namespace Tumbrix.Engine.Drawing.Painting;

/// <summary>A corner of a quad, as the graphics card reads it. The position is in view space.</summary>
[StructLayout(LayoutKind.Sequential, Pack = 4)]
readonly record struct Vertex(Vector4 PositionAndUv, Ink Ink)
{
    public Vertex(Vector2 position, Vector2 uv, Ink ink)
        : this(new Vector4(position, uv.X, uv.Y), ink) { }

    public Vector2 Position => PositionAndUv.AsVector2();
}
