namespace Tumbrix.Gameplay.Drones.Flight;

/// <summary>Finds the position to which a drone flies when it begins an action. Moving targets are updated later.</summary>
static class DroneTargets
{
    /// <param name="view">The part of the world that the camera sees.</param>
    /// <param name="height">The height at which the drone hovers.</param>
    public static Vector2 Of(BaseDroneMoveAction action, Vector2 position, Vector2 target, Rect view, float height)
    {
        var corner = view.Center - view.Size / 2;
        if (action.Has(DroneAction.Wait))
            target = position + action.Offset;
        if (action.Has(DroneAction.MoveToViewport))
            target = Replaced(
                action,
                action.UseTargetX || action.UseTargetY ? position : corner,
                corner + view.Size * new Vector2(action.TargetX, action.TargetY)
            );
        if (action.Has(DroneAction.MoveToClosestViewport | DroneAction.MoveToFurthestViewport))
            target = Replaced(
                action,
                new(position.X, height),
                corner + view.Size * Edge(action, position with { Y = position.Y - view.Center.Y })
            );
        if (action.Has(DroneAction.MoveToGround))
            target = new Vector2(position.X, 0) + action.Offset;
        if (action.Has(DroneAction.MoveToPosition))
            target = Replaced(action, target, new(action.TargetX, action.TargetY));
        return target;
    }

    static Vector2 Replaced(BaseDroneMoveAction action, Vector2 kept, Vector2 wanted) =>
        new Vector2(action.UseTargetX ? wanted.X : kept.X, action.UseTargetY ? wanted.Y : kept.Y) + action.Offset;

    /// <summary>A point beyond the nearer or the farther edge, as a share of the view. A negative margin puts the point inside.</summary>
    static Vector2 Edge(BaseDroneMoveAction action, Vector2 fromMiddle)
    {
        bool isClosest = action.Has(DroneAction.MoveToClosestViewport);
        return new(Along(fromMiddle.X, action.TargetX), Along(fromMiddle.Y, action.TargetY));

        float Along(float place, float margin) => (isClosest ? place <= 0 : place >= 0) ? -margin : 1 + margin;
    }
}
