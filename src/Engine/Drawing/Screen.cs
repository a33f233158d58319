namespace Tumbrix.Engine.Drawing;

/// <summary>The virtual screen that the game is made for, whatever the size of the window. The origin is at the bottom left.</summary>
public static class Screen
{
    public const int Width = 1080;
    public const int Height = 1920;
    public const float Dpi = 420;
    public const float Aspect = (float)Width / Height;

    public static Vector2 Size => new(Width, Height);
    public static Rect Rect => new(0, 0, Width, Height);
}
