/*
 * Shows a suggested item in the menu and lets the player buy its next power level. Show starts the
 * signal subscriptions and draws the first item, and Hide undoes this. Signals lead to Refresh,
 * which asks ItemSuggestion for a choice and then remembers it, draws it or swaps it in with an
 * animation. Draw records the state of the offer in CurrentState, and Buy compares a fresh offer
 * with it before it upgrades or refuses. Item can be ahead of what the card shows while an
 * exchange is playing.
 */
using Tumbrix.Gameplay.Fx;
using Tumbrix.Gameplay.Fx.Vibration;
using Tumbrix.Meta.Advertising;
using Tumbrix.Meta.Items;
using Tumbrix.Meta.Items.Screens.Previews;
using Tumbrix.Meta.Rewards.Screens;
using Tumbrix.Meta.Skins;
using Tumbrix.Meta.Store.Screens;
using Tumbrix.Meta.Wallet;
using Tumbrix.Ui.LevelFlow.Start;
using Tumbrix.Ui.Shared;
using Tumbrix.Ui.Shared.Navigation;
using Tumbrix.Ui.Shared.Toasts;

namespace Tumbrix.Meta.Upgrades.Screens;

/// <summary>The menu's upgrade widget: suggests an item and sells its next power level, for coins, a ticket or an advert.</summary>
public sealed class ItemUpgradeTypePanel : View
{
    const float UpgradeCannonFxDelay = 0.1f;
    const float HintSeconds = 1.5f;

    ItemUpgradeCard card = null!;
    SuggestedLevelBubblePanel suggestedLevelBubble = null!;
    UpgradeTutorial tutorial = null!;

    [Inject]
    readonly DiContainer diContainer = null!;

    [Inject]
    readonly UpgradeManager upgradeManager = null!;

    [Inject]
    readonly InventoryManager inventoryManager = null!;

    [Inject]
    readonly ItemsManager itemsManager = null!;

    [Inject]
    readonly ItemsViewInfoContainer itemsViewInfoContainer = null!;

    [Inject]
    readonly ItemSkinsHelper itemSkinsHelper = null!;

    [Inject]
    readonly SignalHub signalHub = null!;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    [Inject]
    readonly HapticsController hapticsController = null!;

    [Inject]
    readonly IUiManager uiManager = null!;

    [Inject]
    readonly GameStateManager gameStateManager = null!;

    [Inject]
    readonly StatPreviews statPreviews = null!;

    [Inject]
    readonly GameUIStates gameUIStates = null!;

    [Inject]
    readonly FxManager fxManager = null!;

    readonly Subscriptions subscriptions = new();

    /// <summary>True between <see cref="Show"/> and <see cref="Hide"/>.</summary>
    public new bool IsShown { get; private set; }
    /// <summary>
    /// Keeps the last suggestion when a later refresh finds none, because Suggest doesn't overwrite
    /// it with null.
    /// </summary>
    public AItem? Item { get; private set; }
    /// <summary>
    /// The state of the offer that was last drawn, not a live value. Buy relies on this to notice
    /// that the offer has changed under the player's finger.
    /// </summary>
    public LevelUpgradeButtonState CurrentState { get; private set; }
    /// <summary>
    /// Set from the start of an exchange until the new item is drawn or the widget is hidden.
    /// Meanwhile Refresh doesn't draw and Buy ignores taps.
    /// </summary>
    public bool IsExchangeAnimationPlaying { get; private set; }
    public Transform GetUpgradeButtonTransform => Button.Transform;
    public Vector3 ButtonPosition => Button.Transform.Position;

    /// <summary>While this is set, the widget suggests no other item.</summary>
    internal AItem? OnlyItem { get; set; }

    Button Button => card.UpgradeButton.Button;
    /// <summary>
    /// Made through the container so that its injected fields are filled, and then kept for the
    /// life of the panel.
    /// </summary>
    ItemSuggestion Suggestion => field ??= diContainer.Make<ItemSuggestion>();

    protected override Element Sketch()
    {
        tutorial = Object.Add<UpgradeTutorial>();
        return Stack(
            card = Insert<ItemUpgradeCard>().Also(it => it.ItemButton.OnTap(OpenItemsTab)).Also(it => it.UpgradeButton.Button.OnTap(Buy)),
            suggestedLevelBubble = Insert<SuggestedLevelBubblePanel>().Pin(Anchor.TopLeft).Also(it => it.Box.Pivot = Anchor.BottomLeft)
        );
    }

