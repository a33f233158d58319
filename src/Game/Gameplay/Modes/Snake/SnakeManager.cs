using Tumbrix.Gameplay.Drops.Rules;

namespace Tumbrix.Gameplay.Modes.Snake;

/// <summary>Runs a snake level.</summary>
[NotYet("There is no snake.")]
public sealed class SnakeManager
{
    /// <summary>What each ball carries, in spawn order.</summary>
    public List<BaseLevelDrop>[] Drops => [];
}
