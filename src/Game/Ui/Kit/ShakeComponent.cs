namespace Tumbrix.Ui.Kit;

/// <summary>Shakes and enlarges its object for a moment, now and then, to attract attention. This runs on real time.</summary>
public class ShakeComponent : Component
{
    public (float From, float To) StartWait = (1, 2);
    public (float From, float To) RepeatWait = (2, 4);
    public float Duration = 0.5f;

    /// <summary>In degrees; 0 for no shake.</summary>
    public float ShakeStrength = 25;
    public int ShakeVibration = 3;

    /// <summary>How much the object swells. Each time, a random value from this range is used.</summary>
    public (float From, float To) Punch = (0.01f, 0.2f);
    public int PunchVibration = 2;

    Tween wait;
    Tween wobble;

    protected override void OnEnable() => ShakeAfter(StartWait);

    protected override void OnDisable()
    {
        wait.Kill();
        wobble.Kill(complete: true);
    }

    void ShakeAfter((float From, float To) seconds) =>
        wait = Tween.After(Rng.Look.Range(seconds.From, seconds.To), Shake).OnRealTime().TiedTo(Object);

    void Shake()
    {
        wobble.Kill(complete: true);
        var both = Tween.Sequence().Join(Transform.ShakeRotation(new(0, 0, ShakeStrength), Duration, ShakeVibration));
        // The object must not swell while it is being scaled, because it would keep the size at which the swell began.
        if (Object.Get<Element>()?.Scaling.IsActive != true)
            both.Join(Transform.PunchScale(new(Rng.Look.Range(Punch.From, Punch.To)), Duration, PunchVibration));
        wobble = both.OnRealTime();
        ShakeAfter(RepeatWait);
    }
}

/// <summary>The wobble of a badge.</summary>
sealed class BadgeComponent : ShakeComponent
{
    public BadgeComponent()
    {
        StartWait = (0, 2);
        RepeatWait = (2, 5);
        ShakeVibration = 0;
        PunchVibration = 0;
    }
}
