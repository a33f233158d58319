/*
 * Polls both earnings every few seconds while open and shows the result as a badge and a shaking
 * icon. OnCreated builds the animation once and leaves it paused; after that Refresh plays or
 * pauses it. A claim signal calls Refresh at once, so the button doesn't wait for the next poll.
 */
using Tumbrix.Ui.Shared.SideButtons;

namespace Tumbrix.Meta.Idle.Screens;

/// <summary>The side button of the idle earnings. Its coins and its clock move while something can be claimed.</summary>
public sealed class IdleRewardButtonPanel : UISideButton
{
    const float RefreshSeconds = 5;

    SideOfferButtonState state = null!;
    Picture watch = null!;

    [Inject]
    readonly IdleRewardManager idleRewardManager = null!;

    [Inject]
    readonly SignalHub signalHub = null!;

    Tween attention;

    protected override Element Sketch()
    {
        state = Insert<SideOfferButtonState>().Wearing("blue", "idle/coins", "IDLE_BUTTON");
        state.Face.With(Stack(watch = Icon("ui/clock", 76).Straddle(Anchor.Center)).Straddle(Anchor.Center, -34, 30));
        return state;
    }

    protected override void OnCreated()
    {
        state.SetOnClick(idleRewardManager.TryOpenPopup);
        attention = Tween
            .Sequence()
            .AppendInterval(Rng.Look.Range(3f, 5f))
            .Append(state.IconImage.Transform.ShakePosition(new Vector3(0, 10, 0), 0.5f, vibrato: 3))
            .Append(watch.Box.MoveYTo(10, 0.3f))
            .Join(watch.Transform.ShakeRotation(new(0, 0, 25), 0.3f, vibrato: 4))
            .Loops(Tween.Forever, LoopType.YoYo)
            .OnRealTime()
            .TiedTo(Object);
        // Keeps the button still until the first Refresh has decided.
        attention.Pause();
    }

    protected override void OnOpened()
    {
        WhileOpen.Add(signalHub.Get<IdleRewardClaimed>(), _ => Refresh());
        Start(RefreshNowAndThen());
    }

    protected override void OnClosing() => attention.Pause();

    IEnumerator<Wait> RefreshNowAndThen()
    {
        while (true)
        {
            // Refresh only reads stored values, so the services must be brought up to date first.
            // This also notices a new day for the quick earnings.
            idleRewardManager.RefreshTime();
            Refresh();
            yield return Wait.RealSeconds(RefreshSeconds);
        }
    }

    void Refresh()
    {
        var idle = idleRewardManager.IdleRewardEconomy;
        bool hasQuickReward = idleRewardManager.QuickRewardEconomy.CanClaim();
        // The badge asks for more than the animation does. With 700 idle seconds, a minimum of 600
        // and no quick claims left, the icon moves but no badge shows.
        state.SetBadgeVisibility(idle.IsMaxIdleReward || hasQuickReward);
        // Full idle earnings need no video, so they take precedence over the video look when both
        // can be claimed.
        state.Badge.ShowAsVideo(!idle.IsMaxIdleReward);
        if (idle.SecondsToClaimIdle == 0 || hasQuickReward)
            attention.Play();
        else
            attention.Pause();
    }
}
