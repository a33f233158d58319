using Tumbrix.Meta.MapEvent.Simulation;

namespace Tumbrix.Meta.MapEvent.World;

/// <summary>The holder of a node or the sender of a march, as the map shows him.</summary>
/// <param name="IsOnline">Null for the player himself and for neutral owners.</param>
sealed record MapOwner(PlayerData Player, string Name, string Avatar, Color Color, bool? IsOnline);
