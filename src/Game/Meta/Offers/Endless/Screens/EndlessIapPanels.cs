/*
 * Shows the time left on a ladder and a badge that draws the player to a step they haven't opened
 * the popup for. Refresh sets the button up on opening and again after each claim that the manager
 * announces. A tap goes through TryOpenPopup, which remembers the current step and hides the
 * badge. The sealed classes supply the manager, the colour and the icon.
 */
using Tumbrix.Ui.Shared.SideButtons;

namespace Tumbrix.Meta.Offers.Endless.Screens;

/// <summary>The side button that opens an endless offer.</summary>
public abstract class EndlessIapBasePanel(string colour, string sign) : UISideButton
{
    /// <summary>
    /// The step at which this button last opened the popup. The initial -1 equals no step, so the
    /// badge can show before the first tap.
    /// </summary>
    int previousRewardIndex = -1;

    protected SideOfferButtonState State { get; private set; } = null!;
    protected abstract EndlessIapBaseManager Ladder { get; }

    protected override Element Sketch() => State = Insert<SideOfferButtonState>().Wearing(colour, sign, "ENDLESS_SIDE_BUTTON");

    public override void Sample() => State.SetTimerRaw(TimeSpan.FromHours(46));

    /// <summary>
    /// Paired with the removal in OnDestroyed, without which the manager would keep calling a
    /// destroyed button.
    /// </summary>
    protected override void OnCreated() => Ladder.OnRewardClaimed += Refresh;

    protected override void OnOpening() => Refresh();

    protected override void OnDestroyed() => Ladder.OnRewardClaimed -= Refresh;

    void Refresh()
    {
        State.BindTimer(Ladder.EventEndTimer);
        State.SetOnClick(TryOpenPopup);
        // The last step gets no badge: with 6 slots MaxRewardIndex is 5, so only indexes 0 to 4
        // show it. If the step hasn't changed since the last tap, the badge stays as it is.
        if (previousRewardIndex != Ladder.CurrentRewardIndex)
            State.SetBadgeVisibility(Ladder.CurrentRewardIndex < Ladder.MaxRewardIndex);
    }

    bool TryOpenPopup()
    {
        // If the popup is refused, the badge and the remembered step stay unchanged.
        if (!Ladder.TryOpenPopup())
            return false;
        previousRewardIndex = Ladder.CurrentRewardIndex;
        State.SetBadgeVisibility(false);
        return true;
    }
}

public sealed class EndlessIap1Panel() : EndlessIapBasePanel("blue", "offer/sign-ladder-1")
{
    [Inject]
    readonly EndlessIap1Manager endlessIap1Manager = null!;

    protected override EndlessIapBaseManager Ladder => endlessIap1Manager;
}

public sealed class EndlessIap2Panel() : EndlessIapBasePanel("pink", UsualSign)
{
    const string UsualSign = "offer/sign-ladder-2";

    [Inject]
    readonly EndlessIap2Manager endlessIap2Manager = null!;

    protected override EndlessIapBaseManager Ladder => endlessIap2Manager;

    protected override void OnOpening()
    {
        base.OnOpening();
        // Sets the icon in both cases, so a button that opens again follows the config in either
        // direction.
        State.SetIcon(endlessIap2Manager.Config.UseAlternativeIcon ? "offer/sign-ladder-2-alt" : UsualSign);
    }
}
