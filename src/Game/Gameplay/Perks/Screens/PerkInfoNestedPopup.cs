/*
 * Shows a heading and a description that the opener has already translated and formatted, and sets
 * them anew each time it opens.
 */
using Tumbrix.Ui.Shared.Nesting;

namespace Tumbrix.Gameplay.Perks.Screens;

/// <summary>Says what a collected perk does.</summary>
[OnLayer(ScreenLayer.Popups, LoadOnDemand = true)]
sealed class PerkInfoNestedPopup : NestedPopup<PerkInfoNestedPopupProperties>
{
    Label headerText = null!;
    Label descriptionText = null!;

    protected override Element Content() => Column(headerText = Strong(), descriptionText = Text()).Gaps(6).Wide(560);

    public override void Sample() => Show(Localization.GetTranslation("PERK_MISSILE_NAME"), Localization.Format("PERK_MISSILE_DESC", 1));

    protected override void OnOpening()
    {
        base.OnOpening();
        // Without properties both labels are emptied, so no text of an earlier opening stays.
        Show(Properties?.Header ?? "", Properties?.Description ?? "");
    }

    /// <summary>
    /// Assigns Text instead of calling Say, because on opening both strings are finished text and
    /// not translation keys.
    /// </summary>
    void Show(string header, string description)
    {
        headerText.Text = header;
        descriptionText.Text = description;
    }
}

sealed class PerkInfoNestedPopupProperties(NestedPopupProperties anchor, string header, string description) : NestedPopupProperties(anchor)
{
    internal string Header => header;

    internal string Description => description;
}
