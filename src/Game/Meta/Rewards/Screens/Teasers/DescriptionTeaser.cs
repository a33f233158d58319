/*
 * Explains a reward in a single label: Say shows the text of a given key, while Show composes the
 * reward's name and, if wanted, the amount owned.
 */
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Meta.Rewards.Screens.Teasers;

sealed class DescriptionTeaser : View
{
    Label description = null!;

    [Inject]
    readonly InventoryTypeCollection inventoryTypeCollection = null!;

    [Inject]
    readonly InventoryManager inventoryManager = null!;

    [Inject]
    readonly StatManager statManager = null!;

    protected override Element Sketch() => description = Text();

    public void Say(string key) => description.Say(key);

    public void Show(InventoryType type, bool withAmount = true)
    {
        string name = Localization.GetTranslation(inventoryTypeCollection.GetInfo(type)?.TranslationKey ?? "");
        // ExtraRockets are counted by a stat, not by the inventory that holds the count of the
        // other types.
        SuperNumber owned = type == InventoryType.ExtraRockets ? statManager.GetStat(StatType.ExtraMissiles) : inventoryManager.Get(type);
        // The amount goes on a second line, after the translated OWNED text.
        description.Text = withAmount ? $"{name}\n{Localization.GetTranslation("OWNED")} {owned.ToLine()}" : name;
    }

    public override void Sample() => Show(InventoryType.Diamond);
}
