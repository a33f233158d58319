using Tumbrix.Gameplay.Fx.Floaters;

namespace Tumbrix.Gameplay.Fx.Designs;

/// <summary>The text of an effect.</summary>
sealed class FloaterDesign
{
    /// <summary>The text's size in pixels: 100 pixels are one world unit.</summary>
    public float Size { get; init; } = 44;
    public Color Color { get; init; } = Color.White;
    public bool IsGold { get; init; }

    /// <summary>A <see cref="FxKind.Plain"/> effect uses only the duration of this motion.</summary>
    public TextMotion Motion { get; init; } = new();
}
