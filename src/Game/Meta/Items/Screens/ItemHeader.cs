/*
 * Draws the item given to Show and handles equipping it and resetting its power. Show stores the
 * entry and an optional skin, and Refresh redraws everything from them; the signals in Listen and
 * the header's own actions call Refresh too. ToggleEquipped changes the equipment through
 * ItemEquipper, warns about a weaker choice and then raises OnItemSelected. A reset goes through a
 * confirmation popup, whose callback pays the refund and clears the level. Until Show is called,
 * the entry is null and the handlers do nothing.
 */
using Tumbrix.Gameplay.Fx;
using Tumbrix.Gameplay.Fx.Vibration;
using Tumbrix.Gameplay.Weapons;
using Tumbrix.Meta.Economy;
using Tumbrix.Meta.Items.Screens.Buttons;
using Tumbrix.Meta.Items.Screens.Previews;
using Tumbrix.Meta.Upgrades;
using Tumbrix.Meta.Wallet;
using Tumbrix.Ui.Shared;
using Tumbrix.Ui.Shared.Toasts;

namespace Tumbrix.Meta.Items.Screens;

/// <summary>The top of an item's sheet: the item, its power level, and the buttons that equip it and reset that level.</summary>
public sealed class ItemHeader : LiveView
{
    const float PortraitSize = 360;

    Picture halo = null!;
    ItemPortrait portrait = null!;
    Sparks sparks = null!;
    Label itemName = null!;
    Label description = null!;
    Element levelTag = null!;
    Label level = null!;
    ItemSelectToggle equipToggle = null!;
    ItemResetUpgradesButtonNew resetButton = null!;

    [Inject]
    readonly ItemEquipper itemEquipper = null!;

    [Inject]
    readonly ItemsManager itemsManager = null!;

    [Inject]
    readonly UpgradeManager upgradeManager = null!;

    [Inject]
    readonly StatPreviews statPreviews = null!;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    [Inject]
    readonly AudioManager audioManager = null!;

    [Inject]
    readonly HapticsController hapticsController = null!;

    [Inject]
    readonly BurstEffectManager burstEffectManager = null!;

    [Inject]
    readonly IUiManager uiManager = null!;

    ItemEntry? entry;
    /// <summary>
    /// Kept between redraws, so a signal does not drop the skin being tried on.
    /// </summary>
    string? triedSkinId;

    /// <summary>Raised when the player equips the item or takes it off.</summary>
    internal event Action? OnItemSelected;

    EconomyConfig Economy => remoteConfigsManager.EconomyConfig;
    /// <summary>
    /// Counts from 0, while the player sees it counted from 1: level 4 is shown as 5. Without an
    /// entry, the level of UpgradeType.None is asked for.
    /// </summary>
    int PowerLevel => upgradeManager.GetUpgradeLevel(entry?.UpgradeType ?? UpgradeType.None);

    protected override Element Sketch() =>
        Row(
                Stack(halo = Surface("ui/halo").Cover(-70), portrait = Insert<ItemPortrait>().OfSize(PortraitSize), sparks = Sparks()),
                Column(
                        Row(itemName = Heading(), Space(), Space(60)).Gaps(0),
                        description = Note().Align(Anchor.Left),
                        Space(),
                        levelTag = Pill(level = Strong()),
                        Row(equipToggle = Insert<ItemSelectToggle>(), Space(), resetButton = Insert<ItemResetUpgradesButtonNew>()).Gaps(8)
                    )
                    .Gaps(8)
                    .Align(Anchor.Left)
                    .Sized(580, PortraitSize + 16)
            )
            .Gaps(36);

    /// <param name="skinId">A skin to try on in place of the equipped one.</param>
    public void Show(ItemEntry shown, string? skinId = null)
    {
        entry = shown;
        triedSkinId = skinId;
        Refresh();
    }

    /// <summary>
    /// Unlike a tap on the toggle, this does nothing unless the item is owned and ItemEquipper
    /// allows equipping it.
    /// </summary>
    public void TryEquipManually()
    {
        if (entry is { IsOwned: true } && itemEquipper.CanEquip(entry))
            ToggleEquipped();
    }

    public void Celebrate()
    {
        portrait.Bump();
        sparks.Throw();
    }

    internal void CelebrateLevel()
    {
        levelTag.Bump();
        sparks.Throw();
    }

    public override void Sample() => Show(ItemEntry.Find(itemsManager, ItemType.Weapon, (int)WeaponType.Default)!);

    protected override void OnCreate()
    {
        equipToggle.OnToggled += ToggleEquipped;
        resetButton.Button.Tapped += OnResetUpgradesClicked;
    }

    protected override void Listen(Subscriptions subscriptions)
    {
        subscriptions.Add(SignalHub.Get<UpgradedSignal>(), (_, _, _) => Refresh());
        subscriptions.Add(SignalHub.Get<UpgradedItem>(), _ => Refresh());
        subscriptions.Add(SignalHub.Get<ItemSkinEquippedSignal>(), (_, _) => Refresh());
    }

