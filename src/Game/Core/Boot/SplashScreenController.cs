namespace Tumbrix.Core.Boot;

/// <summary>Shows the splash screen on its own canvas, in front of every other screen.</summary>
public sealed class SplashScreenController : Component
{
    const int InFront = 30000;

    public SplashScreenView View { get; private set; } = null!;

    protected override void OnCreate()
    {
        Object.Add<Canvas>(canvas => canvas.Order = InFront);
        View = Views.Make<SplashScreenView>(Transform);
    }
}
