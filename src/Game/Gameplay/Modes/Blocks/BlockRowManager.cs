using Tumbrix.Gameplay.Balls;

namespace Tumbrix.Gameplay.Modes.Blocks;

/// <summary>Keeps the falling blocks in their rows.</summary>
[NotYet("There are no rows.")]
public sealed class BlockRowManager
{
    public void SetBallRoot(Transform root) { }

    /// <summary>Puts a block into its row; false when there is no cell for it.</summary>
    public bool UpdateBlockPosition(ABallController block, int blockId, Cell position) => false;

    public void NextChunk() { }

    public void ClearAllRows() { }
}
