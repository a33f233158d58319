using Tumbrix.Gameplay.Balls;

namespace Tumbrix.Gameplay.Modes.Blocks.Rows;

/// <summary>One row of blocks, and the object that carries them.</summary>
sealed class BlockRow(Transform transform, int rowId)
{
    public Transform Transform => transform;
    public int RowId => rowId;
    public List<ABallController> Blocks { get; } = [];

    /// <summary>Whether the animation that makes the row's blocks grow has begun.</summary>
    public bool IsScaled { get; set; }

    /// <summary>The row's height in steps; 0 is on the ground.</summary>
    public float CurrentYStep => transform.LocalPosition.Y / BlockPlacer.StepHeight;

    public int Step => Mathf.RoundToInt(CurrentYStep);
}
