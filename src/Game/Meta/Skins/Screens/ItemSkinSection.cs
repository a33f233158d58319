/*
 * Lets the player look through a weapon's skins, equip one or buy one with diamonds. The state
 * that ties it together is selectedSkinId: Show clears it, UpdateUI fills it with the equipped
 * skin, and a tap replaces it. UpdateUI redraws the cells, bonuses, look, buttons and header from
 * it. The button handlers do not redraw the sheet themselves: they change the ItemSkinsProvider,
 * whose signals reach UpdateUI through Listen.
 */
using Tumbrix.Meta.Items;
using Tumbrix.Meta.Items.Screens.Sheets;
using Tumbrix.Meta.Refunds;
using Tumbrix.Meta.Store;
using Tumbrix.Meta.Store.Screens;
using Tumbrix.Meta.Wallet;
using Tumbrix.Ui.Shared;
using Tumbrix.Ui.Shared.Toasts;

namespace Tumbrix.Meta.Skins.Screens;

/// <summary>
/// The sheet of a weapon's skins. A tap on a skin shows its look and its bonuses, and the buttons below equip or buy the skin.
/// </summary>
public sealed class ItemSkinSection : ItemSubTabSectionBase
{
    /// <summary>
    /// The row is filled up to this count with empty places: 3 skins give 2 empty cells, while 7
    /// skins give 7 cells.
    /// </summary>
    const int MinElementsCount = 5;

    Repeat<ItemSkinElement> cells = null!;
    ItemSkinBonusList bonusList = null!;
    Element classic = null!;
    Picture classicLook = null!;
    Element actions = null!;
    Button select = null!;
    Button purchase = null!;
    Element lockedByTier = null!;

    [Inject]
    readonly ItemSkinsHelper itemSkinsHelper = null!;

    [Inject]
    readonly ItemsViewInfoContainer itemsViewInfoContainer = null!;

    [Inject]
    readonly InventoryManager inventoryManager = null!;

    [Inject]
    readonly PlayerDataManager playerDataManager = null!;

    [Inject]
    readonly AnalyticsManager analyticsManager = null!;

    [Inject]
    readonly AudioManager audioManager = null!;

    /// <summary>
    /// The skin being looked at, which need not be unlocked or equipped. Null from Show until
    /// UpdateUI picks one.
    /// </summary>
    string? selectedSkinId;

    /// <summary>
    /// Null if the entry has no item, or if the item has no skins.
    /// </summary>
    ItemSkinsProvider? Skins => Entry.Item is { } item ? itemSkinsHelper.GetSkinsProvider(item) : null;
    IItemSkinSetup? Setup => selectedSkinId is null ? null : itemSkinsHelper.GetSkinConfig(selectedSkinId);

    protected override Element[] Content() =>
        [
            Well(cells = Repeat<ItemSkinElement>(MinElementsCount).Gaps(10)).Pad(16),
            Stack(
                    bonusList = Insert<ItemSkinBonusList>(),
                    classic = Column(Stack(Rays(520, Yellow), classicLook = Icon("", 320)), Text("SKIN_NO_BONUS"))
                )
                .Wide(976)
                .Grow(),
            actions = Stack(
                    select = BigPush(Onward, "ABILITIES_TAB_SELECT_BUTTON_EQUIP").OnTap(OnSkinEquipClicked),
                    purchase = Push(Onward, "SHOP_BUY")
                        .Priced(ShopWindow.DiamondIcon, "0")
                        .Also(it => it.Caption.InPoints(52))
                        .Sized(520, 170)
                        .OnTap(OnSkinPurchaseClicked),
                    lockedByTier = Column(Insert<ItemStarState>(), Text("SKIN_LOCKED_BY_TIER")).Gaps(6)
                )
                .Sized(976, 170),
        ];

    public override void Show(ItemEntry entry)
    {
        // Cleared before base.Show, so that nothing drawn from there on uses the skin chosen for
        // the previous weapon.
        selectedSkinId = null;
        base.Show(entry);
        analyticsManager.OnOpenedSkinScreen(entry.ReportedName);
    }

    public override void UpdateUI()
    {
        List<ItemSkinInfo> skins = [.. Skins?.AllSkins ?? []];
        // Only fills an empty selection, so a redraw caused by a signal keeps the player's choice.
        selectedSkinId ??= Skins?.EquippedSkinId;
        cells.Fill(Enumerable.Range(0, Math.Max(MinElementsCount, skins.Count)), (cell, index) =>
            ShowCell(cell, index < skins.Count ? skins[index] : null)
        );
        // Refresh is false for a skin without bonuses, and then the classic look takes the place
        // of the list.
        bonusList.IsShown = Setup is { } setup && bonusList.Refresh(setup, Skins?.EquippedSkinId);
        classic.IsShown = !bonusList.IsShown;
        classicLook.Sprite = LookOf(selectedSkinId)?.SpriteAt(Entry.Stars) ?? "";
        UpdateBottomButtons();
        Header.Show(Entry, selectedSkinId);
    }

