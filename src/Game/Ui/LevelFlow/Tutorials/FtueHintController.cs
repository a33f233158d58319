/*
 * Works only in the Playing state on levels up to HintMaxLevel, where each Tick first measures the
 * touches and then, if the config allows it, opens or closes FtueHintPanel. OnGameStateChanged
 * clears the measurements when play begins from StartPlay and closes the panel on a change to any
 * state but Playing. Report copies the measurements into the analytics of the ending game, so they
 * have to last until then.
 */
using Tumbrix.Gameplay.Levels;
using Tumbrix.Ui.LevelFlow.Intro;
using Tumbrix.Ui.Shared;

namespace Tumbrix.Ui.LevelFlow.Tutorials;

/// <summary>
/// On the first levels, shows how to play if the player doesn't touch the screen, and measures the touches for the analytics.
/// </summary>
sealed class FtueHintController : IInitializable, ITickable
{
    const float DelayAfterPlayingStart = 0.5f;

    [Inject]
    readonly SignalHub signalHub = null!;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    [Inject]
    readonly IUiManager uiManager = null!;

    [Inject]
    readonly GameStateManager gameStateManager = null!;

    [Inject]
    readonly LevelManager levelManager = null!;

    [Inject]
    readonly AnalyticsManager analyticsManager = null!;

    [Inject]
    readonly LevelIntroController? levelIntroController;

    double hintAllowedTime;
    float noTouchTime;
    float playingTime;
    float holdTime;
    bool wasTouching;

    public int ShownCount { get; private set; }
    public int ReleaseCount { get; private set; }

    /// <summary>Seconds from the start of the attempt to the first touch; -1 until then.</summary>
    public float FirstTouchDelay { get; private set; } = -1;
    public double PlayingStartTime { get; private set; }
    public float HoldTimeRatio => playingTime > 0 ? holdTime / playingTime : 0;
    public bool IsTrackedLevel => levelManager.LevelNumber <= Config.HintMaxLevel;

    FtueTutorialConfig Config => remoteConfigsManager.FtueTutorialConfig;

    /// <summary>
    /// A missing intro controller counts as no intro, since null differs from true.
    /// </summary>
    bool MayShowHint =>
        Time.RealNow >= hintAllowedTime && levelIntroController?.IsIntroPlaying != true && !uiManager.IsShown<GameplayTextAlert>();

    public void Init()
    {
        signalHub.Get<GameStateChangedSignal>().AddListener(OnGameStateChanged);
        analyticsManager.OnGameEnding += Report;
    }

    public void Tick()
    {
        if (gameStateManager.ActiveState != GameState.Playing || !IsTrackedLevel)
            return;
        // Counting doesn't depend on the hint switches, so the analytics also cover players who
        // get no hints.
        Count(Input.IsHeld);
        if (Config is { IsEnabled: true, HintEnabled: true })
            Advise(Input.IsHeld);
    }

    void Count(bool isTouching)
    {
        playingTime += Time.RealDelta;
        if (isTouching)
            holdTime += Time.RealDelta;
        if (isTouching && FirstTouchDelay < 0)
            FirstTouchDelay = (float)(Time.RealNow - PlayingStartTime);
        // Only the change from held to not held counts, so a finger that rests for many frames and
        // then lifts adds one release.
        if (wasTouching && !isTouching)
            ReleaseCount++;
        wasTouching = isTouching;
    }

    void Advise(bool isTouching)
    {
        if (isTouching && uiManager.IsShown<FtueHintPanel>())
            uiManager.Close<FtueHintPanel>();
        if (isTouching || !MayShowHint)
        {
            // The wait starts over after a touch and while hints are blocked. With the default
            // HintDelay of 1, an untouched level gets its first hint about 0.5 + 1 = 1.5 seconds
            // after play starts, or later if an intro or a text alert is in the way.
            noTouchTime = 0;
            return;
        }
        noTouchTime += Time.RealDelta;
        if (noTouchTime < Config.HintDelay || ShownCount >= Config.HintMaxShowsPerAttempt || uiManager.IsShown<FtueHintPanel>())
            return;
        ShownCount++;
        uiManager.Open<FtueHintPanel>().Forget();
    }

    void OnGameStateChanged(GameState previous, GameState next)
    {
        if (next != GameState.Playing)
        {
            uiManager.Close<FtueHintPanel>();
            return;
        }
        // A return to Playing from any other state continues the same attempt: the counters stay,
        // and only the wait for a hint restarts.
        if (previous == GameState.StartPlay)
            BeginAttempt();
        noTouchTime = 0;
        hintAllowedTime = Time.RealNow + DelayAfterPlayingStart;
    }

    void BeginAttempt()
    {
        ShownCount = 0;
        ReleaseCount = 0;
        FirstTouchDelay = -1;
        PlayingStartTime = Time.RealNow;
        playingTime = 0;
        holdTime = 0;
        wasTouching = false;
    }

    void Report(Dictionary<string, object> gameEnd)
    {
        // PlayedLevel is compared here because LevelNumber has already increased when a victory is
        // reported.
        if (analyticsManager.PlayedLevel > Config.HintMaxLevel)
            return;
        gameEnd["first_touch_delay_sec"] = FirstTouchDelay;
        gameEnd["release_count"] = ReleaseCount;
        gameEnd["hold_time_ratio"] = HoldTimeRatio;
        gameEnd["hint_shown_count"] = ShownCount;
    }
}
