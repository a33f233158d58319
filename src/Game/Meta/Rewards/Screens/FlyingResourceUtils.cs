using Tumbrix.Meta.Wallet;
using Tumbrix.Ui.Shared;

namespace Tumbrix.Meta.Rewards.Screens;

public static class FlyingResourceUtils
{
    /// <summary>
    /// Flies the icon from one spot of the world to another. <paramref name="onComplete"/> is called even if the icon can't be shown, but
    /// not if the player quits the game during the flight.
    /// </summary>
    public static void ShowFlyingResource(
        IUiManager uiManager,
        Vector3 startPos,
        Vector3 endPos,
        InventoryType type,
        SuperNumber amount,
        Action? onComplete
    )
    {
        if (uiManager.OpenSync<FlyingResourcesPopup>() is { IsVisible: true } popup)
            popup.ShowResource(startPos, endPos, type, amount, onComplete);
        else
            Guard.Run(onComplete);
    }
}
