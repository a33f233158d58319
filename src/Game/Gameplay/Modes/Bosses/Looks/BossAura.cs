/*
 * Fades the gloom, the rays and the boss's hot parts in and out by polling the burst effect and
 * the boss's animator after each update. Nothing has to tell it when a burst ends or is cut short:
 * the two levels, dark and heat, then simply move back to 0.
 */
namespace Tumbrix.Gameplay.Modes.Bosses.Looks;

/// <summary>Darkens the landscape during a boss's first roar and during its bursts. In a burst, the boss also changes colour.</summary>
sealed class BossAura : Component
{
    const float Darkest = 0.6f;
    const float BrightestRays = 0.55f;
    const float DimSeconds = 0.25f;
    const float HeatSeconds = 0.4f;
    const float RayDegreesPerSecond = 40;

    [Given]
    public BossBallBurstPhaseEffect Burst = null!;

    [Given]
    public Image[] Hot = [];

    [Given]
    public Image Gloom = null!;

    [Given]
    public Image Rays = null!;

    float dark;
    float heat;

    protected override void OnLateUpdate()
    {
        var hasStage = Burst.IsAnimating || Burst.BallView.Animator.IsIn(BossClips.Spawn);
        // Real time keeps the fades at their usual length while a burst slows the game down.
        dark = Mathf.MoveTowards(dark, hasStage ? 1 : 0, Time.RealDelta / DimSeconds);
        heat = Mathf.MoveTowards(heat, Burst.IsAnimating ? 1 : 0, Time.RealDelta / HeatSeconds);
        Show(Gloom, dark * Darkest);
        Show(Rays, dark * BrightestRays);
        Rays.Transform.Angle = (float)(Time.Now * RayDegreesPerSecond % 360);
        foreach (var part in Hot)
            Show(part, heat);
    }

    static void Show(Image image, float alpha)
    {
        image.Alpha = alpha;
        // A fully transparent picture needn't be drawn.
        image.IsEnabled = alpha > 0;
    }
}
