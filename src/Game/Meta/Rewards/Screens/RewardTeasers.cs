using Tumbrix.Ui.Shared;

namespace Tumbrix.Meta.Rewards.Screens;

/// <summary>Tells which item a shard belongs to.</summary>
[NotYet("It closes at once.")]
[OnLayer(ScreenLayer.Popups, LoadOnDemand = true)]
public sealed class RewardsShardTeasingNestedPopup : UnbuiltPopup;

/// <summary>Tells what a reward is good for.</summary>
[NotYet("It closes at once.")]
[OnLayer(ScreenLayer.Popups, LoadOnDemand = true)]
public sealed class RewardsDescriptionTeasingNestedPopup : UnbuiltPopup;

/// <summary>The shard's teaser, over the map's standings.</summary>
[NotYet("It closes at once.")]
[OnLayer(ScreenLayer.Popups, LoadOnDemand = true)]
public sealed class RewardsMapShardTeasingNestedPopup : UnbuiltPopup;

/// <summary>The reward's description, over the map's standings.</summary>
[NotYet("It closes at once.")]
[OnLayer(ScreenLayer.Popups, LoadOnDemand = true)]
public sealed class RewardsMapDescriptionTeasingNestedPopup : UnbuiltPopup;
