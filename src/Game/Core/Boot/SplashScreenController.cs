namespace Tumbrix.Core.Boot;

/// <summary>Shows the splash screen on its own canvas.</summary>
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
