namespace Tumbrix.Core.States;

/// <summary>
/// The previous and the next state, anywhere in the tree of <see cref="GameUIStates"/>. The first state within a parent has no previous
/// one.
/// </summary>
public sealed class UIStateChanged : ASignal<UIState?, UIState>;
