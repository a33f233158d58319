/*
 * Shows the description carried by its properties, which ItemSkinBonusElement builds together with
 * the anchor. Content creates the label and OnOpening fills it.
 */
using Tumbrix.Ui.Shared.Nesting;

namespace Tumbrix.Meta.Skins.Screens;

/// <summary>A bubble that spells out a skin's bonus.</summary>
[OnLayer(ScreenLayer.Popups, LoadOnDemand = true)]
sealed class ItemSkinBonusNestedPopup : NestedPopup<ItemSkinBonusNestedPopupProperties>
{
    Label description = null!;

    protected override Element Content() => description = Text();

    public override void Sample() => description.Text = Localization.GetTranslation("MULTIPLIER_SHOOTING_COOLDOWN") + " +10%";

    protected override void OnOpening()
    {
        base.OnOpening();
        // Set at opening and not in Content, since the text belongs to the properties of this
        // opening.
        description.Text = Properties!.Description;
    }
}

sealed class ItemSkinBonusNestedPopupProperties(NestedPopupProperties anchor, string description) : NestedPopupProperties(anchor)
{
    internal string Description => description;
}
