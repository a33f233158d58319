namespace Tumbrix.Core.States;

/// <summary>The previous state, if any, and the next one.</summary>
public sealed class UIStateChanged : ASignal<UIState?, UIState>;
