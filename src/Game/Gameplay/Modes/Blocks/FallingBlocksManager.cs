using Tumbrix.Gameplay.Drops.Rules;

namespace Tumbrix.Gameplay.Modes.Blocks;

/// <summary>Runs a level of falling blocks.</summary>
[NotYet("No blocks fall.")]
public sealed class FallingBlocksManager
{
    /// <summary>What each block carries, in spawn order.</summary>
    public List<BaseLevelDrop>[] Drops => [];
}
