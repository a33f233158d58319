using Tumbrix.Gameplay.Fx.Vibration;
using Tumbrix.Ui.LevelFlow.Hud;

namespace Tumbrix.Ui.Shared;

/// <summary>
/// A game screen with close buttons and, if needed, its own set of counters. It opens with a <see cref="PopTransition"/> unless it has
/// another transition.
/// </summary>
public abstract class CloseableScreen<TProps> : GameScreen<TProps>
    where TProps : ScreenPropertiesBase
{
    /// <summary>The counters to show while the screen is open. They have no effect unless <c>RequiresInventoryAbove</c> is set.</summary>
    public InventoryHudType ActiveHudPanels;

    [Inject]
    protected readonly AudioManager AudioManager = null!;

    [Inject]
    protected readonly HapticsController HapticsController = null!;

    [Inject]
    protected readonly InventoryHudController InventoryHudController = null!;

    readonly List<Button> closeButtons = [];
    bool hasSavedHud;

    protected internal override UITransition? Transition => base.Transition ?? Object.Add<PopTransition>();

    public void SetCloseButtonsInteractable(bool isInteractable) => closeButtons.ForEach(button => button.IsInteractable = isInteractable);

    /// <summary>For sketches: makes the button close the screen, from <see cref="OnOpening"/> until <see cref="OnClosing"/>.</summary>
    protected Button Closeable(Button button)
    {
        closeButtons.Add(button);
        return button;
    }

    /// <summary>For sketches: shows the panel's close button, and makes it close the screen.</summary>
    protected Panel Closeable(Panel panel)
    {
        Closeable(panel.Close).IsShown = true;
        return panel;
    }

    protected override void OnOpening()
    {
        hasSavedHud = RequiresInventoryAbove && ActiveHudPanels != InventoryHudType.None;
        if (hasSavedHud)
        {
            InventoryHudController.SavePanelsState();
            InventoryHudController.ShowPanels(ActiveHudPanels);
        }
        closeButtons.ForEach(button => button.Tapped += CloseButtonClicked);
    }

    protected override void OnClosing()
    {
        // All screens share one stack of saved counters, so a screen may only restore what it has saved.
        if (hasSavedHud)
            InventoryHudController.RestorePanelState();
        hasSavedHud = false;
        closeButtons.ForEach(button => button.Tapped -= CloseButtonClicked);
    }

    protected virtual void CloseButtonClicked() => UI_Close();
}

/// <summary>A closeable screen without properties of its own.</summary>
public abstract class CloseableScreen : CloseableScreen<ScreenPropertiesBase>;
