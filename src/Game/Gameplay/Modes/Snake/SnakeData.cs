namespace Tumbrix.Gameplay.Modes.Snake;

/// <summary>The snake levels that were started, counted up to <see cref="SnakeConfig.TutorialsCount"/>.</summary>
public sealed class SnakeData : ISavedRecord
{
    public int ShowedTutorials;
}
