namespace Tumbrix.Meta.Wallet;

/// <summary>One look of a currency. A sprite that is left out is the same as <see cref="Sprite"/>.</summary>
public sealed class InventoryTypeInfo
{
    public InventoryType Type;

    /// <summary>Names one of several looks of the same currency. It may be empty.</summary>
    public string ViewId = "";

    [Names(AssetKind.Sprite)]
    public string Sprite = "";

    [Names(AssetKind.Text)]
    public string TranslationKey = "";

    internal Template<AnimatedRewardIcon> ViewPrefab => field ??= AnimatedRewardIcon.TemplateOf(RewardSprite);

    /// <summary>The icon beside a progress bar.</summary>
    [Names(AssetKind.Sprite)]
    public string ResourceSprite
    {
        get => field ?? Sprite;
        init;
    }

    /// <summary>The icon of the currency as a reward.</summary>
    [Names(AssetKind.Sprite)]
    public string RewardSprite
    {
        get => field ?? Sprite;
        init;
    }
}
