using Tumbrix.Gameplay.Fx.Markers;

namespace Tumbrix.Gameplay.Fx.Pools;

/// <summary>Sets the size and the colour of an effect.</summary>
static class FxFitting
{
    const float Vanishing = 1e-5f;

    /// <summary>Sets the scale in the world, not the scale relative to the parent.</summary>
    public static void SetWorldSize(this Transform transform, float size)
    {
        float above = MathF.Abs(transform.Parent?.Scale.X ?? 1);
        transform.LocalScale = new(above < Vanishing ? size : size / above);
    }

    public static FxObject? Scaled(this FxObject? effect, Vector3 localScale)
    {
        effect?.Transform.LocalScale = localScale;
        return effect;
    }

    public static FxObject? Tinted(this FxObject? effect, Color color)
    {
        effect?.Object.Get<ParticleColorController>()?.SetParticleColor(color);
        return effect;
    }
}
