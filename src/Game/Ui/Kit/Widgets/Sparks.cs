namespace Tumbrix.Ui.Kit.Widgets;

/// <summary>A handful of stars, thrown from one spot when something was gained.</summary>
public sealed class Sparks : Widget
{
    const int StarsAThrow = 16;

    Particles stars = null!;

    protected override Element Sketch() => Stack().Also(it => stars = it.Object.Add<Particles>(Stars));

    /// <summary>Those of an earlier throw fly on.</summary>
    public void Throw() => stars.Emit(StarsAThrow);

    static void Stars(Particles fx)
    {
        (fx.Sprite, fx.Palette, fx.PlaysOnEnable, fx.OnRealTime) = (
            Sprite.Named("fx/star"),
            [Yellow, Yellow, Orange, Green, Blue],
            false,
            true
        );
        (fx.Emitter, fx.Velocity, fx.Drag, fx.Gravity) = (Emitter.Ring(50), (450, 950), 4, 700);
        (fx.Lifetime, fx.Size, fx.Spin, fx.SizeOverLife) = ((0.45f, 0.75f), (44, 76), (-300, 300), [0.5f, 1, 0.9f, 0]);
    }
}
