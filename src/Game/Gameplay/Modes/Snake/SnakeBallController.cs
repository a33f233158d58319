/*
 * Ties the head ball to the level: Init hands the path to the move controller, subscribes to
 * events and registers the head with SnakeManager, which then adds parts through AddSnakePart.
 * Destroyed balls are taken out of the chain, and the head bursts when it alone is left. Dispose
 * undoes the subscriptions and the freeze lock.
 */
using Tumbrix.Gameplay.Balls;
using Tumbrix.Gameplay.Modes.Snake.Looks;
using Tumbrix.Gameplay.PowerUps;

namespace Tumbrix.Gameplay.Modes.Snake;

/// <summary>The snake's head. It cannot be hurt, and bursts when its body is gone.</summary>
sealed class SnakeBallController : BallController
{
    [Inject]
    readonly SignalHub signalHub = null!;

    [Inject]
    readonly SnakeManager snakeManager = null!;

    [Inject]
    readonly PowerUpManager powerUpManager = null!;

    public SnakeMoveController Chain => (SnakeMoveController)MoveController;
    public SnakeBallView SnakeView => (SnakeBallView)View;

    /// <summary>The number of parts added in this level, including the head and parts that are already gone.</summary>
    public int GeneratedParts { get; private set; }

    public override void Init(BallModel model, int order)
    {
        base.Init(model, order);
        // Clears what an earlier use of this ball left behind, so that no handler is subscribed
        // twice.
        Dispose();
        Chain.Spline = snakeManager.Spline;
        Chain.OnHeadComebackStarted += LockFreeze;
        signalHub.Get<BallDestroyedSignal>().AddListener(OnBallDestroyed);
        snakeManager.SetSnakeHead(this);
    }

    public void AddSnakePart(SnakePart part)
    {
        GeneratedParts++;
        Chain.AddSnakePart(part);
    }

    public void Dispose()
    {
        Chain.OnHeadComebackStarted -= LockFreeze;
        signalHub.Get<BallDestroyedSignal>().RemoveListener(OnBallDestroyed);
        powerUpManager.UnlockPowerUp(PowerUpType.Freeze);
        Chain.Dispose();
        GeneratedParts = 0;
    }

    void LockFreeze() => powerUpManager.LockPowerUp(PowerUpType.Freeze);

    void OnBallDestroyed(BallDestroyedInfo info)
    {
        // The removal runs first because it closes the gap. With a head and two balls, the first
        // loss leaves two parts and returns; the second leaves one, and the head bursts.
        if (!Chain.RemoveSnakePart(info.BallController) || GeneratedParts <= 1 || Chain.Parts.Count != 1)
            return;
        Model.IsImmortal = false;
        HitController.DamageBall(DamageSource.None, Transform.Position, Model.Value);
    }
}
