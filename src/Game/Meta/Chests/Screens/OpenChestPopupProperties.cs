using Tumbrix.Ui.Shared;

namespace Tumbrix.Meta.Chests.Screens;

/// <summary>Which chest is opened, and where in the world it starts.</summary>
public sealed class OpenChestPopupProperties : GameScreenProperties
{
    public OpenChestPopupProperties(ChestType chestType, Vector3 initialPosition, Action? onClosed)
    {
        ChestType = chestType;
        InitialPosition = initialPosition;
        OnClosed = onClosed;
    }

    public ChestType ChestType { get; }
    public Vector3 InitialPosition { get; }

    /// <summary>Seconds before the screen behind it is dimmed.</summary>
    public float BlockerDelay { get; set; }
}
