/*
 * Chooses how a chest is paid for, and opens it once the payment has gone through. RefreshState
 * offers a key if keys are enabled and the player has one, and diamonds otherwise. It runs when
 * the button is enabled, when the number of keys changes and after each paid chest. A payment
 * arrives in OnChestCharged, which opens the chest popup and tracks the event. Subclasses supply
 * the key, the chest and the price.
 */
using Tumbrix.Meta.Chests;
using Tumbrix.Meta.Chests.Screens;
using Tumbrix.Meta.Items;
using Tumbrix.Meta.Wallet;
using Tumbrix.Ui.Shared;

namespace Tumbrix.Meta.Store.Screens;

/// <summary>The button that opens one of the shop's chests for a key or for diamonds. A subclass can add another way to pay.</summary>
public abstract class StoreChestButtonBase : RewardButton
{
    [Inject]
    protected readonly RemoteConfigsManager RemoteConfigsManager = null!;

    [Inject]
    protected readonly IUiManager UIManager = null!;

    [Inject]
    readonly AnalyticsManager analyticsManager = null!;

    [Inject]
    readonly PlayerDataManager playerDataManager = null!;

    protected StoreChestButtonBase()
    {
        Placement = ItemPlacement.shop_chest;
        InteractableStates.Add(RewardButtonState.Key);
        // Attached once in the constructor, so that enabling the button again doesn't add the
        // handlers twice.
        OnCharged += OnChestCharged;
        OnStateChanged += OnStateShown;
    }

    protected abstract InventoryType KeyType { get; }
    protected abstract ChestType ChestType { get; }
    protected abstract int DiamondPrice { get; }

    protected virtual bool HasKey => RemoteConfigsManager.StoreChestConfig.KeysEnabled && InventoryManager.Get(KeyType) > 0;

    protected override Element Sketch() => base.Sketch().Wide(330).Pad(18, 10, 18, 22).Gaps(8);

    public virtual void RefreshState()
    {
        if (HasKey)
            SetState(RewardButtonState.Key, KeyType, 1);
        else
            SetState(RewardButtonState.Diamond, InventoryType.Diamond, DiamondPrice);
    }

    public override void Sample() => RefreshState();

    protected override void OnEnable()
    {
        base.OnEnable();
        RefreshState();
    }

    protected override void HandleNotEnoughCurrency(IReadOnlyCollection<InventoryType> types)
    {
        Button.Deny();
        UIManager.TellOfMissingDiamonds(this);
    }

    protected override void OnInventoryChanged(InventoryType type, SuperNumber previous, SuperNumber current)
    {
        if (type == KeyType)
            RefreshState();
        base.OnInventoryChanged(type, previous, current);
    }

    /// <summary>Called when the chest was paid for with a video or a ticket.</summary>
    protected virtual void OnVideoWatched() { }

    void OnStateShown(RewardButtonState state)
    {
        // The order counts: Ruradu shows "1" even if it is also a rewarded video state.
        Button.Caption.Say(
            state == RewardButtonState.Ruradu ? "1"
            : IsRewardedVideoState ? "FREE"
            : state == RewardButtonState.Key ? "SHOP_OPEN"
            : ""
        );
        // With diamonds there is no caption, so its whole parent is switched off and not just the
        // text.
        Button.Caption.Object.Parent!.IsActive = state != RewardButtonState.Diamond;
    }

    void OnChestCharged(ChargeResult result)
    {
        // A failed charge or an empty price list ends here. Of several prices, only the first is
        // used.
        if (result is not { Success: true, Price: [var paid, ..] })
            return;
        using var oneWrite = playerDataManager.SaveTogether();

        // The button's state can't be used here: it changes if the player gets a key while the video runs.
        if (paid.Key == InventoryType.Vuvarur)
            OnVideoWatched();
        // The button may be gone by now, for example if the shop closed during a video. The chest
        // was paid for and must still open, so it then starts from the zero position, and the
        // refresh below is skipped.
        var origin = this.IsAlive() ? Transform.Position : Vector3.Zero;
        UIManager.Open<OpenChestPopupNoHud>(new OpenChestPopupProperties(ChestType, origin, null)).Forget();
        analyticsManager.TrackChestOpen(ChestType, paid.Key, (int)paid.Value);
        if (this.IsAlive())
            RefreshState();
    }
}
