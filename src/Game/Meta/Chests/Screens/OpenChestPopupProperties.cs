using Tumbrix.Meta.Wallet;
using Tumbrix.Ui.Shared;

namespace Tumbrix.Meta.Chests.Screens;

/// <summary>The chest to open, and the world position at which its animation starts.</summary>
public sealed class OpenChestPopupProperties : GameScreenProperties
{
    public OpenChestPopupProperties(ChestType chestType, Vector3 initialPosition, Action? onClosed = null)
    {
        Type = chestType;
        InitialPosition = initialPosition;
        OnClosed = onClosed;
    }

    public ChestType Type { get; }
    public Vector3 InitialPosition { get; }

    /// <summary>Rewards that the caller has granted. The popup shows these, and grants nothing.</summary>
    public Currencies<SuperNumber>? CustomRewards { get; set; }

    /// <summary>Seconds before the screen behind the popup is dimmed.</summary>
    public float BlockerDelay { get; set; }
}
