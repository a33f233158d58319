namespace Tumbrix.Core.States;

/// <summary>Raised with the previous state of the interface, if there was one, and the new state.</summary>
public sealed class UIStateChanged : ASignal<UIState?, UIState>;
