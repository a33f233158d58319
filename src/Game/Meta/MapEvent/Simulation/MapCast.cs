namespace Tumbrix.Meta.MapEvent.Simulation;

/// <summary>The names, faces and colours from which the map's players are made.</summary>
public sealed record MapCast(string[] Nicknames, int BotAvatarCount, int LocalPlayerThemeId, int NeutralPlayerThemeId, int[] RivalThemeIds);