    internal void Show(bool playAnim)
    {
        if (IsShown)
            return;
        // Must be set before the refresh, which draws only while the widget is shown.
        IsShown = true;
        StartListening();
        Refresh(forceRefresh: true);
        // With no item to suggest, the panel stays hidden and the animation, the advert report and
        // the tutorial are skipped. It still counts as shown and goes on listening.
        this.Hidden(Item is null);
        if (Item is null)
            return;
        if (playAnim)
            PlayAppearAnimation();
        if (OfferFor(Item).IsFree)
            TamsekKelto.OnRewardedVideoButtonShown(nameof(RewardedVideoTag.FreeUpgrade));
        StartTutorial();
    }

    internal void Hide()
    {
        if (!IsShown)
            return;
        IsShown = false;
        // Cleared here because an exchange cut short may not reach the callback that clears it,
        // and a flag left on would block drawing after the next Show.
        IsExchangeAnimationPlaying = false;
        subscriptions.Clear();
        card.StopExchange();
        tutorial.SwitchOff();
        this.Hidden();
    }

    /// <param name="forceRefresh">If false, the suggested item stays unless another item is much weaker.</param>
    internal void Refresh(bool forceRefresh)
    {
        // OnlyItem overrides the ranking. A forced refresh passes null as the current item, so the
        // best one wins even if it is only one level weaker.
        var choice = OnlyItem ?? Suggestion.Choose(forceRefresh ? null : Item);
        if (choice is null || !IsShown || IsExchangeAnimationPlaying || gameStateManager.ActiveState == GameState.Playing)
        {
            // Nothing can be drawn at this moment, so the choice is only remembered. An exchange
            // in progress picks it up when it draws Item.
            Suggest(choice);
        }
        else if (forceRefresh || Item is null || Item == choice)
        {
            Suggest(choice);
            Draw(choice);
        }
        else
        {
            // The old item is redrawn first, since its price or state may have changed too. The
            // swap then waits until the button is free.
            Draw(Item);
            card.UpgradeButton.ChangeOnceFree(() => Exchange(choice));
        }
    }

    public void ForceSetItem(AItem? item)
    {
        // A null item or a hidden widget changes nothing. The forced item isn't locked in: a later
        // refresh may replace it unless OnlyItem is set.
        if (item is not null && IsShown)
            Draw(Item = item);
    }

    public void SetItemButtonRaycastTarget(bool isEnabled) => card.ItemButton.Solid(isEnabled);

    internal void PlayAppearAnimation(Action? onFinish = null) => card.Arrive().OnComplete(() => onFinish?.Invoke());

    public override void Sample()
    {
        card.Sample();
        suggestedLevelBubble.Sample();
    }

    /// <summary>
    /// Every subscription made here has to end with subscriptions.Clear in Hide, or the next Show
    /// would add a second set of handlers.
    /// </summary>
    void StartListening()
    {
        subscriptions.Add(signalHub.Get<EquippedItem>(), OnItemChanged);
        subscriptions.Add(signalHub.Get<UnequippedItem>(), OnItemChanged);
        subscriptions.Add(signalHub.Get<UpgradedItem>(), OnItemChanged);
        subscriptions.Add(signalHub.Get<UpgradedSignal>(), OnUpgraded);
        subscriptions.Add(signalHub.Get<OnNavBarTabChanged>(), OnTabChanged);
        subscriptions.Add(signalHub.Get<ItemSkinEquippedSignal>(), OnSkinEquipped);
        // Raised, for example, when the number of coins or tickets changes, and when an advert has loaded.
        upgradeManager.OnFreeUpgradesUpdated += RefreshGently;
        // The upgrade manager's event is a plain C# event, so it needs its own removal, hooked to
        // the same Clear.
        subscriptions.OnClear(() => upgradeManager.OnFreeUpgradesUpdated -= RefreshGently);
    }

    void RefreshGently()
    {
        // Read before the refresh, which overwrites CurrentState, so that a change from any other
        // state to Coins can be noticed.
        bool wasShort = CurrentState != LevelUpgradeButtonState.Coins;
        Refresh(forceRefresh: false);
        // The tutorial doesn't start while the player has too few coins, so it is started here.
        if (wasShort && CurrentState == LevelUpgradeButtonState.Coins && gameUIStates.Menu.Battle.IsActiveWithParents())
            StartTutorial();
    }

    void OnItemChanged(IItem item) => RefreshGently();

    void OnSkinEquipped(IItem item, string skinId)
    {
        if (item == Item)
            Refresh(forceRefresh: true);
    }

    void OnUpgraded(UpgradeType type, int from, int to)
    {
        // The card is redrawn before it celebrates, so the animation plays on the new figures.
        // Upgrades that belong to no item get the refresh but no effects.
        RefreshGently();
        if (itemsManager.GetItemByUpgradeType(type) is not { } upgraded)
            return;
        card.Celebrate();
        // The delay runs on real time, so a changed game speed doesn't stretch it, and it is tied
        // to this panel's object.
        Tween.After(UpgradeCannonFxDelay, () => fxManager.ShowItemUpgradeFx(upgraded)).OnRealTime().TiedTo(Object);
    }

