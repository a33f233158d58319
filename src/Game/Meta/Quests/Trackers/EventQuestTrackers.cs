/*
 * Advances quests on events such as a finished level, a revive or an upgrade. A class only chooses
 * what to listen to and how much an event is worth; the base class calls Listen on activation,
 * keeps the progress between 0 and the target, saves it, and ends the subscriptions on
 * deactivation. Some classes also override IsAvailable, so that a quest depends on what the player
 * can do at present.
 */
using Tumbrix.Gameplay.Boosters;
using Tumbrix.Meta.Items;
using Tumbrix.Meta.Upgrades;

namespace Tumbrix.Meta.Quests.Trackers;

/// <summary>Counts a login whenever the quest becomes active, at the end of that frame.</summary>
sealed class LoginQuestTracker(QuestSetup setup) : StandardQuestTracker(setup)
{
    /// <summary>
    /// Clearing the subscriptions stops the coroutine, so a quest that is deactivated before the
    /// frame ends counts no login.
    /// </summary>
    protected override void Listen(Subscriptions subscriptions) => subscriptions.OnClear(App.Start(CountLogin()).Stop);

    IEnumerator<Wait> CountLogin()
    {
        // Lets Activate return first, so that a completion also reaches handlers attached later in
        // the same frame, as QuestsManager does after preparing the quests.
        yield return Wait.EndOfFrame;
        Advance(1);
    }
}

sealed class CompleteLevelsQuestTracker(QuestSetup setup) : StandardQuestTracker(setup)
{
    /// <summary>
    /// Other states advance by 0, which leaves the progress as it is.
    /// </summary>
    protected override void Listen(Subscriptions subscriptions) =>
        subscriptions.Add(SignalHub.Get<GameStateChangedSignal>(), (_, next) => Advance(next == GameState.LevelComplete ? 1 : 0));
}

sealed class ReviveQuestTracker(QuestSetup setup) : StandardQuestTracker(setup)
{
    protected override void Listen(Subscriptions subscriptions) =>
        subscriptions.Add(SignalHub.Get<SecondChanceUsedSignal>(), () => Advance(1));
}

/// <summary>Counts every claim of idle or quick earnings.</summary>
sealed class ClaimIdleRewardQuestTracker(QuestSetup setup) : StandardQuestTracker(setup)
{
    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    /// <summary>
    /// A missing config counts as disabled, and the player's level must have reached the start of
    /// idle rewards.
    /// </summary>
    public override bool IsAvailable =>
        remoteConfigsManager.IdleRewardConfig is { IsEnabled: true } idle && LevelManager.LevelNumber >= idle.MinLevelToStart;

    protected override void Listen(Subscriptions subscriptions) => subscriptions.Add(SignalHub.Get<IdleRewardClaimed>(), _ => Advance(1));
}

/// <summary>Counts the power levels that the player gains. The quest is offered only while enough levels are left to buy.</summary>
sealed class UpgradeEquipmentQuestTracker(QuestSetup setup) : StandardQuestTracker(setup)
{
    [Inject]
    readonly UpgradeManager upgradeManager = null!;

    [Inject]
    readonly ItemsManager itemsManager = null!;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    /// <summary>
    /// If two items have 3 and 4 levels left, the sum is 7, so a target of 7 is available and a
    /// target of 8 is not.
    /// </summary>
    public override bool IsAvailable => itemsManager.GetAllItems<IItem>().Sum(LevelsLeft) >= (int)Target;

    /// <summary>
    /// Going from level 3 to 5 adds 2. A drop in level gives a negative step, which lowers the
    /// progress of an active quest, but not below 0.
    /// </summary>
    protected override void Listen(Subscriptions subscriptions) =>
        subscriptions.Add(SignalHub.Get<UpgradedSignal>(), (_, previous, next) => Advance(next - previous));

    long LevelsLeft(IItem item) =>
        item.ItemType.HasUpgrade(item.GetId())
            ? remoteConfigsManager.ItemUpgradeConfig.MaxUpgradeLevel - upgradeManager.GetUpgradeLevel(item.GetUpgradeType())
            : 0;
}

sealed class UseBoostersQuestTracker(QuestSetup setup) : StandardQuestTracker(setup)
{
    [Inject]
    readonly BoostersManager boostersManager = null!;

    public override bool IsAvailable => boostersManager.CanShowBoosters;

    protected override void Listen(Subscriptions subscriptions) => subscriptions.Add(SignalHub.Get<BoosterStartSignal>(), _ => Advance(1));
}
