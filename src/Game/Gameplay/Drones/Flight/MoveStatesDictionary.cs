namespace Tumbrix.Gameplay.Drones.Flight;

/// <summary>A drone's flight plan: the legs of the flight for each state.</summary>
public sealed class MoveStatesDictionary : SerializableDictionary<DroneState, MoveActionsStorage>;

/// <summary>The legs of a drone's flight in one state, in order.</summary>
public sealed class MoveActionsStorage
{
    [ShortKey("A"), Replace]
    public BaseDroneMoveAction[] Actions = [];
}
