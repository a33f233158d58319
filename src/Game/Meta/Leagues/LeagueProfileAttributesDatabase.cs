namespace Tumbrix.Meta.Leagues;

/// <summary>The avatars and flags of players and bots, and made-up names for the bots.</summary>
public sealed class LeagueProfileAttributesDatabase
{
    /// <summary>
    /// The chance that a bot's avatar on a leaderboard is picked from <see cref="PlayerAvatars"/> instead of <see cref="BotAvatars"/>.
    /// </summary>
    public float DefaultAvatarForBotProbability = 0.5f;

    /// <summary>The path of a text file with one name on each line.</summary>
    public string NicknamesText = "";

    [Names(AssetKind.Sprite)]
    public string[] PlayerAvatars = [];

    /// <summary>Must begin with <see cref="PlayerAvatars"/>, because the avatars of other players are looked up in this list.</summary>
    [Names(AssetKind.Sprite)]
    public string[] BotAvatars = [];

    [Names(AssetKind.Sprite)]
    public string[] Flags = [];

    public IReadOnlyList<string> Nicknames =>
        field ??= (NicknamesText == "" ? null : Content.ReadText(NicknamesText))?.Split(
            '\n',
            StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries
        ) ?? [];

    public bool IsAvatarValid(int index) => index >= 0 && index < BotAvatars.Length;

    public bool IsFlagValid(int index) => index >= 0 && index < Flags.Length;

    /// <summary>The sprite of an avatar. An index that is not in the list gives the sprite of the first avatar.</summary>
    public string PlayerAvatar(int index) => PlayerAvatars.ElementAtOrDefault(index) ?? PlayerAvatars.FirstOrDefault() ?? "";
}
