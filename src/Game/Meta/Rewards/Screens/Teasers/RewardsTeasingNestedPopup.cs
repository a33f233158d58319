/*
 * Lists a bundle of rewards in a bubble, in one form for ordinary screens and one for the map.
 * Each form inserts a RewardRow, fills it from the properties on opening and clears it after
 * closing.
 */
using Tumbrix.Ui.Shared.Nesting;

namespace Tumbrix.Meta.Rewards.Screens.Teasers;

/// <summary>A bubble that lists rewards.</summary>
[OnLayer(ScreenLayer.Popups, LoadOnDemand = true)]
public sealed class RewardsTeasingNestedPopup : NestedPopup<RewardsTeasingNestedPopupProperties>
{
    RewardRow rewards = null!;

    protected override Element Content() => rewards = Insert<RewardRow>();

    public override void Sample() => rewards.Sample();

    protected override void OnOpening()
    {
        base.OnOpening();
        rewards.Show(Properties!.Rewards, this);
    }

    /// <summary>
    /// Clearing waits for OnClosed, so the rewards stay in the bubble while it is still closing.
    /// </summary>
    protected override void OnClosed() => rewards.Clear();
}

/// <summary>A bubble over the map that lists rewards.</summary>
[OnLayer(ScreenLayer.Popups, LoadOnDemand = true)]
public sealed class RewardsMapTeasingNestedPopup : MapNestedPopup<RewardsMapTeasingNestedPopupProperties>
{
    RewardRow rewards = null!;

    protected override Element Content() => rewards = Insert<RewardRow>();

    public override void Sample() => rewards.Sample();

    protected override void OnOpening()
    {
        // The row is filled before the base call, so the base opening step runs with the rewards
        // already in place.
        rewards.Show(Properties!.Rewards, this);
        base.OnOpening();
    }

    protected override void OnClosed() => rewards.Clear();
}
