using Tumbrix.Gameplay.Fx;

namespace Tumbrix.Ui.LevelFlow.Gauges;

/// <summary>The picture of a gauge. When it is charged, its icon pulses among rays and sparks.</summary>
public abstract class ChargeFace : Widget
{
    Picture rays = null!;
    Element emblem = null!;
    Particles sparks = null!;

    /// <summary>How full the gauge is, from 0 to 1.</summary>
    public abstract float Fill { get; set; }

    internal bool IsCharged
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            sparks.Object.IsActive = value;
            if (value)
            {
                rays.FadeIn();
                emblem.Pulse();
            }
            else
            {
                rays.FadeOut();
                emblem.Scale(1, Motions.LeaveSeconds);
            }
        }
    }

    internal Transform Centre => emblem.Transform;

    public abstract void Wear(ChargeSkin skin, int tier);

    /// <summary>Builds the icon, with the rays and sparks of a charged gauge.</summary>
    protected Element Emblem(float size, params ReadOnlySpan<Element> parts) =>
        Stack(
            rays = Rays(size * 2.2f, Yellow).Hidden(),
            emblem = Stack(parts).Sized(size, size),
            Stack()
                .Free()
                .Hidden()
                .Also(it =>
                {
                    sparks = it.Object.Spray("gauge-sparks");
                    sparks.Emitter = Emitter.Ring(size * 0.45f);
                })
        );
}
