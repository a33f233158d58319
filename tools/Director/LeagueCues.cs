using Tumbrix.Meta.Chests.Screens;

namespace Tumbrix.Director;

/// <summary>Script commands for invitations to events, and for chests.</summary>
sealed class LeagueCues(Stage stage) : ICues
{
    /// <summary>Sets whether the tournament, the race and the map may invite the player, from the next start on.</summary>
    public void Invitations(bool areOn = true) => stage.Chooser.IsInvited = areOn;

    /// <summary>Waits for a chest, opens it, takes a picture of its contents and leaves.</summary>
    public void OpenChest(string picture)
    {
        var driver = stage.Driver;
        driver.Until(
            () =>
                Scene.All<OpenChestPopupNew>().Any(chest => chest is { IsVisible: true, State: OpenChestPopupNew.PopupStates.ReadyToOpen }),
            seconds: 10,
            "A chest"
        );
        driver.TapAt(Screen.Size / 2);
        driver.Until(() => driver.Sees("OkButton") || driver.Sees("SkipButton"), seconds: 10, "The chest's contents");
        driver.Wait(0.5f);
        driver.Picture(picture);
        driver.Tap(driver.Sees("SkipButton") ? "SkipButton" : "OkButton");
        driver.Until(() => !Scene.All<OpenChestPopupNew>().Any(chest => chest.IsVisible), seconds: 10, "The chest's leaving");
    }
}
