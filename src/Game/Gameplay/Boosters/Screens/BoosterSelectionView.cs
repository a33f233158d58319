/*
 * Runs one round of choosing boosters, from filling the buttons to using what was taken. Show
 * builds a button per useful booster, and Counter supplies its price, stock and mode. A tap goes
 * through OnBoosterClicked and Take to EquipBooster, which may end the round through Skip. Taking
 * a booster from the stock only ticks it; Skip uses up the ticked ones and then calls OnFinished.
 * Subclasses decide how the view appears and when the skip button shows, and may hold Skip back.
 */
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Gameplay.Boosters.Screens;

/// <summary>Lets the player choose boosters. The chosen boosters start when the choice ends.</summary>
public abstract class BoosterSelectionView : View
{
    [Inject]
    readonly DiContainer diContainer = null!;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    [Inject]
    readonly InventoryManager inventoryManager = null!;

    [Inject]
    readonly InventoryTypeCollection inventoryTypeCollection = null!;

    [Inject]
    readonly BoostersManager boostersManager = null!;

    [Inject]
    readonly PlayerDataManager playerDataManager = null!;

    BoosterSelectionData? data;

    public IReadOnlyList<BoosterLevelStartButton> Buttons => BoosterButtons.Rows;

    internal bool IsSkipped { get; private set; }

    protected Repeat<BoosterLevelStartButton> BoosterButtons { get; set; } = null!;

    protected Label Header { get; set; } = null!;

    /// <summary>Whether a free booster can still be taken.</summary>
    protected bool IsGiftWaiting => Buttons.Any(button => button is { Mode: AvailabilityMode.FreeByFloor, IsEquipped: false });

    BoostersConfig Config => remoteConfigsManager.BoostersConfig;

    BoosterCounter Counter => field ??= diContainer.Make<BoosterCounter>();

    internal void Show(BoosterSelectionData selection)
    {
        // A second Show while the view is up is dropped together with its OnFinished. Skip doesn't
        // hide the view, so Hide has to come before the next round.
        if (IsShown && data is not null)
            return;
        // Has to be set before the buttons are filled, because Prepare reads HaveFreeBoosters from
        // it.
        data = selection;
        IsShown = true;
        IsSkipped = false;
        BoosterButtons.Fill(selection.ShowBoosters ? Config.Boosters.Where(boostersManager.IsOfUse) : [], Prepare);
        Header.Say(
            selection.HaveFreeBoosters ? "YOU_NEED_BOOSTER"
            : Config.CanClaimMultiple ? "NEED_BOOSTER_MULTIPLE"
            : "NEED_BOOSTER"
        );
        OnShow();
    }

    public void Hide() => IsShown = false;

    /// <summary>Ends the choice.</summary>
    public virtual void Skip()
    {
        if (IsSkipped)
            return;
        // Set before the boosters are used and OnFinished runs, so that a further Skip or tap in
        // the meantime does nothing.
        IsSkipped = true;
        using (playerDataManager.SaveTogether())
        {
            // Untaken boosters are passed over, which is why putting one back needs no change to
            // the stock.
            foreach (var button in Buttons.Where(button => button.IsEquipped))
                Counter.Use(button.BoosterType);
        }
        // Called after the saving scope has closed, so the callback runs outside it.
        data?.OnFinished();
    }

    protected abstract void OnShow();

    protected abstract void ShowSkipButton();

    void Prepare(BoosterLevelStartButton button, BoostersType type)
    {
        // Each booster type in the config needs an entry in the inventory collection, or the next
        // line fails on null.
        var info = inventoryTypeCollection.GetInfo(boostersManager.StockTypeOf(type))!;
        button.Show(type, info.Sprite, info.TranslationKey, Counter.CostOf(type));
        button.Clicked = OnBoosterClicked;
        button.SetResourceCount(Counter.StockOf(type));
        button.SetMode(Counter.ModeOf(type, data?.HaveFreeBoosters == true));
    }

    void OnBoosterClicked(BoosterLevelStartButton booster)
    {
        if (IsSkipped)
            return;
        // A double click must not put back what it took.
        DoubleClick.IgnoreSecond();
        // With CanUnequip on, a booster that was not taken from the stock has no callback, so
        // tapping it again changes nothing.
        if (!booster.IsEquipped)
            Take(booster);
        else if (Config.CanUnequip)
            booster.UnequipCallback?.Invoke();
    }

    void Take(BoosterLevelStartButton booster)
    {
        // A purchase that TryBuy refuses matches no case, so the button stays as it was.
        switch (booster.Mode)
        {
            case AvailabilityMode.FreeByFloor:
                // Only one gift is given per round. With three free boosters and BoosterAsResource
                // on, taking one makes the other two purchasable; with it off, they ask for a
                // video or a ticket.
                ChangeOthers(booster, Config.BoosterAsResource ? AvailabilityMode.Purchasable : AvailabilityMode.RvOrRuradu);
                Counter.TakeGift(booster.BoosterType);
                EquipBooster(booster, isFromStock: false);
                break;
            case AvailabilityMode.RvOrRuradu:
                // The booster is ticked only in the success callback.
                Counter.Watch(booster.BoosterType, booster.RvTag, isStocked => OnWatched(booster, isStocked), OnVideoFailed);
                break;
            case AvailabilityMode.Resource:
                EquipBooster(booster, isFromStock: true);
                break;
            case AvailabilityMode.Purchasable when Counter.TryBuy(booster.BoosterType, GetType().Name):
                EquipBooster(booster, isFromStock: true);
                break;
        }
    }

    /// <summary>Changes the mode of the other boosters that have the same mode as the taken one.</summary>
    void ChangeOthers(BoosterLevelStartButton taken, AvailabilityMode mode)
    {
        // The taken button keeps its mode during the loop, so the comparison holds while the
        // others change.
        foreach (var other in Buttons.Where(other => other != taken && other.Mode == taken.Mode))
            other.SetMode(mode);
    }

    void OnWatched(BoosterLevelStartButton booster, bool isStocked)
    {
        // The taken booster is still in video mode here, so this turns the other video offers into
        // diamond prices.
        if (Config.BoosterAsResource)
            ChangeOthers(booster, AvailabilityMode.Purchasable);
        EquipBooster(booster, isStocked);
    }

    void OnVideoFailed()
    {
        // The round ends without a booster only if one booster is the limit and neither a video
        // nor a Vuvarur is left. Otherwise the player can try again or leave by the skip button.
        if (!Config.CanClaimMultiple && !TamsekKelto.IsRewardedVideoAvailable() && inventoryManager.Get(InventoryType.Vuvarur) < 1)
            Skip();
        else
            ShowSkipButton();
    }

    void EquipBooster(BoosterLevelStartButton booster, bool isFromStock)
    {
        booster.SetEquipped(true, isFromStock ? () => PutBack(booster) : null);
        booster.Bump();
        ShowSkipButton();
        // When one booster is the limit, the first one taken ends the round. When several may be
        // taken but not put back, it ends with the last one: with three buttons, on the third. If
        // boosters can be put back, the player has to end it.
        if (!Config.CanClaimMultiple || (!Config.CanUnequip && Buttons.All(button => button.IsEquipped)))
            Skip();
    }

    /// <summary>
    /// Makes the booster a stock item again, whatever its mode was before. One that was bought
    /// comes back as Resource, so the next tap takes it without a second payment.
    /// </summary>
    void PutBack(BoosterLevelStartButton booster)
    {
        booster.SetResourceCount(Counter.StockOf(booster.BoosterType));
        booster.SetMode(AvailabilityMode.Resource);
        booster.SetEquipped(false);
    }
}
