/*
 * Looks up the picture and the text key of a drop type. The first matching entry counts, and a
 * type without one gives null, so callers need a fallback.
 */
namespace Tumbrix.Gameplay.Drops.Rules;

/// <summary>The pictures and names of the drops.</summary>
public sealed class LevelDropTypeCollection
{
    public List<LevelDropTypeInfo> TypesCollection = [];

    public LevelDropTypeInfo? GetInfo(LevelDropType type) => TypesCollection.Find(info => info.Type == type);
}

public sealed class LevelDropTypeInfo
{
    public LevelDropType Type;

    [Names(AssetKind.Sprite)]
    public string SpriteName = "";

    [Names(AssetKind.Text)]
    public string TranslationKey = "";

    public Sprite Sprite => Sprite.Named(SpriteName);
}
