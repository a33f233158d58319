/*
 * Stages a boss fight in the real game, with a configuration quiet enough that only the test
 * decides what happens. The constructor puts the one Config into the level groups of the three
 * boss kinds. A test adjusts it first, then calls Summon or Meet, and only after that may use
 * Boss.
 */
using Tumbrix.Game.Tests.Balls;
using Tumbrix.Gameplay.Balls;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Gameplay.Modes.Bosses;
using Tumbrix.Gameplay.Modes.Bridge;

namespace Tumbrix.Game.Tests.Bosses;

/// <summary>Sets up a boss that throws nothing and has no rages, unless the test changes its configuration.</summary>
public abstract class BossTest : FieldTest
{
    protected BossTest() =>
        Game.With<BridgeDefenceConfig>(bridge => bridge.IsDefenceEnabled = false)
            .With<BossReworkedConfig>(config =>
                config.BossEightLevelGroups = config.BossFloatLevelGroups = config.BossRollLevelGroups = [new() { Config = Config }]
            );

    protected BossConfig Config { get; } =
        new()
        {
            HealthMultiplier = 333,
            FirstAttackDelayFormula = "999",
            AttackCooldownFormula = "999",
            TotalBallSizeOnScreenFormula = "9",
        };

    protected ABossBallControllerReworked Boss { get; private set; } = null!;
    protected IEnumerable<long> Thrown => Balls.Where(ball => ball.Model.BallType == BallType.Normal).Select(ball => ball.Model.Value);

    /// <summary>A rage that throws two balls. Their value is <paramref name="percent"/>, so that tests can tell rages apart.</summary>
    protected static BossSecondPhaseConfig Rage(int percent) =>
        new()
        {
            IsEnabled = true,
            HealthPercent = percent,
            FirstAttackDelayFormula = "999",
            BallBurst = { BallValueFormula = $"{percent}" },
        };

    protected void Summon(LevelType type = LevelType.BossEight)
    {
        Play(type: type);
        // The boss is taken as the first ball on the field, so this waits until there is one.
        Driver.Until(() => Balls.Count > 0, 1);
        Boss = (ABossBallControllerReworked)Balls[0];
    }

    protected void Meet(LevelType type = LevelType.BossEight)
    {
        Summon(type);
        Driver.Until(() => Boss.Model.State == BallState.Normal, 4);
    }

    /// <summary>
    /// With 1000 originally and 800 left, WearTo(50) deals 800 - 500 = 300. A boss already at or
    /// below the mark still takes 1 damage.
    /// </summary>
    protected void WearTo(int percent) => Damage(Boss, Math.Max(1, Boss.Model.Value - Boss.Model.OriginalValue * percent / 100));
}
