namespace Tumbrix.Ui.Shared.Multiplying;

/// <summary>A screen that shows a <see cref="SpinnerWidget"/>.</summary>
public interface IHasSpinnerWidget
{
    /// <summary>Called when the widget has closed.</summary>
    void AfterSpinnerWidget();
}
