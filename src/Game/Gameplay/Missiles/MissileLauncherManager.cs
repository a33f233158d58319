namespace Tumbrix.Gameplay.Missiles;

/// <summary>Counts the missiles that the player holds.</summary>
[NotYet("The player holds no missiles.")]
public sealed class MissileLauncherManager
{
    public int MaxMissilesCount => 0;

    /// <summary>Each kind that is held, with its count; null in a level without missiles.</summary>
    public (MissileType Type, int Count)[]? GetMissilesCount() => null;

    public int GetMissilesCount(MissileType missileType) => 0;

    public int GetTotalMissilesCount() => 0;
}
