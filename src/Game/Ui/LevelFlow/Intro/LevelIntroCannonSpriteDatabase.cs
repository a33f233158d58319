namespace Tumbrix.Ui.LevelFlow.Intro;

/// <summary>The picture of each weapon in a level's intro.</summary>
sealed class LevelIntroCannonSpriteDatabase
{
    /// <summary>The sprites by the ids that <see cref="GetId"/> returns.</summary>
    [Names(AssetKind.Sprite)]
    public Dictionary<string, string> Entries = [];

    [Names(AssetKind.Sprite)]
    public string Fallback = "";

    [Names(AssetKind.Sprite)]
    public string Character = "";

    public static string GetId(int weaponId, bool isMaxTier) => FormattableString.Invariant($"{weaponId}{(isMaxTier ? "_MaxTier" : "")}");

    public string SpriteOf(int weaponId, bool isMaxTier) => Entries.GetValueOrDefault(GetId(weaponId, isMaxTier), Fallback);
}
