/*
 * Overlays SDL's native event union, so a field has meaning only for some values of Type, which
 * must be checked first.
 */
using System.Runtime.InteropServices;

namespace Tumbrix.Engine.Windowing;

/// <summary>The fields of SDL's event union that the window reads.</summary>
[StructLayout(LayoutKind.Explicit)]
struct SdlEvent
{
    public const byte LeftButton = 1;

    [FieldOffset(0)]
    public Kind Type;

    [FieldOffset(12)]
    public WindowChange Change;

    [FieldOffset(16)]
    public byte Button;

    /// <summary>
    /// X and Y are the pointer's position only in motion and button events; a wheel event keeps
    /// other data there.
    /// </summary>
    [FieldOffset(20)]
    public int X;

    [FieldOffset(24)]
    public int Y;

    [FieldOffset(32)]
    public float Notches;

    public enum Kind : uint
    {
        Window = 0x200,
        MouseMotion = 0x400,
        MouseDown = 0x401,
        MouseUp = 0x402,
        MouseWheel = 0x403,
    }

    public enum WindowChange : byte
    {
        Minimised = 7,
        Maximised = 8,
        Restored = 9,
        FocusGained = 12,
        FocusLost = 13,
    }
}
