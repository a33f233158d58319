using Tumbrix.Game.Tests.Store;
using Tumbrix.Game.Tests.Wallet;
using Tumbrix.Meta.Chests;
using Tumbrix.Meta.Chests.Screens;
using Tumbrix.Meta.Quests;
using Tumbrix.Meta.Rewards;
using Tumbrix.Meta.Store;
using Tumbrix.Meta.Wallet;
using Tumbrix.Ui.Shared;

namespace Tumbrix.Game.Tests.Rewards;

/// <summary>The real game in the menu, with the means to open chests and to see what they pay.</summary>
public abstract class RewardTest : StoreTest
{
    /// <summary>How many diamonds a chest holds after <see cref="FixChests"/>.</summary>
    protected const int Prize = 7;

    protected long Diamonds => Game.Balance(InventoryType.Diamond);
    protected long Coins => Game.Balance();
    protected DailyQuestTrackersManager Quests => Game.Get<QuestsManager>().Daily!;
    protected OpenChestPopupNew ChestPopup => Ui.GetScreen<OpenChestPopupNew>()!;

    public static SerializableKeyValuePair<string, CurrenciesReward[]>[] TableOf(InventoryType type, int amount) =>
        [new("", [new() { UniqueQuantityWeights = [new(1, 1)], TypeWeights = [new(type, new(1, $"{amount}"))] }])];

    protected void FixChests()
    {
        Game.With<BossChestConfig>(config => config.BossChestReward = TableOf(InventoryType.Diamond, Prize));
        Game.With<FreeChestConfig>(config => config.FreeChestRewards = TableOf(InventoryType.Diamond, Prize));
        Game.With<StoreChestConfig>(config => config.ShopPremiumChestRewards = [.. TableOf(InventoryType.Diamond, Prize)]);
    }

    protected void ShowChest(ChestType type, Currencies<SuperNumber>? granted = null) =>
        Ui.Open<OpenChestPopupNew>(new OpenChestPopupProperties(type, Vector3.Zero) { CustomRewards = granted }).Forget();

    /// <summary>Taps the chest until all its rewards and its buttons are shown.</summary>
    protected void TapChestOpen()
    {
        for (int taps = 0; !Driver.Sees("Choices"); taps++)
        {
            Assert.True(taps < 100, "The chest does not open.");
            TapBackground();
        }
    }

    protected void TapBackground() => Driver.TapAt(new(540, 1100));

    /// <summary>What the wallet has gained or lost, written as "Coin 5, Diamond 2".</summary>
    protected string Since(Dictionary<InventoryType, long> before) =>
        Listed(Game.ChangesSince(before).Select(change => (change.Key, change.Value)));

    protected static string Listed(IEnumerable<(InventoryType Type, long Amount)> parts) =>
        string.Join(", ", parts.Where(part => part.Amount != 0).Order().Select(part => $"{part.Type} {part.Amount}"));

    protected static string Listed(Currencies<SuperNumber> bundle) => Listed(bundle.Resources.Select(part => (part.Key, (long)part.Value)));
}
