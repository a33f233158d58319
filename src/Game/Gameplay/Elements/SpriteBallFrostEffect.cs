using Tumbrix.Gameplay.Balls;
using Tumbrix.Gameplay.Balls.Looks;
using Tumbrix.Gameplay.Fx.Pools;
using Tumbrix.Gameplay.PowerUps;

namespace Tumbrix.Gameplay.Elements;

/// <summary>The frost of a ball drawn from sprites. A ball that is destroyed in the ice breaks into coloured pieces.</summary>
sealed class SpriteBallFrostEffect : BaseFrostEffect
{
    readonly List<Renderer> hidden = [];

    Color PiecesColour =>
        (BallController.Model as PowerUpBallModel)?.PowerUpType switch
        {
            null => View.Color,
            PowerUpType.Diamonds => Color.Bytes(255, 54, 218),
            PowerUpType.Coins => Color.Bytes(254, 191, 18),
            _ => Color.Bytes(150, 90, 72),
        };

    public override void PlayFrostExplosionBall()
    {
        if (CanDamage)
            FxManager.PopFrostExplosionBall(View);
    }

    protected override void ResetEffect()
    {
        base.ResetEffect();
        hidden.ForEach(part => part.IsEnabled = true);
        hidden.Clear();
    }

    protected override void SetBlastingState()
    {
        base.SetBlastingState();
        FxManager.PopFrostBallDestroying(View).Tinted(PiecesColour);
        // The gloss and the number vanish with the body.
        hidden.AddRange(((ASpriteBallView)View).MainSprite.Object.All<Renderer>().Where(part => part.IsEnabled && part != Shell));
        hidden.ForEach(part => part.IsEnabled = false);
    }
}
