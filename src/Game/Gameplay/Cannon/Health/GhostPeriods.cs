namespace Tumbrix.Gameplay.Cannon.Health;

/// <summary>Times the ghost period of each source, and makes the cannons blink when all periods are about to end.</summary>
sealed class GhostPeriods
{
    [Inject]
    readonly CannonManager cannonManager = null!;

    [Inject]
    readonly CannonGhostManager cannonGhostManager = null!;

    readonly Dictionary<string, Tween> timers = [];
    readonly HashSet<string> runningOut = [];

    /// <summary>Starts a ghost period. If the source still has a time limit, the limit and its callback are dropped.</summary>
    public void Begin(string source, IEnumerable<CannonController> cannons, bool setView)
    {
        StopTimer(source);
        foreach (var cannon in cannons)
            cannon.SetGhost(source, setView);
    }

    public void Limit(string source, float seconds, float? blinkAfter, Action? onFinished)
    {
        var timer = Tween.Sequence().AppendInterval(seconds);
        if (blinkAfter is { } wait)
            timer.InsertCallback(Mathf.Clamp(wait, 0, seconds), () => RunOut(source));
        timers[source] = timer.OnComplete(() =>
        {
            End(source);
            onFinished?.Invoke();
        });
    }

    public void End(string source)
    {
        StopTimer(source);
        foreach (var cannon in cannonManager.GetAllCannons())
            cannon.UnSetGhost(source);
        WarnOfTheEnd();
    }

    void StopTimer(string source)
    {
        runningOut.Remove(source);
        if (timers.Remove(source, out var timer))
            timer.Kill();
    }

    void RunOut(string source)
    {
        runningOut.Add(source);
        WarnOfTheEnd();
    }

    void WarnOfTheEnd()
    {
        if (!cannonGhostManager.IsGhost || !runningOut.IsSupersetOf(cannonGhostManager.Sources))
            return;
        foreach (var cannon in cannonManager.GetAllCannons())
            cannon.SetGhostEnd();
    }
}
