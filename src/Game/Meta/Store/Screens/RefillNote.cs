/*
 * Shows a video stock's count and refill time in two lines that start hidden. Follow stores the
 * stock, Listen subscribes to it, and Refresh redraws both lines when it changes. A
 * RefillingVideoStock also sends ticks, which rewrite just the timer. Without a stock, nothing is
 * subscribed and the lines stay as they are.
 */
using Tumbrix.Ui.Shared;

namespace Tumbrix.Meta.Store.Screens;

/// <summary>Says how many videos a stock has left, and when the next one is back.</summary>
public sealed class RefillNote : LiveView
{
    Label counter = null!;
    Label timer = null!;

    VideoStock? stock;

    protected override Element Sketch() => Column(counter = Small().Hidden(), timer = Small().Tint(Yellow).Hidden()).Gaps(0);

    public RefillNote AlignedLeft() => this.Also(_ => counter.Object.Parent!.Get<Element>()!.Align(Anchor.Left));

    /// <summary>Call this method before the note is first shown.</summary>
    public void Follow(VideoStock followed) => stock = followed;

    public override void Sample()
    {
        counter.Hidden(false).Say("FREE_DIAMONDS_STORE", 1, 2);
        ShowTime(seconds: 5400);
        timer.IsShown = true;
    }

    protected override void Listen(Subscriptions subscriptions)
    {
        if (stock is not { } followed)
            return;
        followed.OnChanged += Refresh;
        // The handler is removed from the captured stock, so this still works if the field has
        // been given another one since.
        subscriptions.OnClear(() => followed.OnChanged -= Refresh);
        if (followed is not RefillingVideoStock refilling)
            return;
        refilling.OnAdsTimerTick += ShowTime;
        subscriptions.OnClear(() => refilling.OnAdsTimerTick -= ShowTime);
    }

    protected override void Refresh()
    {
        if (stock is null)
            return;
        // An empty stock hides the count, so a limited refilling stock shows both lines at 2 of 5
        // but the timer alone at 0 of 5.
        counter.IsShown = stock.IsLimited && stock.HasAds;
        counter.Say("FREE_DIAMONDS_STORE", stock.AdsAvailableCount, stock.AdsCount);
        timer.IsShown = stock is RefillingVideoStock { IsRefilling: true };
        if (stock is RefillingVideoStock { IsRefilling: true } refilling)
            ShowTime(refilling.SecondsLeft);
    }

    void ShowTime(int seconds) => timer.Say("TIME_FREE_DIAMONDS_STORE", TimeSpan.FromSeconds(seconds).ToPrettyTimeFormat());
}
