namespace Tumbrix.Gameplay.Levels;

/// <summary>Owns the time scale: slow motion, pause and the way back.</summary>
[NotYet("Time only runs or stands; there is no slow motion.")]
public sealed class SlowMotionManager
{
    /// <summary>While it is set, only <see cref="StopTime"/> changes the time scale.</summary>
    public bool PauseLocked { get; set; }

    public void SetToNormal(bool immediate) => Time.Scale = PauseLocked ? Time.Scale : 1;

    public void SetSlowMotion(bool immediate) => SetToNormal(immediate);

    public void SetSlowMotionIfEnabled() => SetToNormal(false);

    public void SetTemporarySlowMotion() => SetToNormal(false);

    public void StopTime(bool immediate) => Time.Scale = 0;

    public void SetSlowMotion(float timescale, bool immediate) => SetToNormal(immediate);
}
