namespace Tumbrix.Core.States;

/// <summary>The splash covers everything.</summary>
public sealed class LoadingUIState : UIState;
