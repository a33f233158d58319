namespace Tumbrix.Gameplay.Balls.Looks;

/// <summary>Makes a ball swell and light up for a moment when it is hit.</summary>
public sealed class HitPulse : Component
{
    const float Swell = 0.1f;
    const float Seconds = 0.11f;

    /// <summary>Kept low, so that a ball under steady fire still shows its colour.</summary>
    const float Glow = 0.3f;
    const float CriticalGlow = 0.6f;
    const int CriticalFrames = 2;

    public Renderer[] Lit = [];

    /// <summary>Whether the ball also swells at a critical hit, instead of only lighting up.</summary>
    public bool SwellsWhenCritical = true;

    float swellLeft;
    int flashFramesLeft;

    /// <summary>The colour that all lit parts take, except during a critical hit.</summary>
    internal Color? Tint
    {
        get;
        set
        {
            field = value;
            Paint();
        }
    }

    bool IsSwelling => swellLeft > 0;
    bool IsFlashing => flashFramesLeft > 0;

    /// <summary>Starts a pulse, unless the last one is still running. Only a critical hit cuts an ordinary pulse short.</summary>
    public void Play(bool isCritical)
    {
        if (IsFlashing || !IsOn)
            return;
        if (isCritical)
        {
            swellLeft = 0;
            // One more than the frames that flash, because OnLateUpdate counts down once before the first of them is drawn.
            flashFramesLeft = CriticalFrames + 1;
            Show(SwellsWhenCritical ? 1 : 0, Tint is null ? CriticalGlow : 0);
        }
        else if (!IsSwelling)
            swellLeft = Seconds;
    }

    protected override void OnLateUpdate()
    {
        if (IsFlashing && --flashFramesLeft == 0)
            Show(0, 0);
        if (!IsSwelling)
            return;
        swellLeft = Math.Max(0, swellLeft - Time.Delta);
        Show(Ease.InOutCubic.At(Mathf.PingPong(2 * swellLeft / Seconds, 1)), Glow * swellLeft / Seconds);
    }

    protected override void OnDisable()
    {
        swellLeft = 0;
        flashFramesLeft = 0;
        Show(0, 0);
    }

    void Show(float swell, float light)
    {
        Transform.LocalScale = new(1 + Swell * swell);
        foreach (var renderer in Lit)
            renderer.Flash = Color.White.WithAlpha(light);
        Paint();
    }

    void Paint()
    {
        if (Tint is not { } tint)
            return;
        foreach (var renderer in Lit)
            renderer.Color = IsFlashing ? Color.White : tint;
    }
}
