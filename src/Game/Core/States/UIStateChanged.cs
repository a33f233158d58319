namespace Tumbrix.Core.States;

/// <summary>The previous and the next state, at any level of <see cref="GameUIStates"/>. The first change of a level has no previous.</summary>
public sealed class UIStateChanged : ASignal<UIState?, UIState>;
