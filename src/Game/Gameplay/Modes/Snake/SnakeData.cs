namespace Tumbrix.Gameplay.Modes.Snake;

/// <summary>How often the snake level's tutorial has been shown.</summary>
public sealed class SnakeData : ISavedRecord
{
    public int ShowedTutorials;
}
