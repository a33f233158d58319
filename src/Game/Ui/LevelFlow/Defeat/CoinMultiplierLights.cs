namespace Tumbrix.Ui.LevelFlow.Defeat;

/// <summary>A row of bulbs. At first the light runs along the row, then all bulbs blink together.</summary>
[Unused("no screen has one")]
sealed class CoinMultiplierLights : View
{
    const int Bulbs = 9;
    const float BlinkSeconds = 0.45f;

    public float WaitDuration = 3.5f;

    Picture[] lights = [];
    double shownAt;

    protected override Element Sketch() => Row(lights = [.. Enumerable.Range(0, Bulbs).Select(_ => Icon("ui/circle", 28))]).Gaps(14);

    protected override void OnEnable() => shownAt = Time.RealNow;

    protected override void OnUpdate()
    {
        double seconds = Time.RealNow - shownAt;
        for (int i = 0; i < lights.Length; i++)
        {
            float offset = seconds < WaitDuration ? (2 - i % 3) / 3f : 0;
            lights[i].Color = (seconds / BlinkSeconds + offset) % 1 < 1 / 3f ? White : Orange;
        }
    }
}