    protected override void Refresh()
    {
        if (entry is null)
            return;
        // Items that aren't owned, or that have no upgrade type, show neither a level nor a reset
        // button.
        bool hasPower = entry.IsOwned && entry.UpgradeType != UpgradeType.None;
        portrait.Show(entry, triedSkinId);
        halo.Hidden(!entry.IsEquipped).Tint(ItemPortrait.LightOf(entry.Stars));
        itemName.Say(entry.NameKey);
        description.Say(entry.DescriptionKey);
        levelTag.IsShown = hasPower;
        level.Say("UPGRADE_POWER_LEVEL", PowerLevel + 1);
        resetButton.IsShown = hasPower && entry.Kind != ItemType.Defence;
        resetButton.SetAvailable(PowerLevel >= Economy.MinUpgradeLevelToReset);
        equipToggle.IsShown = entry.IsOwned;
        // Both calls draw the same two faces. They differ in whether a tap on the equipped face
        // takes the item off.
        if (itemEquipper.IsNeverTakenOff(entry))
            equipToggle.SetSelectState(itemEquipper.CanEquip(entry));
        else
            equipToggle.SetEquipState(itemEquipper.CanEquip(entry));
    }

    void ToggleEquipped()
    {
        if (entry is null)
            return;
        audioManager.PlaySound("ItemEquip");
        // Has to be read before Toggle, which changes what is equipped.
        var replaced = itemsManager.GetEquippedItemOfType(entry.Kind);
        itemEquipper.Toggle(entry);
        // IsEquipped is false here if the tap took the item off, and then there is nothing to
        // compare.
        if (replaced is not null && entry.IsEquipped)
            WarnIfWeaker(replaced);
        portrait.Bump();
        Refresh();
        OnItemSelected?.Invoke();
    }

    /// <summary>Shows a message if the new item is weaker than the one that it replaces.</summary>
    void WarnIfWeaker(IItem replaced)
    {
        // Damage per second decides if both items have it, even when the power levels say
        // otherwise. Otherwise the levels are compared: going from level 5 to level 2 shows a
        // message with 3 and 6. Equal values give no message.
        int powerBefore = upgradeManager.GetUpgradeLevel(replaced.GetUpgradeType());
        if (DamageOf(entry?.Item) is { } damage && DamageOf(replaced) is { } damageBefore)
        {
            if (damage.Value < damageBefore.Value)
                TinyMessageUtils.ShowTinyMessage(uiManager, Localization.Format("WEAPON_IS_WEAKER", damage.Text, damageBefore.Text));
        }
        else if (PowerLevel < powerBefore)
            TinyMessageUtils.ShowTinyMessage(uiManager, Localization.Format("ITEM_IS_WEAKER", PowerLevel + 1, powerBefore + 1));
    }

    StatLine? DamageOf(IItem? item) =>
        item is not AItem known ? null : statPreviews.Of(known).Lines.Find(line => line.Type == ItemLevelUpgradeStatType.DamagePerSecond);

    void OnResetUpgradesClicked()
    {
        if (entry is null)
            return;
        // The dim button still takes taps, so the limit is checked here as well. It counts from 0
        // like PowerLevel: a minimum of 4 is announced as level 5.
        if (PowerLevel < Economy.MinUpgradeLevelToReset)
        {
            hapticsController.PlayDeny();
            resetButton.Button.Deny();
            TinyMessageUtils.ShowTinyMessage(uiManager, Localization.Format("REQUIRES_ITEM_LEVEL", Economy.MinUpgradeLevelToReset + 1));
            return;
        }
        if (!remoteConfigsManager.ItemUpgradeConfig.Enabled)
            return;
        // Copied to a local, so the confirmation resets the item the popup was opened for, even if
        // the header shows another by then.
        var type = entry.UpgradeType;
        var reset = new ItemLevelUpgradeResetPopupProperties
        {
            RefundAmount = upgradeManager.GetRefundAllUpgradeCosts(type, Economy.CoinRefundFactor),
            RefundFactor = Economy.CoinRefundFactor,
            OnConfirm = () => ResetPower(type),
        };
        uiManager.Open<ItemLevelUpgradeResetPopup>(reset).Forget();
    }

    void ResetPower(UpgradeType type)
    {
        // Has to be worked out before ResetUpgrade, because it depends on the upgrades that the
        // reset clears.
        var refund = upgradeManager.GetRefundAllUpgradeCosts(type, Economy.CoinRefundFactor);
        // The coins start at the popup's picture, or at this header if the popup can't be found.
        var origin = uiManager.GetScreen<ItemLevelUpgradeResetPopup>()?.FlyCoinsTransform ?? Transform;
        burstEffectManager.SendResourcesByTypeToInventory(InventoryType.Coin, origin.Position, (double)refund);
        upgradeManager.ResetUpgrade(type, Economy.CoinRefundFactor);
    }
}
