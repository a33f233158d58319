/*
 * Starts the game at a given level, lets the autopilot fight it, and requires that at least 80
 * percent of the ball hits stand out from the other sounds in some frequency band.
 */
using Tumbrix.Autoplay;
using Tumbrix.Gameplay.Levels;

namespace Tumbrix.Game.Tests.Sounds;

public sealed class MixTests : GameTest
{
    [Theory]
    [InlineData(12, LevelType.Default)]
    [InlineData(41, LevelType.Default)]
    [InlineData(121, LevelType.Default)]
    [InlineData(23, LevelType.Snake)]
    [InlineData(28, LevelType.FallingBlocks)]
    public void Four_hits_of_five_are_heard_through_the_fight(int level, LevelType type)
    {
        Game.Before(() => NewGame.SaveHeadStart(level)).Start().Play();
        Assert.Equal(type, Levels.GetLevelType(level));
        Assert.InRange(new HeardFight(Game).ShareHeard("BallHit"), 0.8, 1);
    }
}
