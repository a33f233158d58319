using Tumbrix.Gameplay.Abilities;
using Tumbrix.Meta.Upgrades;

namespace Tumbrix.Meta.Items;

/// <summary>One look of an item, as names of sprites. A sprite that is left out is the same as <see cref="Sprite"/>.</summary>
public abstract class ItemViewBase
{
    [Names(AssetKind.Sprite)]
    public string Sprite = "";

    /// <summary>One sprite for each tier, for a look that changes with the tier.</summary>
    [Names(AssetKind.Sprite)]
    public string[] TierSprites = [];

    public UpgradeType UpgradeType;

    [Names(AssetKind.Sprite)]
    public string DropSprite
    {
        get => field ?? Sprite;
        init;
    }

    [Names(AssetKind.Sprite)]
    public string ResourceSprite
    {
        get => field ?? Sprite;
        init;
    }

    [Names(AssetKind.Sprite)]
    public string OfferSprite
    {
        get => field ?? Sprite;
        init;
    }

    [Names(AssetKind.Sprite)]
    public string OfferButtonSprite
    {
        get => field ?? Sprite;
        init;
    }

    /// <param name="tier">From 1; 0 if the item is locked or has no tiers.</param>
    public string SpriteAt(int tier) => TierSprites.ElementAtOrDefault(tier - 1) ?? Sprite;
}

public sealed class ItemViewAbility : ItemViewBase
{
    public AbilityType ItemId;
}

/// <summary>A look with a text id, such as a weapon's view id or an ultimate's icon name.</summary>
public sealed class ItemViewId : ItemViewBase
{
    public string ItemId = "";
}
