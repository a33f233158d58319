/*
 * Sets angle, scale and opacity anew from the layer's age in every update; enabling starts the age
 * at 0 again, so a reused copy doesn't go on from its old state.
 */
namespace Tumbrix.Gameplay.Fx.Designs;

/// <summary>Animates the size, opacity and angle of an effect's picture or text.</summary>
sealed class FxThrob : Component
{
    public Graphic Graphic = null!;
    public FxLayer Layer = null!;
    public bool OnRealTime;

    float age;

    protected override void OnEnable()
    {
        (Graphic as Text)?.Value = Localization.GetTranslation(Layer.Sprite);
        GoTo(0);
    }

    protected override void OnUpdate() => GoTo(age + (OnRealTime ? Time.RealDelta : Time.Delta));

    void GoTo(float seconds)
    {
        age = seconds;
        Transform.LocalAngle = Layer.Angle.Max + Layer.Spin.Max * age;
        Transform.LocalScale = new(Sample(Layer.Sizes));
        Graphic.Alpha = Sample(Layer.Alphas);
    }

    /// <summary>
    /// No stops give 1, and one stop is constant. Stops [1, 2, 1] with a Duration of 2 give 0.25 *
    /// 2 = 0.5 at age 0.5, halfway from 1 to 2: 1.5. The cycle then repeats.
    /// </summary>
    float Sample(float[] stops)
    {
        if (stops.Length < 2)
            return stops is [var only] ? only : 1;
        float at = age / Layer.Duration % 1 * (stops.Length - 1);
        return Mathf.SmoothStep(stops[(int)at], stops[(int)at + 1], at % 1);
    }
}
