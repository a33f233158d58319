namespace Tumbrix.Gameplay.Modes.Blocks.Rows;

enum FallingBlockMoveState
{
    Idle = 0,
    Moving = 1,

    /// <summary>The lowest row has reached the ground, and all fall through it.</summary>
    Leaving = 2,
}
