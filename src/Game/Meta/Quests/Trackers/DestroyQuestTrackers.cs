using Tumbrix.Gameplay.Balls;
using Tumbrix.Gameplay.Levels;

namespace Tumbrix.Meta.Quests.Trackers;

/// <summary>Advances a quest by the worth of each destroyed ball.</summary>
abstract class DestroyStandardQuestTracker(QuestSetup setup) : StandardQuestTracker(setup)
{
    protected abstract SuperNumber WorthOf(BallModel ball);

    protected override void Listen(Subscriptions subscriptions) => subscriptions.Add(SignalHub.Get<BallDestroyedSignal>(), OnBallDestroyed);

    void OnBallDestroyed(BallDestroyedInfo info) => Advance(WorthOf(info.BallController.Model));
}

sealed class KillEnemiesQuestTracker(QuestSetup setup) : DestroyStandardQuestTracker(setup)
{
    protected override SuperNumber WorthOf(BallModel ball) => 1;
}

/// <summary>Counts the original hit points of each destroyed ball.</summary>
sealed class DealDamageQuestTracker(QuestSetup setup) : DestroyStandardQuestTracker(setup)
{
    protected override SuperNumber WorthOf(BallModel ball) => ball.OriginalValue;
}

/// <summary>Counts destroyed power-up balls, but not the prizes in snake and falling-blocks levels.</summary>
sealed class DestroyPowerBallsQuestTracker(QuestSetup setup) : DestroyStandardQuestTracker(setup)
{
    protected override SuperNumber WorthOf(BallModel ball) => ball.BallType == BallType.PowerUp && !LevelManager.Traits.IsFormation ? 1 : 0;
}
