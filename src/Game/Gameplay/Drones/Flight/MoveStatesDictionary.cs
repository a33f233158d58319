namespace Tumbrix.Gameplay.Drones.Flight;

/// <summary>A drone's flight plan: the legs of each state.</summary>
public sealed class MoveStatesDictionary : SerializableDictionary<DroneState, MoveActionsStorage>;

/// <summary>The legs of one state, in their order.</summary>
public sealed class MoveActionsStorage
{
    [ShortKey("A"), Replace]
    public BaseDroneMoveAction[] Actions = [];
}
