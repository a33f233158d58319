/*
 * Holds the values that BounceDrop reads when it is thrown and while it moves.
 */
namespace Tumbrix.Gameplay.Drops.Kinds;

/// <summary>The look, the lifetime and the motion of a <see cref="BounceDrop"/>.</summary>
public sealed class BounceDropConfig
{
    [ShortKey("V")]
    public string ViewId = "drop_BFG";

    [ShortKey("C")]
    public bool IsCoinMode;

    [ShortKey("L")]
    public float Lifetime = 6;

    /// <summary>
    /// The last part of Lifetime, spent blinking: from 4.5 to 6 seconds by default.
    /// </summary>
    [ShortKey("F")]
    public float FadeLifetime = 1.5f;

    [ShortKey("S")]
    public float ScaleSize = 1;

    [ShortKey("B")]
    public bool IsMovedLikeBall = true;

    /// <summary>
    /// By default the drop blinks after the second bounce and breaks at the third.
    /// </summary>
    [ShortKey("G")]
    public int DropOnGroundCount = 3;

    [ShortKey("X")]
    public float SpawnVelocityX = 1.95f;

    [ShortKey("Y")]
    public float SpawnVelocityY;

    [ShortKey("D")]
    public float Gravity = -9.81f;

    [ShortKey("R")]
    public float BounceStrength = 12;
}
