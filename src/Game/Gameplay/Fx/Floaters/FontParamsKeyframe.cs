namespace Tumbrix.Gameplay.Fx.Floaters;

/// <summary>The look that an animated text takes on at a moment of its growth.</summary>
public sealed class FontParamsKeyframe
{
    public float Time;
    public TextStyle? Style;
    public Color Color = Color.White;
    public float FontSizeMultiplier = 1;
}
