namespace Tumbrix.Core;

/// <summary>The layers of scene objects, and which of them touch.</summary>
public static class Layers
{
    /// <summary>Objects on this layer touch nothing.</summary>
    public const int Default = 0;

    /// <summary>
    /// Must be the lowest layer that touches others. When two objects touch, the one on the lower layer is told first, so a ball takes its
    /// hit before the bullet is gone.
    /// </summary>
    public const int Ball = 1;
    public const int Drop = 2;
    public const int Bullet = 3;
    public const int Missile = 4;
    public const int ShockWave = 5;
    public const int Barrier = 6;
    public const int LaserBeam = 7;
    public const int Turret = 8;
    public const int Wall = 9;
    public const int Projectile = 10;
    public const int Cannon = 11;
    public const int Environment = 12;
    public const int PhysicsModifier = 13;

    /// <summary>What lies under a bridge. The pieces of the bridge that fall into it are <see cref="Debris"/>.</summary>
    public const int Liquid = 20;
    public const int Debris = 21;

    public const int BallMask = 1 << Ball;

    /// <summary>The layers that touch each other.</summary>
    static readonly (int Layer, int[] Partners)[] Touching =
    [
        (Ball, [Bullet, Missile, ShockWave, Barrier, LaserBeam, Projectile, PhysicsModifier, Cannon, Environment]),
        (Drop, [Cannon]),
        (Bullet, [Wall]),
        (Projectile, [Environment]),
        (Liquid, [Ball, Cannon, Debris]),
    ];

    /// <summary>Tells the physics which layers touch, once at each start.</summary>
    internal static void PairUp()
    {
        foreach (var (layer, partners) in Touching)
        foreach (var partner in partners)
            Physics.Pair(layer, partner);
    }
}
