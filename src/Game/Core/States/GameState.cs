/*
 * Lists the phases between which GameStateManager switches, starting from None.
 */
namespace Tumbrix.Core.States;

public enum GameState
{
    None = 0,
    Waiting = 1,
    StartPlay = 2,
    Playing = 3,
    Paused = 4,
    SecondChance = 5,
    GameOver = 6,
    LevelComplete = 7,
    Reload = 8,
}
