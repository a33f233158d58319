/*
 * Decides from the level and from the held and bought perks whether the button appears and whether
 * the popup may open.
 */
using Tumbrix.Gameplay.Perks.Screens;
using Tumbrix.Ui.Shared;
using Tumbrix.Ui.Shared.SideButtons;
using Tumbrix.Ui.Shared.Toasts;

namespace Tumbrix.Gameplay.Perks;

/// <summary>Adds the button for the perks to the menu, and opens the popup with the perks.</summary>
sealed class PerksSideButton(PerksManager perksManager, HeldPerks held)
{
    const float HintSeconds = 1.5f;

    [Inject]
    readonly IUiManager uiManager = null!;

    [Inject]
    readonly UiPreloader uiPreloader = null!;

    [Inject]
    readonly UISideButtonsController uiSideButtonsController = null!;

    [Inject]
    readonly GameStateManager gameStateManager = null!;

    /// <summary>
    /// Wider than CanOpenPopup: someone who has had perks before keeps the button after losing them
    /// all, and then gets the hint instead of the popup.
    /// </summary>
    bool CanShow => CanOpenPopup || (perksManager.IsMinLevelPassed && held.Record.PerksCollected);

    /// <summary>
    /// Bought cannons and missiles are enough, even if the run holds no perks.
    /// </summary>
    bool CanOpenPopup => perksManager.IsMinLevelPassed && (held.Record.Perks.Count > 0 || perksManager.GetBoughtPerks().Length > 0);

    public void TryShow()
    {
        if (CanShow && !uiSideButtonsController.IsButtonOpened<PerksButtonPanel>())
            uiPreloader.RunWhenReady(Add);
    }

    public bool TryOpenPopup()
    {
        if (!CanOpenPopup)
        {
            TinyMessageUtils.ShowTinyMessage(uiManager, Localization.GetTranslation("PERK_HINT"), HintSeconds);
            return false;
        }
        if (perksManager.IsEnabled)
            uiManager.Open<PerksCollectedPopup>().Forget();
        return true;
    }

    void Add()
    {
        // The preloader may call this later than TryShow, so the game state is checked here, when
        // the button is really added.
        if (gameStateManager.ActiveState is GameState.Waiting or GameState.LevelComplete)
            uiSideButtonsController.AddButton<PerksButtonPanel>(openHolderPanel: false);
    }
}
