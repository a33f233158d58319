namespace Tumbrix.Gameplay.Drones.Flight;

/// <summary>One leg of a drone's flight: where to, how fast, and when it is over.</summary>
public sealed class BaseDroneMoveAction
{
    [ShortKey("A")]
    public DroneAction Action;

    [ShortKey("B")]
    public bool UseTargetX;

    /// <summary>A share of the view, a margin beyond the view's edge or a place in the world, depending on the action.</summary>
    [ShortKey("C")]
    public float TargetX;

    [ShortKey("D")]
    public bool UseTargetY;

    [ShortKey("E")]
    public float TargetY;

    [ShortKey("F")]
    public float TargetWorldOffsetX;

    [ShortKey("G")]
    public float TargetWorldOffsetY;

    [ShortKey("H")]
    public float Speed;

    /// <summary>Degrees added to the direction in which the drone looks.</summary>
    [ShortKey("I")]
    public float AngleOffset;

    /// <summary>Whether the drone wobbles, and keeps its distance from the target.</summary>
    [ShortKey("J")]
    public bool CanWiggle;

    [ShortKey("K")]
    public DroneExitAction ExitAction;

    /// <summary>Seconds or a distance, depending on <see cref="ExitAction"/>.</summary>
    [ShortKey("L")]
    public float ExitArgument;

    internal Vector2 Offset => new(TargetWorldOffsetX, TargetWorldOffsetY);

    internal bool Has(DroneAction anyOf) => (Action & anyOf) != 0;
}

[Flags]
public enum DroneAction
{
    None = 0,
    Wait = 1,
    MoveToViewport = 2,
    MoveToClosestViewport = 4,
    MoveToFurthestViewport = 8,
    MoveToGround = 16,
    MoveToPosition = 32,
    FollowCannon = 64,
    FollowCustomTransform = 128,
    LookAtTransform = 256,
    LookAtAngle = 512,
}

/// <summary>What ends a leg. Time only counts in a leg with <see cref="DroneAction.Wait"/>.</summary>
public enum DroneExitAction
{
    None = 0,
    ByTime = 1,
    ByDistance = 2,
}
