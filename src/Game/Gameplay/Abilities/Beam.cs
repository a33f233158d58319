namespace Tumbrix.Gameplay.Abilities;

/// <summary>Shared by the laser and the flak guns, whose shots reach their target immediately.</summary>
static class Beam
{
    /// <summary>The length of a beam, which is enough to cross the field from the cannon.</summary>
    public const float Reach = 16;
}
