/*
 * Unlocks the items' tab by level or by equipment and keeps its badge current. NavBarPanel calls
 * UpdateState, whose SetState also refreshes the badge, while the signals in Listen refresh the
 * badge alone.
 */
using Tumbrix.Gameplay.Abilities;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Meta.Items;

namespace Tumbrix.Ui.Shared.Navigation;

/// <summary>The items' tab. While it is locked, a tap on it tells the player at which level items unlock.</summary>
sealed class NavBarItemsItem() : NavBarItem(NavBarTabType.Items, "nav/items")
{
    [Inject]
    readonly TabBadges tabBadges = null!;

    [Inject]
    readonly LevelManager levelManager = null!;

    [Inject]
    readonly ItemsManager itemsManager = null!;

    [Inject]
    readonly AbilityManager abilityManager = null!;

    /// <summary>
    /// Either condition is enough, so a player below the configured level who has a non-default
    /// item equipped still gets the tab.
    /// </summary>
    public void UpdateState() =>
        SetState(
            levelManager.LevelNumber >= RemoteConfigsManager.GameCoreConfig.UnlockItemsFromLevel
                || itemsManager.HasAnyNonDefaultEquippedItem()
        );

    public override void RefreshBadge() => BadgeComponent.IsShown = CanClick && tabBadges.HasItemsBadge;

    protected override void Listen(Subscriptions subscriptions)
    {
        RefreshBadgeWithWallet(subscriptions);
        subscriptions.Add(SignalHub.Get<ItemUnlockedSignal>(), (_, _) => RefreshBadge());
        subscriptions.Add(SignalHub.Get<UpgradedSignal>(), (_, _, _) => RefreshBadge());
        subscriptions.Add(SignalHub.Get<AbilityChangedSignal>(), RefreshBadge);
    }

    protected override void OnButtonClick()
    {
        if (!CanClick)
            Refuse("NAVBAR_ITEMS_UNLOCK", UnlockLevel());
    }

    int UnlockLevel()
    {
        // The pattern matches only a list with at least one entry; otherwise the abilities decide.
        if (itemsManager.GetItemsUnlockOrder(ignoreUserLevel: true) is [var first, ..])
            return first.Level;
        // Min skips abilities without a controller and gives null if none has one.
        int? firstAbility = Enum.GetValues<AbilityType>().Min(type => abilityManager.GetAbilityController(type)?.Config.UserLevelToUnlock);
        // The level named is at least the next one: at level 7 with a first ability at 5, the
        // message says 8.
        return Math.Max(firstAbility ?? 0, levelManager.LevelNumber + 1);
    }
}
