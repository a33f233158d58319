namespace Tumbrix.Meta.Leagues;

/// <summary>The look of one league.</summary>
public sealed class LeagueTierSkin
{
    public string Id = "";

    [Names(AssetKind.Sprite)]
    public string Cup = "";

    [Names(AssetKind.Sprite)]
    public string Medal = "";

    [Names(AssetKind.Sprite)]
    public string Bar = "";

    /// <summary>The emblem on the league's side button and above its table.</summary>
    [Names(AssetKind.Sprite)]
    public string ButtonCup = "";

    /// <summary>The icon on the leagues' tab in the navigation bar.</summary>
    [Names(AssetKind.Sprite)]
    public string NavBar = "";

    public ShownMembersCountSettings CountSettings = new();
    public List<LeagueColorGroup> ColorSettings =
    [
        .. Enum.GetValues<LeagueColorGroup.GroupType>().Select(type => new LeagueColorGroup { Type = type }),
    ];

    internal string NameKey => $"{Id.ToUpperInvariant()}_LEAGUE_NAME";

    /// <summary>The league's name with only its first letter as a capital, for captions.</summary>
    public string ShortName =>
        Localization.GetTranslation(NameKey) is { Length: > 1 } name ? name[0] + Lower(name[1..]) : Localization.GetTranslation(NameKey);

    static string Lower(string text) =>
        (Localization.Language == "TR" ? text.Replace('I', 'ı').Replace('İ', 'i') : text).ToLowerInvariant();
}

/// <summary>One of a league's colours.</summary>
public sealed class LeagueColorGroup
{
    public enum GroupType
    {
        Background = 0,
        Glow = 1,
        LeaderboardRow = 2,
        Text = 3,
        TextAdditional = 4,
    }

    public GroupType Type;
    public Color Color = Color.White;
}

/// <summary>Settings for estimating a league's number of players. The game doesn't use them.</summary>
public sealed class ShownMembersCountSettings
{
    public int MedianCountThousand;
    public float MaxDeltaFromMedianFactor = 0.1f;
    public float MinUsersDeltaPerDay;
    public float MaxUsersDeltaPerDay;
}

/// <summary>The looks of all leagues.</summary>
sealed class LeagueTierSkinsDatabase
{
    public LeagueTierSkin[] Skins = [];

    /// <summary>A league without a skin gets the first one.</summary>
    public LeagueTierSkin SkinOf(string id)
    {
        if (Array.Find(Skins, skin => skin.Id == id) is { } found)
            return found;
        ContentData.LogGap($"Data/{nameof(LeagueTierSkinsDatabase)}", $"Not found skin for league tier with Id: {id}");
        return Skins.FirstOrDefault() ?? new() { Id = id };
    }
}
