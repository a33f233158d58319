namespace Tumbrix.Ui.Shared.Multiplying;

/// <summary>A screen that shows a <see cref="SpinnerWidget"/>.</summary>
public interface IHasSpinnerWidget
{
    /// <summary>The widget has closed.</summary>
    void AfterSpinnerWidget();
}
