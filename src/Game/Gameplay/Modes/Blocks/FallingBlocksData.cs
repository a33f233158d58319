namespace Tumbrix.Gameplay.Modes.Blocks;

/// <summary>How often the falling-blocks level's tutorial has been shown.</summary>
public sealed class FallingBlocksData : ISavedRecord
{
    public int ShowedTutorials;
}
