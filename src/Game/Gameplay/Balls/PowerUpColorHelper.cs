using Tumbrix.Gameplay.PowerUps;

namespace Tumbrix.Gameplay.Balls;

/// <summary>The colour of a ball that carries a power-up. A ball with coins or diamonds stays grey until it is nearly destroyed.</summary>
static class PowerUpColorHelper
{
    public static readonly Color CoinsGoldColor = Color.Bytes(253, 185, 0);
    public static readonly Color DiamondsPurpleColor = Color.Bytes(182, 0, 185);
    public static readonly Color GrayColor = Color.Bytes(73, 79, 92);
    public static readonly Color BrownColor = Color.Bytes(76, 33, 22);

    public static Color GetPowerUpColor(BallModel? model) =>
        model switch
        {
            not PowerUpBallModel => Color.Clear,
            PowerUpBallModel { PowerUpType: not (PowerUpType.Coins or PowerUpType.Diamonds) } => BrownColor,
            _ when MathF.Round(4 * model.Wear) < 4 => GrayColor,
            PowerUpBallModel { PowerUpType: PowerUpType.Coins } => CoinsGoldColor,
            _ => DiamondsPurpleColor,
        };
}
