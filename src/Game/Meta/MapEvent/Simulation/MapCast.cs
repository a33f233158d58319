namespace Tumbrix.Meta.MapEvent.Simulation;

/// <summary>The names, faces and colours from which the map's players are made.</summary>
/// <param name="RivalThemeIds">Every colour theme but the player's and the neutral one.</param>
public sealed record MapCast(string[] Nicknames, int BotAvatarCount, int LocalPlayerThemeId, int NeutralPlayerThemeId, int[] RivalThemeIds);
