namespace Tumbrix.Gameplay.Abilities;

static class Beam
{
    /// <summary>How far the laser and the flak guns reach, in world units.</summary>
    public const float Reach = 16;
}
