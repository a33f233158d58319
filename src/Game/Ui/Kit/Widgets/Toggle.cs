namespace Tumbrix.Ui.Kit.Widgets;

/// <summary>A switch whose knob slides to the right when it is on.</summary>
public sealed class Toggle : Widget
{
    const float Travel = 34;

    Checkable checkable = null!;
    Picture groove = null!;
    Picture knob = null!;
    Tween slide;

    bool IsChecked => checkable.IsChecked;

    protected override Element Sketch()
    {
        checkable = TapSound.On<Checkable>(this);
        checkable.Changed += _ => Draw();
        return Stack(groove = Surface("ui/toggle-off").Sized(148, 76), knob = Icon("ui/knob", 84).Straddle(Anchor.Center, -Travel))
            .Sized(160, Sizes.Target);
    }

    /// <summary>Calls back when the player changes the value, but not when <see cref="Show"/> does.</summary>
    public Toggle OnChange(Action<bool> changed) => this.Also(it => it.checkable.Changed += changed);

    public Toggle Show(bool isOn)
    {
        checkable.SetQuietly(isOn);
        Draw();
        slide.Complete();
        return this;
    }

    void Draw()
    {
        groove.Sprite = IsChecked ? "ui/toggle-on" : "ui/toggle-off";
        slide.Kill();
        slide = knob.Box.MoveXTo(IsChecked ? Travel : -Travel, Motions.LeaveSeconds).OnRealTime();
    }
}
