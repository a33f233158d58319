namespace Tumbrix.Ui.Shared.SideButtons;

/// <summary>The plain look of a side button.</summary>
public sealed class SideOfferButtonState : SideButtonState;
