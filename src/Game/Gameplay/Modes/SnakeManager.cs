namespace Tumbrix.Gameplay.Modes;

/// <summary>Runs a snake level.</summary>
[NotYet("There is no snake.")]
public sealed class SnakeManager
{
    /// <summary>What each ball carries, in spawn order.</summary>
    public List<BaseLevelDrop>[] Drops => [];
}
