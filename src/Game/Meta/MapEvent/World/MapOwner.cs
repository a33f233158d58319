using Tumbrix.Meta.MapEvent.Simulation;

namespace Tumbrix.Meta.MapEvent.World;

/// <summary>Whoever holds a node or sends a march, as it is drawn.</summary>
/// <param name="IsOnline">Null for the player himself and for nobody.</param>
sealed record MapOwner(PlayerData Player, string Name, string Avatar, Color Color, bool? IsOnline);
