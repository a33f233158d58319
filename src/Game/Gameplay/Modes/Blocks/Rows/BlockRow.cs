using Tumbrix.Gameplay.Balls;

namespace Tumbrix.Gameplay.Modes.Blocks.Rows;

/// <summary>One row of blocks: the object that carries them.</summary>
sealed class BlockRow(Transform transform, int rowId)
{
    public Transform Transform => transform;
    public int RowId => rowId;
    public List<ABallController> Blocks { get; } = [];

    /// <summary>Whether its entrance has been played.</summary>
    public bool IsScaled { get; set; }

    /// <summary>Its height in rows; 0 is on the ground.</summary>
    public float CurrentYStep => transform.LocalPosition.Y / BlockPlacer.StepHeight;

    /// <summary>The whole step that it is nearest to.</summary>
    public int Step => Mathf.RoundToInt(CurrentYStep);
}
