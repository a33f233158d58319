using Tumbrix.Gameplay.Balls;

namespace Tumbrix.Gameplay.Modes.Blocks.Rows;

/// <summary>Keeps the falling blocks in their rows. A row is removed with its last block.</summary>
public sealed class BlockRowManager
{
    readonly List<BlockRow> rows = [];
    Transform? ballRoot;
    BlockPlacer placer = new(0);

    /// <summary>All rows, the lowest first.</summary>
    internal IReadOnlyList<BlockRow> AllRows => rows;

    public void SetBallRoot(Transform root) => ballRoot = root;

    /// <summary>The grid begins one step below the portal.</summary>
    internal void InitBlockPlacerPosition(float portalLine) => placer = new(portalLine - BlockPlacer.StepHeight);

    /// <summary>Puts a block into its row. Returns false if there is no free cell for the block.</summary>
    public bool UpdateBlockPosition(ABallController block, int blockId, Cell position)
    {
        if (placer.Place(blockId, position) is not var (rowId, place))
            return false;
        var row = rows.Find(row => row.RowId == rowId) ?? CreateRow(rowId);
        row.Blocks.Add(block);
        block.Transform.SetParent(row.Transform);
        block.Transform.Position = new(place, block.Transform.Position.Z);
        return true;
    }

    public void NextChunk() => placer.NextChunk();

    internal BlockRow? GetFirstRow() => rows.Count > 0 ? rows[0] : null;

    internal void SetActive(bool active) => rows.ForEach(row => row.Transform.Object.IsActive = active);

    /// <summary>Removes a block from its row. The block must be back in its pool already. Returns false if it was in no row.</summary>
    internal bool RemoveBallController(ABallController block)
    {
        if (rows.Find(row => row.Blocks.Contains(block)) is not { } holder)
            return false;
        holder.Blocks.Remove(block);
        if (holder.Blocks.Count > 0)
            return true;
        rows.Remove(holder);
        holder.Transform.Object.Destroy();
        return true;
    }

    public void ClearAllRows()
    {
        rows.ForEach(row => row.Transform.Object.Destroy());
        rows.Clear();
    }

    /// <summary>Creates a row that stays hidden until the first fall.</summary>
    BlockRow CreateRow(int rowId)
    {
        var row = new BlockRow(new SceneObject($"Row_{rowId}", ballRoot, isActive: false).Transform, rowId);
        row.Transform.LocalPosition = new(0, placer.GetRowWorldY(rowId), 0);
        var index = rows.Count(other => other.RowId < rowId);
        rows.Insert(index, row);
        row.Transform.SiblingIndex = index;
        return row;
    }
}
