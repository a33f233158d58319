namespace Tumbrix.Gameplay.Drones.Flight;

/// <summary>A drone's flight plan: for each state, the legs that it flies over and over.</summary>
public sealed class MoveStatesDictionary : SerializableDictionary<DroneState, MoveActionsStorage>;

/// <summary>The legs of one state, in their order.</summary>
public sealed class MoveActionsStorage
{
    [ShortKey("A"), Replace]
    public BaseDroneMoveAction[] Actions = [];
}
