using Tumbrix.Gameplay.Balls;
using Tumbrix.Gameplay.Modes.Bosses;
using Tumbrix.Gameplay.Modes.Dragon;

namespace Tumbrix.Director;

/// <summary>Script commands that play on until a certain moment of a fight with a boss or with dragons.</summary>
sealed class BossCues(Stage stage) : ICues
{
    static IReadOnlyList<ABallController> Balls => ProjectContext.Container.Get<BallSpawnManager>().Balls;

    /// <summary>Plays on until the boss's animator is in that state: <c>untilboss Inhale</c>.</summary>
    public void UntilBoss(string state) =>
        stage.Driver.Autoplay(
            () => Balls.Any(ball => ball is ABossBallControllerReworked boss && boss.BossView.Animator.IsIn(state)),
            60,
            state
        );

    /// <summary>Plays on until a dragon in plain sight has its next ball between its jaws.</summary>
    public void UntilEmber() => stage.Driver.Autoplay(() => Balls.Any(HoldsEmber), 60, "A dragon's wind-up");

    /// <summary>Plays on until any dragon is in that state: <c>untildragon Rear</c>.</summary>
    public void UntilDragon(string state) =>
        stage.Driver.Autoplay(() => Balls.Any(ball => ball.View is DragonBallView dragon && dragon.BallAnimator.IsIn(state)), 60, state);

    static bool HoldsEmber(ABallController ball) =>
        ball.View is DragonBallView { Ember.LocalScale.X: > 0.7f } && MathF.Abs(ball.Transform.Position.X) < 3;
}
