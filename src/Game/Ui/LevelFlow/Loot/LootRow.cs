using Tumbrix.Meta.Wallet;

namespace Tumbrix.Ui.LevelFlow.Loot;

/// <summary>Amounts of several currencies, side by side.</summary>
sealed class LootRow : View
{
    Repeat<LevelLootItem> items = null!;

    public IReadOnlyList<LevelLootItem> Items => items.Rows;

    protected override Element Sketch() => items = RepeatAcross<LevelLootItem>().Gaps(36);

    public void Show(Dictionary<InventoryType, SuperNumber> loot) => items.Fill(loot, (item, part) => item.Show(part.Key, part.Value));

    /// <summary>Shows the items large, with each amount below its icon, or small, with the amounts beside the icons.</summary>
    public void Stand(bool isTall)
    {
        foreach (var item in Items)
            item.Stand(isTall);
    }

    /// <summary>Lets the amounts count up from what was shown before.</summary>
    public void CountTo(Dictionary<InventoryType, SuperNumber> loot)
    {
        var before = Items.ToDictionary(item => item.Type, item => item.Amount);
        Show(loot);
        foreach (var item in Items.Where(item => item.Amount != before.GetValueOrDefault(item.Type)))
            item.SetAmountWithAnim(before.GetValueOrDefault(item.Type), item.Amount);
    }

    public void FlyToHud()
    {
        foreach (var item in Items)
            item.FlyToHud();
    }

    public override void Sample() => Show(new() { [InventoryType.Coin] = 1250, [InventoryType.Diamond] = 3 });
}
