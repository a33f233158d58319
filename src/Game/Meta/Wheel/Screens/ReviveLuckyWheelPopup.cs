using Tumbrix.Ui.Shared;

namespace Tumbrix.Meta.Wheel.Screens;

/// <summary>The wheel that may win a revive.</summary>
[NotYet("It closes at once.")]
[OnLayer(ScreenLayer.Popups, LoadOnDemand = true)]
public sealed class ReviveLuckyWheelPopup : UnbuiltPopup;
