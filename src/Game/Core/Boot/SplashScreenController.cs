namespace Tumbrix.Core.Boot;

/// <summary>The splash on a canvas of its own, in front of every screen.</summary>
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
