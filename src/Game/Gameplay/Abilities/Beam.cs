namespace Tumbrix.Gameplay.Abilities;

/// <summary>What all straight shots that take no time share.</summary>
static class Beam
{
    /// <summary>From the cannon to beyond the farthest corner of the screen.</summary>
    public const float Reach = 16;
}
