namespace Tumbrix.Ui.Game.Multiplying;

/// <summary>A screen that shows a <see cref="SpinnerWidget"/>.</summary>
public interface IHasSpinnerWidget
{
    /// <summary>The widget has closed.</summary>
    void AfterSpinnerWidget();
}
