namespace Tumbrix.Gameplay.Modes;

/// <summary>How often the snake level's tutorial has been shown.</summary>
public sealed class SnakeData
{
    public int ShowedTutorials;
}
