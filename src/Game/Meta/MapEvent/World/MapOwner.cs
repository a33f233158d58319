using Tumbrix.Meta.MapEvent.Simulation;

namespace Tumbrix.Meta.MapEvent.World;

/// <summary>The owner of a node or of a march, as shown on the map.</summary>
/// <param name="IsOnline">Null for the local player and for neutral owners.</param>
sealed record MapOwner(PlayerData Player, string Name, string Avatar, Color Color, bool? IsOnline);
