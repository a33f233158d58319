namespace Tumbrix.Gameplay.Modes.Blocks.Rows;

public enum FallingBlockMoveState
{
    Idle = 0,
    Moving = 1,

    /// <summary>The lowest row has reached the ground, and all fall through it.</summary>
    Leaving = 2,
}
