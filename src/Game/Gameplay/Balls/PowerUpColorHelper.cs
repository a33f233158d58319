namespace Tumbrix.Gameplay.Balls;

/// <summary>The colour of a ball that carries a power-up.</summary>
[NotYet("Every power-up ball is white.")]
public static class PowerUpColorHelper
{
    public static Color GetPowerUpColor(BallModel model) => Color.White;
}
