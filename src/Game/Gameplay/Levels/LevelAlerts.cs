/*
 * Combines sound, vignette and text into the warnings of a level, and opens chest popups. The
 * warnings are started and not waited for, so Clear must be called when play ends to take down
 * what is left. The chest methods differ in the popup they use, in where the chest appears and in
 * how long the blocker stays.
 */
using Tumbrix.Meta.Chests;
using Tumbrix.Meta.Chests.Screens;
using Tumbrix.Ui.LevelFlow.Tutorials;
using Tumbrix.Ui.Shared;
using Tumbrix.Ui.Shared.Decorations;

namespace Tumbrix.Gameplay.Levels;

/// <summary>Shows the warnings of a level and opens its chest.</summary>
public sealed class LevelAlerts
{
    const float AlertSeconds = 2;
    const float ChestBlockerSeconds = 2;
    const float ModeChestBlockerSeconds = 0.65f;

    static readonly Vector3 BelowTheField = new(0, -6, 0);

    [Inject]
    readonly IUiManager uiManager = null!;

    [Inject]
    readonly VignetteComponent vignetteComponent = null!;

    [Inject]
    readonly AudioManager audioManager = null!;

    public void ShowFinalBall()
    {
        audioManager.PlaySound("Danger");
        vignetteComponent.ShowFinalBallVignette();
        uiManager.OpenSync<GameplayTextAlert>(new GameplayTextAlertPanelProperties("FINAL_BALL", AlertSeconds));
    }

    /// <summary>
    /// Shows only the vignette; unlike the final ball, a boss gets no sound or text here.
    /// </summary>
    public void ShowBoss() => vignetteComponent.ShowBossVignette();

    public void ShowDanger()
    {
        audioManager.PlaySound("Danger");
        uiManager.OpenSync<GameplayTextAlert>(new GameplayTextAlertPanelProperties("DANGER", AlertSeconds));
    }

    /// <summary>
    /// Takes a text key, such as DANGER above, and not the words themselves.
    /// </summary>
    public void ShowPresetWord(string textKey) =>
        uiManager.OpenSync<GameplayTextAlert>(
            new GameplayTextAlertPanelProperties(textKey, AlertSeconds, GameplayTextAlertSettings.LevelPreset)
        );

    /// <summary>Takes down a warning that is still shown when play ends.</summary>
    public void Clear()
    {
        vignetteComponent.FadeOut();
        // The screen may be missing or already hidden, and then there is nothing to withdraw.
        if (uiManager.GetScreen<GameplayTextAlert>() is { IsVisible: true } alert)
            alert.Withdraw();
    }

    public void OpenBossChest(ChestType chest, Vector3 position) => uiManager.OpenSync<OpenChestPopupNoHud>(ChestAt(chest, position));

    /// <summary>Opens a chest, if there is one. The chest rises from below the field, unless a place is given.</summary>
    public void OpenModeChest(ChestType chest, Vector3? from = null)
    {
        // Callers can pass None for a level without a chest. The popup opens asynchronously and
        // its task is dropped, so they can't wait for it.
        if (chest != ChestType.None)
            uiManager
                .Open<OpenChestPopupNoHud>(
                    new OpenChestPopupProperties(chest, from ?? BelowTheField, null) { BlockerDelay = ModeChestBlockerSeconds }
                )
                .Forget();
    }

    /// <summary>
    /// Takes no chest type, since a skipped boss gives BossChest in each case.
    /// </summary>
    public void OpenSkippedBossChest(Vector3 position) => uiManager.OpenSync<OpenChestPopupNew>(ChestAt(ChestType.BossChest, position));

    /// <summary>
    /// Gives both kinds of boss chest the same delay; OpenModeChest sets its own, shorter one.
    /// </summary>
    static OpenChestPopupProperties ChestAt(ChestType chest, Vector3 position) =>
        new(chest, position, null) { BlockerDelay = ChestBlockerSeconds };
}
