namespace Tumbrix.Gameplay.Modes.Snake;

/// <summary>How many snake levels were started, counted up to <see cref="SnakeConfig.TutorialsCount"/>.</summary>
public sealed class SnakeData : ISavedRecord
{
    public int ShowedTutorials;
}
