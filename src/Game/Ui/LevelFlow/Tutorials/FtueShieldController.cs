/*
 * Decides at the start of play whether the main cannon gets a shield, and takes it away when the
 * level ends. The step from StartPlay to Playing stores the attempt and calls Arm if IsDue holds;
 * GameOver, LevelComplete or Waiting leads to Disarm. A break in between is saved in LevelData,
 * which a later IsDue and Report read.
 */
using Tumbrix.Gameplay.Boosters;
using Tumbrix.Gameplay.Cannon;
using Tumbrix.Gameplay.Levels;

namespace Tumbrix.Ui.LevelFlow.Tutorials;

/// <summary>Gives the main cannon a shield against one hit on ordinary levels up to <see cref="FtueShieldConfig.MaxLevel"/>.</summary>
sealed class FtueShieldController : IInitializable
{
    [Inject]
    readonly SignalHub signalHub = null!;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    [Inject]
    readonly PlayerDataManager playerDataManager = null!;

    [Inject]
    readonly AnalyticsManager analyticsManager = null!;

    [Inject]
    readonly LevelManager levelManager = null!;

    [Inject]
    readonly CannonManager cannonManager = null!;

    [Inject]
    readonly BoostersManager boostersManager = null!;

    // This is set when the level starts, because the level number has already increased when a victory is reported.
    (int Level, bool IsEnabled) attempt;

    /// <summary>True from the start to the end of a level that began with this shield, even if the shield breaks.</summary>
    public bool IsActive { get; private set; }

    public bool IsEnabledForCurrentLevel =>
        Config.IsEnabled && levelManager.LevelNumber <= Config.MaxLevel && levelManager.Model?.Parameters.LevelType == LevelType.Default;

    /// <summary>
    /// Only the latest level with a broken shield is stored, so a break on level 2 replaces one on
    /// level 1.
    /// </summary>
    public bool IsUsedOnCurrentLevel => Record.FtueShieldUsedLevel == levelManager.LevelNumber;

    FtueShieldConfig Config => remoteConfigsManager.FtueShieldConfig;
    LevelData Record => playerDataManager.Get<LevelData>();

    /// <summary>
    /// Without RefreshOnRetry, a break on level 1 leaves 1 in the record, and a retry of level 1
    /// gets no shield. With it, the record is ignored.
    /// </summary>
    bool IsDue =>
        IsEnabledForCurrentLevel
        && !boostersManager.IsBoosterUpActive(BoostersType.Shield)
        && (Config.RefreshOnRetry || !IsUsedOnCurrentLevel);

    public void Init()
    {
        signalHub.Get<GameStateChangedSignal>().AddListener(OnGameStateChanged);
        signalHub.Get<CannonShieldBrokenSignal>().AddListener(OnShieldBroken);
        analyticsManager.OnGameEnding += Report;
    }

    void OnGameStateChanged(GameState previous, GameState next)
    {
        // A return to Playing from any other state neither changes the attempt nor gives another
        // shield.
        if (previous == GameState.StartPlay && next == GameState.Playing)
        {
            attempt = (levelManager.LevelNumber, IsEnabledForCurrentLevel);
            if (IsDue)
                Arm();
        }
        else if (IsActive && next is GameState.GameOver or GameState.LevelComplete or GameState.Waiting)
            Disarm();
    }

    void Arm()
    {
        // Without a main cannon IsActive stays false, so no break is recorded for this level.
        if (cannonManager.GetMainCannon() is not { } cannon)
            return;
        IsActive = true;
        cannon.CannonHitController.SetShieldActive(true, Config.GhostDuration, Config.ShowGhostVisual);
        cannon.ActivateShield();
    }

    void Disarm()
    {
        // Cleared first, so that the flag falls even without a cannon, and a break signal raised
        // during the removal would not be saved as a use.
        IsActive = false;
        if (cannonManager.GetMainCannon() is not { } cannon)
            return;
        cannon.CannonHitController.SetShieldActive(false, 0, false);
        cannon.DestroyShield(animateHit: false);
    }

    void OnShieldBroken()
    {
        if (!IsActive)
            return;
        Record.FtueShieldUsedLevel = levelManager.LevelNumber;
        playerDataManager.Save<LevelData>();
    }

    void Report(Dictionary<string, object> gameEnd)
    {
        // Up to MaxLevel the entries are written even if no shield was given. The enabled entry
        // tells whether the level qualified, not whether IsDue held.
        if (attempt.Level > Config.MaxLevel)
            return;
        gameEnd["ftue_shield_enabled"] = attempt.IsEnabled;
        gameEnd["ftue_shield_used"] = Record.FtueShieldUsedLevel == attempt.Level;
    }
}
