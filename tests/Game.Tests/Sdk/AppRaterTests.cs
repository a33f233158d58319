/*
 * Plays whole levels to check when the player is asked for a rating and that the button opens the
 * configured link.
 */
using Tumbrix.Gameplay.Levels;
using Tumbrix.Sdk.Rating;

namespace Tumbrix.Game.Tests.Sdk;

public sealed class AppRaterTests : GameTest
{
    const string Link = "https://example.org/rate";

    [Fact]
    public void The_question_comes_once_at_its_win_and_leads_to_the_store()
    {
        // With afterWins at 2 the first win stays silent, the second asks and the third is silent
        // again.
        Begin(Link, afterWins: 2);
        Assert.False(IsAskedAfterAWin());

        Game.Restart();
        Assert.True(IsAskedAfterAWin());
        Driver.Tap("RATE_BUTTON");
        Assert.Equal([new Uri(Link)], ((HeadlessMachine)App.Machine).Opened);

        Game.Restart();
        Assert.False(IsAskedAfterAWin());
    }

    [Fact]
    public void Without_a_link_nobody_is_asked()
    {
        Begin("", afterWins: 1);

        Assert.False(IsAskedAfterAWin());
    }

    void Begin(string link, int afterWins) =>
        Game.With<AppRaterConfig>(config =>
            {
                config.RatingLink = link;
                config.AfterWins = afterWins;
            })
            .Start();

    bool IsAskedAfterAWin()
    {
        Game.Play(LevelType.Default);
        Levels.CompleteLevel();
        // The button is looked for only after this wait, which leaves the end-of-level screens
        // time to appear.
        Driver.Wait(6);
        return Driver.Sees("RATE_BUTTON");
    }
}
