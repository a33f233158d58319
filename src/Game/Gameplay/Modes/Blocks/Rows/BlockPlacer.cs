namespace Tumbrix.Gameplay.Modes.Blocks.Rows;

/// <summary>Finds the cells for each block. Every preset is a chunk of rows on top of the previous one.</summary>
/// <param name="baseLine">The height of the first row.</param>
sealed class BlockPlacer(float baseLine)
{
    public const int Columns = 6;
    public const float CellWidth = 1.46f;
    public const float StepHeight = 1.2f;

    /// <summary>How far a block floats above its row.</summary>
    public const float BottomOffset = 0.4f;
    const int MostExtraRows = 2;

    readonly HashSet<Cell> occupied = [];
    int chunkRows;
    int globalRowOffset;

    // How many rows of the chunk may be searched for a free cell.
    int currentChunkMaxRows = 1;

    public static (int Width, int Height) SizeOf(int blockId) => (blockId is 7 or 9 ? 2 : 1, blockId is 8 or 9 ? 2 : 1);

    /// <summary>Uses the wanted cell or another free one. Returns null if there is none. A tall block belongs to its lower row.</summary>
    public (int Row, Vector2 Position)? Place(int blockId, Cell wanted)
    {
        var (width, height) = SizeOf(blockId);
        if (FindCell(wanted, width, height) is not { } cell)
        {
            Log.Error(
                $"Cannot place block {blockId} ({width}x{height}) - no free space available even after expanding to {currentChunkMaxRows} rows"
            );
            return null;
        }
        occupied.UnionWith(Area(cell, width, height));
        chunkRows = Math.Max(chunkRows, cell.Y + height);
        var row = globalRowOffset + cell.Y;
        return (row, new((cell.X + (width - Columns) / 2f) * CellWidth, GetRowWorldY(row) + height * StepHeight / 2 + BottomOffset));
    }

    public float GetRowWorldY(int row) => baseLine + row * StepHeight;

    public void NextChunk()
    {
        globalRowOffset += chunkRows;
        occupied.Clear();
        chunkRows = 0;
        currentChunkMaxRows = 1;
    }

    static IEnumerable<Cell> Area(Cell corner, int width, int height) =>
        from y in Enumerable.Range(corner.Y, Math.Max(0, height))
        from x in Enumerable.Range(corner.X, width)
        select new Cell(x, y);

    Cell? FindCell(Cell wanted, int width, int height)
    {
        if (wanted.X < 0 || wanted.Y < 0)
            currentChunkMaxRows = Math.Max(currentChunkMaxRows, height);
        else if (wanted.X <= Columns - width)
        {
            currentChunkMaxRows = Math.Max(currentChunkMaxRows, wanted.Y + height);
            if (IsFree(wanted, width, height))
                return wanted;
        }
        var found = GetRandomFreeCell(width, height);
        for (var extra = 0; found is null && extra < MostExtraRows; extra++)
        {
            currentChunkMaxRows++;
            found = GetRandomFreeCell(width, height);
        }
        return found;
    }

    bool IsFree(Cell corner, int width, int height) => !occupied.Overlaps(Area(corner, width, height));

    Cell? GetRandomFreeCell(int width, int height)
    {
        var rows = Math.Min(currentChunkMaxRows - height, chunkRows) + 1;
        List<Cell> free = [.. Area(new(0, 0), Columns - width + 1, rows).Where(cell => IsFree(cell, width, height))];
        return free.Count > 0 ? free[Rng.Range(0, free.Count)] : null;
    }
}
