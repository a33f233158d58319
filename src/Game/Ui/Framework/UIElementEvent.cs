namespace Tumbrix.Ui.Framework;

/// <summary>The steps of the life cycle that can be heard for all screens.</summary>
public enum UIElementEvent : byte
{
    Created,
    Opening,
    Opened,
    Closing,
    Closed,
    Destroyed,
}
