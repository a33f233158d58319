using Tumbrix.Meta.Leaderboards;
using Tumbrix.Meta.Leagues;
using Tumbrix.Meta.MapEvent.Simulation;
using Tumbrix.Meta.MapEvent.World;

namespace Tumbrix.Meta.MapEvent;

/// <summary>
/// The names, avatars and colours of the players on the map. The local player's name and avatar come from the current profile.
/// </summary>
sealed class MapPeople
{
    [Inject]
    readonly PlayerDataManager playerDataManager = null!;

    [Inject]
    readonly LeagueProfileAttributesDatabase leagueProfileAttributesDatabase = null!;

    [Inject]
    readonly MapPlayerColorThemeCollection mapPlayerColorThemeCollection = null!;

    public LeaderboardProfileData Profile => playerDataManager.Get<ChampionLeagueData>().PlayerProfile;

    public MapCast Cast =>
        field ??= new(
            [.. leagueProfileAttributesDatabase.Nicknames.DefaultIfEmpty("")],
            leagueProfileAttributesDatabase.BotAvatars.Length,
            Themes.LocalPlayerThemeId,
            Themes.NeutralPlayerThemeId,
            Themes.RivalThemeIds
        );

    MapPlayerColorThemeCollection Themes => mapPlayerColorThemeCollection;

    /// <summary>The name without markup and with a limited length, because another player may have typed it.</summary>
    public string NameOf(PlayerData player) =>
        player.IsNeutral
            ? Localization.ToUpper(Localization.GetTranslation("MAP_UNOCCUPIED"))
            : LeaguesUtils.GetPlayerName(player.IsLocalPlayer ? Profile.Nickname : player.Nickname);

    public string AvatarOf(PlayerData player) =>
        player.IsLocalPlayer
            ? leagueProfileAttributesDatabase.PlayerAvatar(Profile.AvatarIndex)
            : leagueProfileAttributesDatabase.BotAvatars.ElementAtOrDefault(player.AvatarIndex)
                ?? leagueProfileAttributesDatabase.PlayerAvatar(0);

    public Color ColorOf(PlayerData player) => Themes.GetById(player.ColorSchemeId).Color;
}
