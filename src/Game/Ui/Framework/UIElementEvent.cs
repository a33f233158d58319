namespace Tumbrix.Ui.Framework;

/// <summary>The steps of the life cycle for which handlers can be added for all screens.</summary>
public enum UIElementEvent : byte
{
    Created,
    Opening,
    Opened,
    Closing,
    Closed,
    Destroyed,
}
