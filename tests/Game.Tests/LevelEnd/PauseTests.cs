/*
 * Checks that pausing and resuming react to one tap or key press at a time, so that the second
 * half of a double tap does not undo the first.
 */
namespace Tumbrix.Game.Tests.LevelEnd;

public sealed class PauseTests : LevelEndTest
{
    [Theory]
    [InlineData("ResumeButton")]
    [InlineData("PAUSED")]
    public void A_tap_anywhere_goes_on_but_not_the_second_half_of_a_double_tap(string spot)
    {
        Play();
        TapTwice("PauseButton");
        // The pause must outlast the double tap. After this second, a new tap counts again, on the
        // button or on the title.
        Driver.Wait(1);
        Assert.Equal(GameState.Paused, Game.State);

        Driver.Tap(spot);

        Assert.Equal(GameState.Playing, Game.State);
        Assert.False(Driver.Sees("GamePausedPanel"));
    }

    [Fact]
    public void A_double_tap_on_the_pause_button_above_the_screen_goes_on_too()
    {
        Play(level: 30);
        Driver.Tap("PauseButton");
        Driver.Wait(1);

        // The first tap resumes and the second lands on the pause button again, where it must not
        // pause the level anew.
        TapTwice("PauseButton");
        Driver.Wait(0.5f);

        Assert.Equal(GameState.Playing, Game.State);
    }

    [Fact]
    public void The_escape_key_pauses_and_goes_on()
    {
        Play();
        foreach (var expected in new[] { GameState.Paused, GameState.Playing })
        {
            InputQueue.Type('\u001b');
            Driver.Wait(1);
            Assert.Equal(expected, Game.State);
        }
    }
}
