/*
 * Explains a reward in a bubble, in one form for ordinary screens and one for the map. Content
 * inserts the DescriptionTeaser, and OnOpening fills it from the properties, which must be set by
 * then. Only the ordinary form can show a custom text or leave out the owned amount.
 */
using Tumbrix.Meta.Wallet;
using Tumbrix.Ui.Shared.Nesting;

namespace Tumbrix.Meta.Rewards.Screens.Teasers;

/// <summary>A bubble that names or describes a reward.</summary>
[OnLayer(ScreenLayer.Popups, LoadOnDemand = true)]
public sealed class RewardsDescriptionTeasingNestedPopup : NestedPopup<RewardsShardTeasingNestedPopupProperties>
{
    DescriptionTeaser teaser = null!;

    protected override Element Content() => teaser = Insert<DescriptionTeaser>();

    public override void Sample() => teaser.Sample();

    protected override void OnOpening()
    {
        base.OnOpening();
        var type = Properties!.InventoryType;
        // A DescriptionKey replaces both name and amount. Without one, ExtraLife and BoosterRandom
        // show their name alone, while Coin, for example, also shows how many the player owns.
        if (string.IsNullOrEmpty(Properties.DescriptionKey))
            teaser.Show(type, withAmount: type is not (InventoryType.ExtraLife or InventoryType.BoosterRandom));
        else
            teaser.Say(Properties.DescriptionKey);
    }
}

/// <summary>A bubble over the map that names a reward.</summary>
[OnLayer(ScreenLayer.Popups, LoadOnDemand = true)]
sealed class RewardsMapDescriptionTeasingNestedPopup : MapNestedPopup<RewardsMapShardTeasingNestedPopupProperties>
{
    DescriptionTeaser teaser = null!;

    protected override Element Content() => teaser = Insert<DescriptionTeaser>();

    public override void Sample() => teaser.Sample();

    protected override void OnOpening()
    {
        base.OnOpening();
        // Leaves withAmount at its default of true, so the owned amount is shown for every type.
        teaser.Show(Properties!.InventoryType);
    }
}
