namespace Tumbrix.Gameplay.Levels.Tuning;

/// <summary>How the screens show each type of level.</summary>
public sealed class LevelTypeViewDatabase
{
    public LevelViewInfo[] Infos = [];

    public LevelViewInfo? GetInfoForLevel(LevelModel model) => GetInfoForLevel(model.Parameters.LevelType);

    public LevelViewInfo? GetInfoForLevel(LevelType type) => Infos.FirstOrDefault(info => info.Type == type);
}

/// <summary>The icons and names of one type of level.</summary>
public sealed class LevelViewInfo
{
    public LevelType Type;

    [Names(AssetKind.Sprite)]
    public string ScoreIcon = "";

    [Names(AssetKind.Text)]
    public string SpecialNameKey = "";

    [Names(AssetKind.Sprite)]
    public string TransitionIcon = "";

    [Names(AssetKind.Text)]
    public string TransitionNameKey = "";
}
