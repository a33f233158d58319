namespace Tumbrix.Gameplay.Levels;

/// <summary>Slows the game down, stops it, and brings it back to normal speed.</summary>
public sealed class SlowMotionManager : IInitializable
{
    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    Tween change;
    bool isSlowMotionActive;

    /// <summary>While this is set, <see cref="StopTime"/> is the only method of this class that changes the time scale.</summary>
    public bool PauseLocked { get; set; }

    GameCoreConfig Config => remoteConfigsManager.GameCoreConfig;

    // Slow motion can't begin twice, unless time was stopped in the meantime and has to start again.
    bool RefusesSlowMotion => PauseLocked || (isSlowMotionActive && Time.Scale > 0);

    public void Init() => SetToNormal(immediate: false);

    public void SetToNormal(bool immediate)
    {
        if (PauseLocked)
            return;
        ChangeTo(1, immediate, isSlowMotionActive ? Config.SlowMotionTransitionDuration : Config.PauseTransitionDuration);
        isSlowMotionActive = false;
    }

    public void SetSlowMotion(bool immediate) => SetSlowMotion(Config.SlowMotionTimescale, immediate);

    public void SetSlowMotion(float timescale, bool immediate)
    {
        if (RefusesSlowMotion)
            return;
        isSlowMotionActive = true;
        ChangeTo(timescale, immediate, Config.SlowMotionTransitionDuration);
    }

    public void SetSlowMotionIfEnabled()
    {
        if (Config.UseSlowMo)
            SetSlowMotion(immediate: false);
        else
            SetToNormal(immediate: false);
    }

    /// <summary>Slows time down even if slow motion is switched off. In that case, time speeds up again by itself.</summary>
    public void SetTemporarySlowMotion()
    {
        if (RefusesSlowMotion)
            return;
        SetSlowMotion(immediate: false);
        if (!Config.UseSlowMo)
            change.OnComplete(() => SetToNormal(immediate: false));
    }

    public void StopTime(bool immediate) => ChangeTo(0, immediate, Config.PauseTransitionDuration);

    void ChangeTo(float scale, bool immediate, float seconds)
    {
        change.Kill();
        if (immediate)
            Time.Scale = scale;
        else
            change = Tween.Value(Time.Scale, scale, seconds, static value => Time.Scale = value).Ease(Ease.Linear).OnRealTime();
    }
}
