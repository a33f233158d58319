namespace Tumbrix.Ui.Framework;

/// <summary>Where a screen stands in its life cycle.</summary>
public enum UIElementState : byte
{
    Opening,
    Opened,
    Closing,
    Closed,
}
