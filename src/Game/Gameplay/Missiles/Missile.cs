using Tumbrix.Gameplay.Balls;

namespace Tumbrix.Gameplay.Missiles;

/// <summary>A homing missile.</summary>
[NotYet("No missile is fired; hit records only name the class.")]
public sealed class Missile : Component
{
    public bool Hit { get; private set; }
    public MissileType Type => MissileType.Common;
    public long Value => 0;

    public void OnMissileHit(ABallController ball) => Hit = true;
}
