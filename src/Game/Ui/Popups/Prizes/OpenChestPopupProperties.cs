namespace Tumbrix.Ui.Popups.Prizes;

/// <summary>Which chest is opened, and where in the world it starts.</summary>
public sealed class OpenChestPopupProperties : GameScreenProperties
{
    public OpenChestPopupProperties(ChestType chestType, Vector3 initialPosition, Action? onClosed) =>
        (ChestType, InitialPosition, OnClosed) = (chestType, initialPosition, onClosed);

    public ChestType ChestType { get; }
    public Vector3 InitialPosition { get; }

    /// <summary>Seconds before the screen behind it is dimmed.</summary>
    public float BlockerDelay { get; set; }
}
