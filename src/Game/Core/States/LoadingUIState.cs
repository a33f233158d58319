/*
 * Marks loading in the GameUIStates tree and adds nothing to UIState.
 */
namespace Tumbrix.Core.States;

sealed class LoadingUIState : UIState;
