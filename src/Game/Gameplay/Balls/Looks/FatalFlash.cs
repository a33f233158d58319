namespace Tumbrix.Gameplay.Balls.Looks;

/// <summary>Lets the ball that has destroyed the cannon flash white a few times.</summary>
public sealed class FatalFlash : Component
{
    const float FlashSeconds = 0.3f;
    const int Flashes = 4;

    /// <summary>Not fully white, so that the ball stands out against a cloud.</summary>
    const float Brightest = 0.6f;

    Image[] lit = [];
    float secondsLeft;

    public static void Play(ABallView ball)
    {
        var flash = ball.Object.Get<FatalFlash>() ?? ball.Object.Add<FatalFlash>();
        flash.lit = [.. ball.Object.All<Image>().Where(image => image.Object.Above<BallShadow>() is null)];
        flash.secondsLeft = Flashes * FlashSeconds;
        // The flash is switched on after HitPulse, so it runs later and overrides the glow of a bullet's hit.
        flash.IsEnabled = true;
    }

    protected override void OnLateUpdate()
    {
        secondsLeft -= Time.RealDelta;
        if (secondsLeft > 0)
            Light(Brightest * Ease.OutQuad.At(secondsLeft / FlashSeconds % 1));
        else
            IsEnabled = false;
    }

    protected override void OnDisable()
    {
        secondsLeft = 0;
        Light(0);
    }

    void Light(float strength)
    {
        foreach (var image in lit)
            image.Flash = Color.White.WithAlpha(strength);
    }
}
