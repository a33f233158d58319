namespace Tumbrix.Engine.Drawing.Lettering;

/// <summary>Moves, scales, turns and tints one letter. The letter turns about the middle of its baseline.</summary>
public record struct LetterPose()
{
    /// <summary>In pixels, like the text's size.</summary>
    public Vector2 Offset;
    public Vector2 Scale = Vector2.One;
    public float Angle;
    public Color Tint = Color.White;
}
