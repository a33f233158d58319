namespace Tumbrix.Ui.Framework;

/// <summary>The steps of a screen's life cycle.</summary>
public enum UIElementEvent : byte
{
    Created,
    Opening,
    Opened,
    Closing,
    Closed,
    Destroyed,
}
