namespace Tumbrix.Gameplay.Modes.Blocks;

/// <summary>The falling-blocks levels that were started, counted up to <see cref="FallingBlocksConfig.TutorialsCount"/>.</summary>
public sealed class FallingBlocksData : ISavedRecord
{
    public int ShowedTutorials;
}
