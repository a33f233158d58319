namespace Tumbrix.Ui.Kit.Widgets;

/// <summary>A burst of stars, for example when the player has gained something.</summary>
public sealed class Sparks : Widget
{
    const int StarsAThrow = 16;

    Particles stars = null!;

    protected override Element Sketch() => Stack().Also(it => stars = it.Object.Add<Particles>(Stars));

    /// <summary>Throws some stars. Stars from an earlier throw keep flying.</summary>
    public void Throw() => stars.Emit(StarsAThrow);

    static void Stars(Particles fx)
    {
        fx.Sprite = Sprite.Named("fx/star");
        fx.Palette = [Yellow, Yellow, Orange, Green, Blue];
        fx.PlaysOnEnable = false;
        fx.OnRealTime = true;
        fx.Emitter = Emitter.Ring(50);
        fx.Velocity = (450, 950);
        fx.Drag = 4;
        fx.Gravity = 700;
        fx.Lifetime = (0.45f, 0.75f);
        fx.Size = (44, 76);
        fx.Spin = (-300, 300);
        fx.SizeOverLife = [0.5f, 1, 0.9f, 0];
    }
}