    void OnTabChanged(NavBarTabType previous, NavBarTabType next)
    {
        if (next != NavBarTabType.Battle)
        {
            tutorial.SwitchOff();
            return;
        }
        // On return to the battle tab the suggestion is chosen afresh, without favouring the item
        // shown before.
        Refresh(forceRefresh: true);
        StartTutorial();
    }

    void StartTutorial() => tutorial.SwitchOn(Button.Transform, isAffordable: CurrentState == LevelUpgradeButtonState.Coins);

    UpgradeOffer OfferFor(AItem item) =>
        UpgradeOffer.For(item.GetUpgradeType(), upgradeManager, inventoryManager, remoteConfigsManager.FreeUpgradesConfig);

    /// <summary>
    /// A null item is passed on to the bubble, while Item keeps its earlier value.
    /// </summary>
    void Suggest(AItem? item)
    {
        suggestedLevelBubble.SetItem(item);
        Item = item ?? Item;
    }

    void Exchange(AItem arriving)
    {
        // Item changes before the animation starts, so for a while it differs from the item on the
        // card.
        Suggest(arriving);
        IsExchangeAnimationPlaying = true;
        card.Exchange(() =>
        {
            IsExchangeAnimationPlaying = false;
            // Draws Item rather than the arriving item, because a refresh during the animation may
            // have chosen another one.
            Draw(Item!);
        });
    }

    void Draw(AItem item)
    {
        var offer = OfferFor(item);
        var look = itemsViewInfoContainer.GetViewByItem(item, itemSkinsHelper.GetSkinsProvider(item)?.EquippedSkinId);
        // An item without a config or without prices has no star levels and shows 0 stars. The
        // same number selects the sprite below.
        var stars = item.BaseConfig?.Prices.Length > 0 ? item.GetLevel() : 0;
        CurrentState = offer.State;
        string name = item.BaseConfig is { } config ? new ItemEntry(config, itemsManager).NameKey : "";
        card.Show(
            new(name, look?.SpriteAt(stars) ?? "", stars, upgradeManager.GetUpgradeLevel(item.GetUpgradeType()))
            {
                IsEquipped = itemsManager.HasEquippedItem(item),
                Gain = statPreviews.Of(item).Lines.Find(line => line.IsUpgradeable),
            },
            offer
        );
    }

    void Buy()
    {
        // During an exchange the card may still show the old item, so a tap could buy an upgrade
        // for the wrong one.
        if (IsExchangeAnimationPlaying || Item is not { } item)
            return;
        // If the offer has changed since the button was drawn, the player has to see the new one before paying.
        var offer = OfferFor(item);
        if (offer.State != CurrentState)
        {
            Draw(item);
            Button.Deny();
        }
        else if (offer.State == LevelUpgradeButtonState.Coins || offer.IsFree)
            Upgrade(item.GetUpgradeType(), offer.IsFree);
        else
            Refuse(lacksCoins: offer.State == LevelUpgradeButtonState.Inactive);
    }

    void Upgrade(UpgradeType type, bool isFree)
    {
        tutorial.SwitchOff();
        if (!isFree)
        {
            upgradeManager.Upgrade(type);
            return;
        }
        // Blocks further taps while the free upgrade is being settled, so a second tap can't start
        // another. The callback ignores the result and refreshes after success and failure alike.
        Button.IsInteractable = false;
        upgradeManager.TryUpgradeForFree(type, _ => RefreshGently());
    }

    /// <summary>
    /// Every refusal shakes the button, but only a lack of coins is explained: by a popup with
    /// sources of coins if the coin store is enabled, otherwise by a hint of 1.5 seconds.
    /// </summary>
    void Refuse(bool lacksCoins)
    {
        Button.Deny();
        if (hapticsController.IsExtendedHapticsEnabled)
            hapticsController.PlayDeny();
        if (lacksCoins && remoteConfigsManager.StoreCoinsConfig.Enabled)
            uiManager.Open<RewardSourcesPopupNew>(new RewardSourcesPopupPropertiesNew(InventoryType.Coin)).Forget();
        else if (lacksCoins)
        {
            TinyMessageUtils.ShowTinyMessage(uiManager, Localization.GetTranslation("HINT_UPGRADE_INNACTIVE"), HintSeconds);
            uiManager.GetScreen<StartButtonPanel>()?.ShowHint();
        }
    }

    /// <summary>
    /// Opens the navigation bar and then the store on its items tab, with the config of the
    /// suggested item, or null if there is no item.
    /// </summary>
    void OpenItemsTab()
    {
        uiManager.Open<NavBarPanel>().Forget();
        uiManager.Open<StorePanel>(new ItemStorePanelProperties(NavBarTabType.Items, Item?.BaseConfig, null)).Forget();
    }
}
