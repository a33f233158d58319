using System.Runtime.InteropServices;

namespace Tumbrix.Engine.Drawing.Painting;

/// <summary>A corner of a quad, as the graphics card reads it. The position is in view space.</summary>
[StructLayout(LayoutKind.Sequential)]
readonly record struct Vertex(Vector2 Position, Vector2 Uv, Ink Ink);
