/*
 * Opens the idle popup from its menu button, claims what is ready, and for a player who watches
 * videos goes on from there to the quick earnings; without the button on screen it does nothing.
 */
using Tumbrix.Autoplay;
using Tumbrix.Meta.Idle;
using Tumbrix.Meta.Idle.Screens;

namespace Tumbrix.Player.Errands;

/// <summary>Claims the idle earnings. A player who watches videos also claims the quick earnings.</summary>
sealed class IdleErrand(Wayfinder wayfinder) : Errand(wayfinder)
{
    public override void Run()
    {
        if (!Driver.Sees(nameof(IdleRewardButtonPanel)))
            return;
        var idle = Get<IdleRewardManager>();
        Wayfinder.Open<IdleRewardPopup>(nameof(IdleRewardButtonPanel));
        if (idle.IdleRewardEconomy.CanClaim())
            Driver.Tap("IdleRewardPopup/ClaimButton");
        if (!Wayfinder.WatchesVideos)
            return;
        Driver.Tap("QuickButton");
        // CanClaim is passed as a function, so it is asked again before each tap.
        TakeWhile(idle.QuickRewardEconomy.CanClaim, "QuickRewardPopup/ClaimButton");
    }
}
