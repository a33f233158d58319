using Tumbrix.Gameplay.Balls;

namespace Tumbrix.Gameplay.Fx.Pools;

/// <summary>The burst of a ball, whose pieces depend on what kind of ball it was.</summary>
public sealed class FxObjectBallExplosion : FxObjectWithEmitters
{
    [Given]
    public Particles Pieces = null!;
    public Sprite? NormalBallSprite;
    public Sprite? PowerUpBallSprite;

    /// <summary>What shows the colour that the ball had before it was worn down.</summary>
    public Particles[] Accents = [];

    public void SetBallData(BallType ballType, Vector3 localScale) =>
        (Pieces.Sprite, Pieces.Transform.LocalScale) =
            ballType == BallType.PowerUp ? (PowerUpBallSprite, localScale) : (NormalBallSprite, Vector3.One);

    public void SetAccent(Color color)
    {
        foreach (var particles in Accents)
            particles.Color = color;
    }
}
