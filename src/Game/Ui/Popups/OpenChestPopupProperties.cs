namespace Tumbrix.Ui.Popups;

/// <summary>Which chest is opened, where in the world it starts, and what follows.</summary>
public sealed class OpenChestPopupProperties(ChestType chestType, Vector3 initialPosition, Action? onClosed) : GameScreenProperties
{
    public ChestType ChestType => chestType;
    public Vector3 InitialPosition => initialPosition;
    public Action? OnChestClosed => onClosed;

    /// <summary>Seconds before the screen behind it is dimmed.</summary>
    public float BlockerDelay { get; set; }
}
