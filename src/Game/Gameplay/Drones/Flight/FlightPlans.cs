/*
 * Builds the flight plans that drone configurations hold as their initial values. Of maps the
 * sleep, idle and attack states to their legs, and the remaining methods make single legs or a
 * chain of legs to pass to it. Each call creates new action objects, so two configurations never
 * share a leg.
 */
namespace Tumbrix.Gameplay.Drones.Flight;

/// <summary>Makes flight plans for drones, and the moves that they consist of.</summary>
static class FlightPlans
{
    /// <summary>
    /// The result has exactly one element, which is what lets Escort take [0] without a check.
    /// </summary>
    public static MoveStatesDictionary[] Of(BaseDroneMoveAction sleep, BaseDroneMoveAction[] idle, BaseDroneMoveAction attack) =>
        [
            new()
            {
                [DroneState.Sleep] = new() { Actions = [sleep] },
                [DroneState.Idle] = new() { Actions = idle },
                [DroneState.Attack] = new() { Actions = [attack] },
            },
        ];

    /// <summary>The plan of a drone whose configuration has none.</summary>
    public static MoveStatesDictionary Escort() => Of(FollowCannon(), [FollowCannon()], FollowCannon())[0];

    public static BaseDroneMoveAction FollowCannon(float offsetX = 0) =>
        new()
        {
            Action = DroneAction.FollowCannon,
            TargetWorldOffsetX = offsetX,
            Speed = 1,
            CanWiggle = true,
        };

    /// <summary>
    /// Each run to an edge ends by distance (0.2) and each pause by time (1), so the four legs
    /// follow one another without help from a controller.
    /// </summary>
    public static BaseDroneMoveAction[] Patrol() =>
        [ToEdge(DroneAction.MoveToClosestViewport), Linger(), ToEdge(DroneAction.MoveToFurthestViewport), Linger()];

    /// <summary>
    /// No exit condition is set here, so the attack loops end this leg themselves by resetting the
    /// drone to Idle.
    /// </summary>
    public static BaseDroneMoveAction Approach() =>
        new()
        {
            Action = DroneAction.FollowCustomTransform | DroneAction.LookAtTransform,
            Speed = 0.13f,
            AngleOffset = -90,
        };

    public static BaseDroneMoveAction Dive() => new() { Action = DroneAction.MoveToGround, Speed = 1.7f };

    static BaseDroneMoveAction ToEdge(DroneAction edge) =>
        new()
        {
            Action = edge,
            TargetX = -0.03f,
            Speed = 1,
            CanWiggle = true,
            ExitAction = DroneExitAction.ByDistance,
            ExitArgument = 0.2f,
        };

    static BaseDroneMoveAction Linger() =>
        new()
        {
            Action = DroneAction.Wait,
            Speed = 0.8f,
            CanWiggle = true,
            ExitAction = DroneExitAction.ByTime,
            ExitArgument = 1,
        };
}
