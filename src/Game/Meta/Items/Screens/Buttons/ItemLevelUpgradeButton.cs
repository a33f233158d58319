/*
 * Draws the current offer for one upgrade type and carries out the purchase when tapped. Refresh
 * stores the type, works out the offer and keeps it in shown, which is what the player sees. A tap
 * works the offer out again and compares the two states before it pays with coins, starts a free
 * upgrade or refuses. The owner has to call Refresh once to set the type; after that, the
 * manager's event keeps the button up to date.
 */
using Tumbrix.Gameplay.Fx.Vibration;
using Tumbrix.Meta.Advertising;
using Tumbrix.Meta.Rewards.Screens;
using Tumbrix.Meta.Upgrades;
using Tumbrix.Meta.Upgrades.Screens;
using Tumbrix.Meta.Wallet;
using Tumbrix.Ui.Shared;
using Tumbrix.Ui.Shared.Toasts;

namespace Tumbrix.Meta.Items.Screens.Buttons;

/// <summary>Sells one power level: for coins, a ticket or a video.</summary>
sealed class ItemLevelUpgradeButton : View
{
    UpgradeButtonState face = null!;

    [Inject]
    readonly UpgradeManager upgradeManager = null!;

    [Inject]
    readonly InventoryManager inventoryManager = null!;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    [Inject]
    readonly HapticsController hapticsController = null!;

    [Inject]
    readonly IUiManager uiManager = null!;

    UpgradeType type;
    UpgradeOffer? shown;
    /// <summary>
    /// Refresh reads this, so a redraw during the video can't make the button tappable again.
    /// </summary>
    bool isWaitingForVideo;
    bool isImpressionReported;

    public event Action? OnUpgraded;

    /// <summary>
    /// Inactive until the first Refresh.
    /// </summary>
    public LevelUpgradeButtonState CurrentState => shown?.State ?? LevelUpgradeButtonState.Inactive;

    /// <summary>Called when a tap is refused because the player has too few coins.</summary>
    public Action? OnCoinsShort { get; set; }

    /// <summary>Whether the button is small and hides how many free upgrades are left.</summary>
    public bool IsCompact { get; private set; }

    UpgradeOffer Offer
    {
        get
        {
            var config = remoteConfigsManager.FreeUpgradesConfig;
            var offer = UpgradeOffer.For(type, upgradeManager, inventoryManager, config);
            // A null FreeLeft means that no count is drawn.
            if (IsCompact || !offer.IsFree)
                return offer with { FreeLeft = null };
            var state = offer.IsForTicket ? LevelUpgradeButtonState.Vuvarur : LevelUpgradeButtonState.Rv;
            return new(state, offer.Price, config.ShowRvCounter ? upgradeManager.GetFreeUpgradesLeft() : null);
        }
    }

    protected override Element Sketch() => face = Insert<UpgradeButtonState>().Also(it => it.Button.Sized(400, 170).OnTap(TryUpgradeLevel));

    /// <summary>
    /// It does not redraw, so a count that is already drawn stays until the next Refresh.
    /// </summary>
    public ItemLevelUpgradeButton Compact()
    {
        IsCompact = true;
        face.Button.Sized(310, 156);
        return this;
    }

    public void Refresh(UpgradeType upgradeType)
    {
        // Has to come first, because Offer reads the type.
        type = upgradeType;
        shown = Offer;
        face.Show(shown);
        if (!IsCompact)
            face.Button.Caption.InPoints(48);
        face.Button.IsInteractable = !isWaitingForVideo;
    }

    public override void Sample() => Refresh(UpgradeType.WeaponDefaultPower);

    // OnFreeUpgradesUpdated is enough, because it is also raised when coins or tickets change and when a video has loaded.
    protected override void OnEnable()
    {
        isImpressionReported = false;
        upgradeManager.OnFreeUpgradesUpdated += Redraw;
    }

    protected override void OnDisable() => upgradeManager.OnFreeUpgradesUpdated -= Redraw;

    protected override void OnUpdate()
    {
        // Reports at most once per enabling, and only once a free offer is on show, which may be
        // many frames later.
        if (isImpressionReported || shown is not { IsFree: true })
            return;
        isImpressionReported = true;
        TamsekKelto.OnRewardedVideoButtonShown(nameof(RewardedVideoTag.FreeUpgrade));
    }

    void Redraw()
    {
        // The event can arrive before the owner has chosen a type.
        if (type != UpgradeType.None)
            Refresh(type);
    }

    void TryUpgradeLevel()
    {
        // If the offer has changed since the button was drawn, the player has to see the new one before paying.
        if (Offer is var offer && offer.State != CurrentState)
        {
            // This also updates shown, so a second tap on the same offer goes through.
            Redraw();
            face.Button.Deny();
        }
        else if (offer.IsFree)
            UpgradeForFree();
        else if (offer.State == LevelUpgradeButtonState.Coins)
            UpgradeForCoins();
        else
            Refuse();
    }

    void UpgradeForCoins()
    {
        upgradeManager.Upgrade(type);
        OnUpgraded?.Invoke();
    }

    void UpgradeForFree()
    {
        // Set before the call, so that it already holds if the callback comes at once.
        isWaitingForVideo = true;
        face.Button.IsInteractable = false;
        upgradeManager.TryUpgradeForFree(type, OnVideoOver);
    }

    void OnVideoOver(bool success)
    {
        // Cleared before Redraw, which would otherwise leave the button off. A failed video
        // therefore allows another try.
        isWaitingForVideo = false;
        // The screen may have been destroyed while the video played.
        if (!this.IsAlive())
            return;
        Redraw();
        if (success)
            OnUpgraded?.Invoke();
    }

    void Refuse()
    {
        face.Button.Deny();
        if (hapticsController.IsExtendedHapticsEnabled)
            hapticsController.PlayDeny();
        // At the top level there is nothing to buy, so a hint about coins would mislead.
        if (CurrentState == LevelUpgradeButtonState.Maxed)
            return;
        // The owner's handler takes precedence over the popup with coin sources, and the short
        // message is the last resort.
        if (OnCoinsShort is not null)
            OnCoinsShort();
        else if (remoteConfigsManager.StoreCoinsConfig.Enabled)
            uiManager.Open<RewardSourcesPopupNew>(new RewardSourcesPopupPropertiesNew(InventoryType.Coin)).Forget();
        else
            TinyMessageUtils.ShowTinyMessage(uiManager, Localization.GetTranslation("HINT_UPGRADE_INNACTIVE"));
    }
}
