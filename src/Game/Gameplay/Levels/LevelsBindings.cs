/*
 * Lists the binding rows of the level services under distinct numbers; all are unconditional
 * except the row of LevelRewardsCalculator, which depends on its IsNeeded check, so on the snake
 * or falling-blocks config being enabled.
 */
using Tumbrix.Gameplay.Levels.Rewards;
using Tumbrix.Gameplay.Levels.Tuning;
using static Tumbrix.Core.Injection.Binding;

namespace Tumbrix.Gameplay.Levels;

sealed class LevelsBindings : IBindings
{
    // csharpier-ignore
    public Binding[] Rows() =>
    [
        New<ScoreManager>(13),
        New<PlayerStatsManager>(19),
        New<LevelManager>(27),
        New<LevelTypeManager>(28),
        New<LevelDifficultyManager>(29),
        New<LevelResourceManager>(30),
        New<BallCalculator>(31),
        Data<LevelTypeViewDatabase>(38),
        New<StartGameplayController>(75),
        New<LevelRewardsCalculator>(126).When(LevelRewardsCalculator.IsNeeded),
        New<PhysicsManager>(150),
        New<SlowMotionManager>(161),
        New<LevelAlerts>(239),
    ];
}
