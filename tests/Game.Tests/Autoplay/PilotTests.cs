/*
 * Checks that the chosen skill settles the result of a level: a sure pilot wins and reaches level
 * 2, while a reckless one remains on level 1.
 */
using Tumbrix.Autoplay;
using Tumbrix.Gameplay.Levels;

namespace Tumbrix.Game.Tests.Autoplay;

public sealed class PilotTests
{
    [Theory]
    [InlineData("sure", 2)]
    [InlineData("reckless", 1)]
    public void A_script_chooses_whether_to_win(string skill, int levelAfterwards)
    {
        using var game = new TestGame().Start().Play().PlayOut(Skill.Named(skill)!);
        Assert.Equal(levelAfterwards, game.Get<LevelManager>().LevelNumber);
    }
}
