using Tumbrix.Gameplay.Drops.Kinds;
using Tumbrix.Meta.Quests;
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Core.Signals;

/// <summary>Sent when the wallet may have changed, usually with the currency and its old and new amount.</summary>
public sealed class InventoryChangedSignal : ASignal<InventoryType, SuperNumber, SuperNumber>;

/// <summary>Sent after <see cref="InventoryChangedSignal"/> when something was earned or spent. The placement says where.</summary>
public sealed class InventoryChangedExtendedSignal : ASignal<InventoryType, SuperNumber, SuperNumber, ItemPlacement>;

/// <summary>Asks the counters of a currency to update their amount. <c>None</c> asks all counters.</summary>
public sealed class HudForceUpdateRequest : ASignal<InventoryType>;

public sealed class CollectDropSignal : ASignal<ADrop>;

public sealed class DropTimeoutSignal : ASignal<ADrop>;

/// <summary>Sent with true for the quick reward, and with false for the idle reward.</summary>
public sealed class IdleRewardClaimed : ASignal<bool>;

public sealed class DailyQuestsRefreshed : ASignal;

public sealed class DailyQuestCompleted : ASignal<IQuestTracker>;

public sealed class DailyQuestClaimed : ASignal<IQuestTracker>;

public sealed class DailyMasterQuestCompleted : ASignal;

public sealed class DailyMasterQuestClaimed : ASignal<Currencies<SuperNumber>>;
