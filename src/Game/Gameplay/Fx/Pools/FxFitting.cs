using Tumbrix.Gameplay.Fx.Markers;

namespace Tumbrix.Gameplay.Fx.Pools;

/// <summary>Fits an effect that has just been popped, if one was, to what it is about.</summary>
static class FxFitting
{
    const float Vanishing = 1e-5f;

    /// <summary>Effects are designed in world units and hang below balls, gauges and screens of any scale.</summary>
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
