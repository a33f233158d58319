namespace Tumbrix.Ui.Kit.Widgets;

/// <summary>Lets the player choose a value from 0 to 1 by moving a knob on a bar.</summary>
public sealed class Slider : Widget
{
    const float KnobSize = 84;

    Slidable slidable = null!;
    Bar bar = null!;
    Picture knob = null!;

    internal float Value => slidable.Value;

    protected override Element Sketch()
    {
        slidable = Object.Add<Slidable>(it => it.Margin = KnobSize / 2);
        slidable.Changed += _ => Draw();
        return Stack(bar = Bar("green").High(44), Stack(knob = Icon("ui/knob", KnobSize).Straddle(Anchor.Left)).Cover(KnobSize / 2))
            .Pad(KnobSize / 4, 0)
            .High(Sizes.Target);
    }

    /// <summary>Calls back when the player changes the value, but not when <see cref="Show"/> does.</summary>
    public Slider OnChange(Action<float> changed) => this.Also(it => it.slidable.Changed += changed);

    public Slider OnLetGo(Action released) => this.Also(it => it.slidable.Released += released);

    public Slider Show(float value)
    {
        slidable.SetQuietly(value);
        Draw();
        return this;
    }

    void Draw()
    {
        bar.Value = Value;
        knob.Box.HangAt(new(Value, 0.5f));
    }
}
