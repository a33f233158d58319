namespace Tumbrix.Gameplay.Abilities;

/// <summary>Shared by all shots that hit at once along a straight line.</summary>
static class Beam
{
    /// <summary>The length of a beam, which goes from the cannon to beyond the farthest corner of the screen.</summary>
    public const float Reach = 16;
}
