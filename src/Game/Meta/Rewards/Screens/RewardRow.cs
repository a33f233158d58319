using Tumbrix.Meta.Wallet;

namespace Tumbrix.Meta.Rewards.Screens;

/// <summary>A bundle as a row of reward widgets from the shared pool. A long bundle takes several rows.</summary>
public sealed class RewardRow : View
{
    const int MostInRow = 5;

    Element grid = null!;

    [Inject]
    readonly RewardManager rewardManager = null!;

    readonly List<RewardWidget> rewardWidgets = [];

    public IReadOnlyList<RewardWidget> Widgets => rewardWidgets;

    protected override Element Sketch() => grid = Grid(MostInRow).Balanced().Gaps(32);

    /// <summary>Reuses the widgets that are shown, so that refreshing the list doesn't interrupt a press.</summary>
    /// <param name="screen">The screen over which the widgets' teasers open.</param>
    public void Show(Currencies<SuperNumber> rewards, UIScreenBase? screen) =>
        Show([.. rewards.Resources.Select(reward => (reward.Key, reward.Value))], screen);

    /// <summary>Shows a list of rewards, in which a currency may appear more than once.</summary>
    public void Show(List<(InventoryType Type, SuperNumber Amount)> rewards, UIScreenBase? screen)
    {
        int count = rewards.Count;
        KeepFirst(count);
        while (rewardWidgets.Count < count)
            rewardWidgets.Add(rewardManager.GetRewardWidget(grid.Transform));
        foreach (var (widget, (type, amount)) in rewardWidgets.Zip(rewards))
            widget.SetReward(type, amount, screen);
    }

    internal void Show(InventoryType type, SuperNumber amount, UIScreenBase? screen) => Show([(type, amount)], screen);

    /// <summary>Gives the widgets back to the pool.</summary>
    public void Clear() => KeepFirst(0);

    public override void Sample() => Show(SampleRewards.Few(), screen: null);

    void KeepFirst(int count)
    {
        while (rewardWidgets.Count > count)
        {
            rewardManager.ReturnRewardWidgets([rewardWidgets[^1]]);
            rewardWidgets.RemoveAt(rewardWidgets.Count - 1);
        }
    }
}
