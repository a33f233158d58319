namespace Tumbrix.Meta.Wallet;

/// <summary>One look of a currency, as names of sprites. A sprite that is left out is the same as <see cref="Sprite"/>.</summary>
public sealed class InventoryTypeInfo
{
    public InventoryType Type;

    /// <summary>The cannon's look that this row goes with; empty for a currency with one look.</summary>
    public string ViewId = "";

    [Names(AssetKind.Sprite)]
    public string Sprite = "";

    [Names(AssetKind.Text)]
    public string TranslationKey = "";

    /// <summary>The recipe of its animated icon.</summary>
    internal Template<AnimatedRewardIcon> ViewPrefab => field ??= AnimatedRewardIcon.TemplateOf(RewardSprite);

    /// <summary>In counters.</summary>
    [Names(AssetKind.Sprite)]
    public string ResourceSprite
    {
        get => field ?? Sprite;
        init;
    }

    /// <summary>On reward widgets.</summary>
    [Names(AssetKind.Sprite)]
    public string RewardSprite
    {
        get => field ?? Sprite;
        init;
    }
}
