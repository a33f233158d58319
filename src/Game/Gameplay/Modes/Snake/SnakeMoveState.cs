namespace Tumbrix.Gameplay.Modes.Snake;

enum SnakeMoveState
{
    Idle = 0,
    Moving = 1,

    /// <summary>The final approach, slow enough for a last effort.</summary>
    Comeback = 2,
    Leaving = 3,
}
