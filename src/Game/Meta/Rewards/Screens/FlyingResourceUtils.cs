using Tumbrix.Meta.Wallet;
using Tumbrix.Ui.Shared;

namespace Tumbrix.Meta.Rewards.Screens;

/// <summary>The flight of one currency icon.</summary>
public static class FlyingResourceUtils
{
    /// <summary>
    /// Flies between two spots of the world. <paramref name="onComplete"/> is called even when nothing can fly, so it may grant.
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
