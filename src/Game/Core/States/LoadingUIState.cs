namespace Tumbrix.Core.States;

/// <summary>The splash covers everything.</summary>
sealed class LoadingUIState : UIState;
