using Tumbrix.Meta.Revives;

namespace Tumbrix.Core.Signals;

/// <summary>The previous and the next state, once the next one has been entered.</summary>
public sealed class GameStateChangedSignal : ASignal<GameState, GameState>;

/// <summary>True when the window is minimised or closing, false when it is back.</summary>
public sealed class ApplicationPauseStatusChangedSignal : ASignal<bool>;

/// <summary>Whether the window has the focus.</summary>
public sealed class ApplicationFocusStatusChangedSignal : ASignal<bool>;

public sealed class ApplicationQuitSignal : ASignal;

/// <summary>The game is back in the menu after the player's data was replaced.</summary>
public sealed class OnReloadSignal : ASignal;

/// <summary>The player's data has been replaced, and the game is about to enter the menu.</summary>
public sealed class AfterReloadSignal : ASignal;

public sealed class OnGetTimeFromServerSignal : ASignal;

sealed class InitialIntroStarted : ASignal;

public sealed class InitialIntroFinished : ASignal;

public sealed class ChangeLanguage : ASignal;

/// <summary>Asks the menu after a won level to invite the player to the next level, or to start that level at once.</summary>
sealed class ShowSwipeToStart : ASignal;

public sealed class ChestPopupClosedSignal : ASignal;

/// <summary>The score of the current run after the addition. A run lasts until a defeat.</summary>
public sealed class LevelScoreAddedSignal : ASignal<long>;

/// <summary>The number of the completed level and of the next one.</summary>
public sealed class LevelCompleteSignal : ASignal<int, int>;

/// <summary>The previous and the new best score of all time. The previous one is 0 when the record comes from the cloud.</summary>
public sealed class NewRecordSignal : ASignal<long, long>;

/// <summary>The previous and the new best score of the day.</summary>
public sealed class DailyRecordSignal : ASignal<long, long>;

/// <summary>The previous and the new best score of the session.</summary>
public sealed class SessionRecordSignal : ASignal<long, long>;

/// <summary>The run has ended, and has beaten no record.</summary>
public sealed class NoRecordSignal : ASignal;

/// <summary>The player accepts a revive: how it is paid, and its cost. Also raised when the player pays for new perk cards.</summary>
public sealed class SecondChanceRequestedSignal : ASignal<ReviveMode, SuperNumber>;

/// <summary>A revive was granted.</summary>
public sealed class SecondChanceUsedSignal : ASignal;

/// <summary>The player declines the revive.</summary>
public sealed class RetryRequestedSignal : ASignal;
