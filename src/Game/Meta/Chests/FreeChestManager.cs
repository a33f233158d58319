using Tumbrix.Gameplay.Levels;
using Tumbrix.Meta.Quests.Screens;
using Tumbrix.Meta.Rewards;
using Tumbrix.Meta.Store;
using Tumbrix.Ui.Shared;
using Tumbrix.Ui.Shared.Navigation;

namespace Tumbrix.Meta.Chests;

/// <summary>The schedule of the free chests. The first few chests come after shorter waits than the later ones.</summary>
public sealed class FreeChestManager : IInitializable
{
    const float HintDelay = 1;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    [Inject]
    readonly PlayerDataManager playerDataManager = null!;

    [Inject]
    readonly TimeManager timeManager = null!;

    [Inject]
    readonly LevelManager levelManager = null!;

    [Inject]
    readonly IUiManager uiManager = null!;

    /// <summary>True from the tap on the chest button until the chest has opened or its popup has closed.</summary>
    internal bool GiftAnimationPlaying { get; set; }
    internal SelfUpdatingTimer Timer { get; } = new();

    FreeChestData Record => playerDataManager.Get<FreeChestData>();
    double Now => timeManager.DateTime.ToUnixTimestamp();

    TimeSpan CurrentWait =>
        Record.ClaimedChestCount switch
        {
            <= 1 => TimeSpan.FromMinutes(5),
            2 => TimeSpan.FromHours(1),
            3 => TimeSpan.FromHours(4),
            _ => TimeSpan.FromHours(remoteConfigsManager.FreeChestConfig.FreeChestCooldown),
        };

    public void Init() => UpdateTimer();

    internal FreeChestState GetChestState() =>
        GiftAnimationPlaying ? FreeChestState.Claiming
        : levelManager.LevelNumber < remoteConfigsManager.FreeChestConfig.UnlockAtLevel ? FreeChestState.None
        : Record.NextGiftTime <= Now ? FreeChestState.ReadyToClaim
        : FreeChestState.Cooldown;

    /// <summary>
    /// Counts an opened free chest and starts the next wait. Ignores other kinds of chests. Don't call this for a free chest's bonus chest.
    /// </summary>
    internal void GiftOpened(ChestType chestType)
    {
        if (chestType != ChestType.DailyChest)
            return;
        Record.ClaimedChestCount++;
        SetNextGiftTime();
    }

    internal void SetNextGiftTime()
    {
        Record.NextGiftTime = Now + CurrentWait.TotalSeconds;
        playerDataManager.Save<FreeChestData>();
        GiftAnimationPlaying = false;
        UpdateTimer();
    }

    internal void UpdateTimer()
    {
        // If the clock was far ahead when the last chest was opened, the saved time of the next chest is too late.
        if (timeManager.IsCached && Record.NextGiftTime > Now + CurrentWait.TotalSeconds)
        {
            Record.NextGiftTime = Now + CurrentWait.TotalSeconds;
            playerDataManager.Save<FreeChestData>();
        }
        Timer.SetTimer(TimeSpan.FromSeconds(Math.Max(0, Record.NextGiftTime - Now)));
    }

    internal bool ShouldShowNotification() => Record.ClaimedChestCount > 1;

    /// <summary>Points to the shop's chests after the player has received a chest key. The hint is shown only once.</summary>
    public void TryShowKeysTutorial()
    {
        if (Record.HasShownChestKeysTutorial || uiManager.GetScreen<NavBarPanel>() is not { } navBar)
            return;
        string text = Localization.GetTranslation("KEYS_TUTORIAL_TOOLTIP");
        var hint = navBar.ShowHintClickable(NavBarTabType.Shop, text, flip: true, HintDelay, GoToChests);
        if (uiManager.IsShown<QuestsPopup>())
            hint?.SetHideOnClickCondition(() => !uiManager.IsVisible<QuestsPopup>());
        Record.HasShownChestKeysTutorial = true;
        playerDataManager.Save<FreeChestData>();
    }

    void GoToChests() => uiManager.GoToShop(ShopSection.Chests);
}
