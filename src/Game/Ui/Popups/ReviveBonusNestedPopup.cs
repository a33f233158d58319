namespace Tumbrix.Ui.Popups;

/// <summary>Explains the bonuses that come with a revive.</summary>
[NotYet("It closes at once.")]
[OnLayer(ScreenLayer.Popups, LoadOnDemand = true)]
public sealed class ReviveBonusNestedPopup : UnbuiltPopup;
