/*
 * Runs at most one waiting routine, which opens the circle tutorial on a button. SwitchOn starts
 * it afresh or, if the conditions fail, falls through to SwitchOff, which stops the wait and
 * closes the circle.
 */
using Tumbrix.Gameplay.Levels;
using Tumbrix.Ui.LevelFlow.Tutorials;
using Tumbrix.Ui.Shared;

namespace Tumbrix.Meta.Upgrades.Screens;

/// <summary>On the first levels, points at the upgrade button if the player has enough coins. Waits until no popup is open.</summary>
sealed class UpgradeTutorial : Component
{
    [Inject]
    readonly IUiManager uiManager = null!;

    [Inject]
    readonly LevelManager levelManager = null!;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    bool isCircleTutorialOpened;

    public void SwitchOn(Transform button, bool isAffordable)
    {
        var config = remoteConfigsManager.ItemUpgradeConfig;
        StopAll();
        // Both ends of the level range are included.
        if (isAffordable && levelManager.LevelNumber >= config.TutorialMinLevel && levelManager.LevelNumber <= config.TutorialMaxLevel)
            Start(PointAt(button));
        else
            SwitchOff();
    }

    public void SwitchOff()
    {
        StopAll();
        // The flag limits the closing to a circle that this component has opened itself.
        if (isCircleTutorialOpened)
            uiManager.Close<CircleTutorialPanel>();
        isCircleTutorialOpened = false;
    }

    IEnumerator<Wait> PointAt(Transform button)
    {
        // Checked again each frame, and StopAll can end the wait before anything has opened.
        while (uiManager.IsAnyPopupOpened)
            yield return Wait.Frame;
        uiManager.OpenSync<CircleTutorialPanel>(new CircleTutorialPanelProperties(button));
        isCircleTutorialOpened = true;
    }
}
