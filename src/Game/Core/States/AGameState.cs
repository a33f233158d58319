namespace Tumbrix.Core.States;

/// <summary>What the game does on entering and on leaving one <see cref="GameState"/>.</summary>
public abstract class AGameState
{
    public abstract void OnStateEnter(GameState previousState);

    public abstract void OnStateExit(GameState nextState);
}