    protected override void Listen(Subscriptions subscriptions)
    {
        // Both signals redraw, because a purchase unlocks and then equips. Their arguments are not
        // needed, as UpdateUI reads the provider again.
        subscriptions.Add(SignalHub.Get<ItemSkinEquippedSignal>(), (_, _) => UpdateUI());
        subscriptions.Add(SignalHub.Get<ItemSkinUnlockedSignal>(), (_, _) => UpdateUI());
        subscriptions.Add(SignalHub.Get<InventoryChangedSignal>(), OnInventoryChanged);
    }

    /// <summary>
    /// Skins cost diamonds, so other currencies change nothing here, and only the buttons depend on
    /// the balance.
    /// </summary>
    void OnInventoryChanged(InventoryType type, SuperNumber before, SuperNumber after)
    {
        if (type == InventoryType.Diamond)
            UpdateBottomButtons();
    }

    /// <summary>
    /// A skin without a view is drawn like an empty place: its tap shows the message, so it cannot
    /// be selected.
    /// </summary>
    void ShowCell(ItemSkinElement cell, ItemSkinInfo? info)
    {
        if (info is { } skin && LookOf(skin.Id) is { } look)
            cell.Show(skin, look.SpriteAt(Entry.Stars), skin.Id == selectedSkinId, () => OnSkinElementClicked(skin.Id));
        else
            cell.SetAsNonExist(() => TinyMessageUtils.ShowTinyMessage(UIManager, Localization.GetTranslation("COMING_SOON")));
    }

    ItemViewBase? LookOf(string? skinId) => Entry.Item is { } item ? itemsViewInfoContainer.GetViewByItem(item, skinId) : null;

    void UpdateBottomButtons()
    {
        bool isUnlocked = selectedSkinId is not null && itemSkinsHelper.IsSkinUnlocked(selectedSkinId);
        // Null for an unlocked skin, which makes both comparisons below false and hides the
        // purchase button and the tier hint.
        var lockedMode = isUnlocked ? null : Setup?.UnlockMode;
        select.IsShown = isUnlocked && selectedSkinId != Skins?.EquippedSkinId;
        purchase.IsShown = lockedMode == SkinUnlockMode.Purchase;
        lockedByTier.IsShown = lockedMode == SkinUnlockMode.MaxTier;
        // Hides the whole strip for the worn skin, which is unlocked and has nothing to select. A
        // locked skin keeps the strip.
        actions.IsShown = select.IsShown || !isUnlocked;
        // Neither mode matches a button above, so the strip is empty for such a skin.
        if (lockedMode is SkinUnlockMode.NotAvailable or SkinUnlockMode.Default)
            Log.Warning($"The skin {selectedSkinId} is locked, and there is no way to unlock it.");
        SuperNumber cost = Setup?.Cost ?? 0;
        purchase.Priced(ShopWindow.DiamondIcon, cost.ToLine(), inventoryManager.CanAfford(InventoryType.Diamond, cost));
    }

    void OnSkinElementClicked(string skinId)
    {
        if (skinId == selectedSkinId)
            return;
        selectedSkinId = skinId;
        UpdateUI();
    }

    void OnSkinEquipClicked()
    {
        if (Skins is not { } skins || selectedSkinId is not { } skinId)
            return;
        audioManager.PlaySound("ItemEquip");
        Header.TryEquipManually();
        skins.Equip(skinId);
        // Equip only changes the record and sends the signal; the weapon's view needs this
        // separate refresh.
        itemSkinsHelper.RefreshViewsWithSkins();
    }

    void OnSkinPurchaseClicked()
    {
        // Tested again at the tap, so that no diamonds are spent on a skin that is already
        // unlocked.
        if (Setup is not { } setup || itemSkinsHelper.IsSkinUnlocked(setup.SkinId))
            return;
        var subPlacement = InventoryManager.GetSubPlacementForItemSkin(setup.SkinId, out var placement);
        // A skin that was refunded may be bought a second time.
        var time = playerDataManager.Get<RefundData>().RefundSkinsV2 ? 2 : 1;
        // The key contains the skin's id, so the count applies to each skin separately. The
        // `using` holds the result until the method returns, and so across the spending.
        using var once = inventoryManager.Once($"{placement} {setup.SkinId}", time);
        // The unlock is handed to TrySpend as a callback instead of running after it.
        // TryUnlockSkin also equips the skin and refreshes the view, so the success path below
        // adds only sound and header effects. A failed spend leads to the shop's diamonds.
        if (
            !inventoryManager.TrySpend(
                InventoryType.Diamond,
                setup.Cost,
                placement,
                () => itemSkinsHelper.TryUnlockSkin(setup.SkinId, equip: true),
                subPlacement
            )
        )
        {
            HapticsController.PlayDeny();
            UIManager
                .Open<ShopInGamePopup>(new ShopInGamePopupProperties(ShopSection.Diamonds, instant: true, nameof(ItemSkinSection)))
                .Forget();
            return;
        }
        audioManager.PlaySound("Unlock");
        Header.TryEquipManually();
        Header.Celebrate();
    }
}
