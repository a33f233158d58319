/*
 * Plays levels 1 to 10 by autopilot and checks their length, the growth of the player's attack and
 * that restarts lose nothing. Each round breaks off a first try at a random moment and restarts,
 * then lets Career win the level and restarts again. Restart compares Progress with the values
 * that should have been kept.
 */
using Tumbrix.Autoplay;
using Tumbrix.Game.Tests.Wallet;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Game.Tests.Autoplay;

/// <summary>The first ten levels from an empty save, played by a middling player. <c>tools/Player</c> measures more levels.</summary>
public sealed class FirstLevelsTests : GameTest
{
    readonly Career career;

    public FirstLevelsTests()
    {
        Game.Start();
        Driver.Pilot = new Pilot(Skill.Middling).Steer;
        career = new(Driver);
    }

    [Fact]
    public void Every_level_pays_for_more_power_and_a_restart_at_any_moment_keeps_it()
    {
        // The fixed seed gives the same sequence of delays in each run.
        var chance = new RandomStream(1);
        for (int level = 1; level <= 10; level++)
        {
            var inMenu = Progress();
            var moment = Time.RealNow + chance.Range(3f, 18f);
            Game.Play().Driver.Autoplay(() => Time.RealNow > moment || Game.State != GameState.Playing);
            // A crash during a level costs only the loot of that try.
            bool crash = level % 2 == 0 && Game.State == GameState.Playing;
            // After a crash inside the level, the state from the menu must come back. In the other
            // cases, whatever had been reached by now must be kept.
            Restart(crash, keeps: crash ? inMenu : Progress());

            var outcome = career.WinLevel();
            Assert.InRange(outcome.Seconds, 15, 100);
            // At level 4, for example, the attack must lie between 6 and 16.
            Assert.InRange(outcome.Power, outcome.Level + 2, 3 * outcome.Level + 4);
            // Odd levels crash here, after the victory, and even ones during the first try, so
            // both moments are covered.
            Restart(crash: level % 2 == 1, keeps: Progress());
        }
        Assert.Equal(11, Game.Get<LevelManager>().LevelNumber);
    }

    void Restart(bool crash, (int, int, long, long) keeps)
    {
        Game.Restart(crash);
        Assert.Equal(keeps, Progress());
    }

    (int Level, int Power, long Coins, long Diamonds) Progress() =>
        (
            Game.Get<LevelManager>().LevelNumber,
            Game.Get<PlayerStatsManager>().GetPlayerAttack(),
            Game.Balance(),
            Game.Balance(InventoryType.Diamond)
        );
}
