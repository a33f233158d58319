using Tumbrix.Meta.Revives;

namespace Tumbrix.Core.Signals;

/// <summary>Raised with the previous and the new state, after the new state has been entered.</summary>
public sealed class GameStateChangedSignal : ASignal<GameState, GameState>;

/// <summary>Raised with true when the window is minimised or closing, and with false when the window is back.</summary>
public sealed class ApplicationPauseStatusChangedSignal : ASignal<bool>;

/// <summary>Raised with true when the window gets the focus, and with false when the window loses the focus.</summary>
public sealed class ApplicationFocusStatusChangedSignal : ASignal<bool>;

public sealed class ApplicationQuitSignal : ASignal;

/// <summary>Raised when the game is back in the menu after the player's data was replaced.</summary>
public sealed class OnReloadSignal : ASignal;

/// <summary>Raised when the player's data has been replaced and the game is about to enter the menu.</summary>
public sealed class AfterReloadSignal : ASignal;

public sealed class OnGetTimeFromServerSignal : ASignal;

sealed class InitialIntroStarted : ASignal;

public sealed class InitialIntroFinished : ASignal;

public sealed class ChangeLanguage : ASignal;

/// <summary>Raised to show the prompt for the next level, or to start that level at once.</summary>
sealed class ShowSwipeToStart : ASignal;

public sealed class ChestPopupClosedSignal : ASignal;

/// <summary>Raised with the new score of the current run, which can last several levels.</summary>
public sealed class LevelScoreAddedSignal : ASignal<long>;

/// <summary>Raised with the numbers of the completed level and of the next level.</summary>
public sealed class LevelCompleteSignal : ASignal<int, int>;

/// <summary>Raised with the old and the new best score of all time. The old score is 0 if the new score comes from the cloud.</summary>
public sealed class NewRecordSignal : ASignal<long, long>;

/// <summary>Raised with the old and the new best score of the day.</summary>
public sealed class DailyRecordSignal : ASignal<long, long>;

/// <summary>Raised with the old and the new best score of the session.</summary>
public sealed class SessionRecordSignal : ASignal<long, long>;

/// <summary>Raised at the end of a run if no new record is announced.</summary>
public sealed class NoRecordSignal : ASignal;

/// <summary>Raised with the payment method and the cost when the player accepts a revive or pays for new perk cards.</summary>
public sealed class SecondChanceRequestedSignal : ASignal<ReviveMode, SuperNumber>;

/// <summary>Raised after the player was revived.</summary>
public sealed class SecondChanceUsedSignal : ASignal;

/// <summary>Raised when the player declines a revive.</summary>
public sealed class RetryRequestedSignal : ASignal;
