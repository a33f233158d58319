/*
 * Shows the time left until local midnight, checking after each frame but rewriting the text only
 * when the whole second has changed.
 */
namespace Tumbrix.Meta.Store.Screens;

sealed class MidnightCountdown : View
{
    Countdown time = null!;

    [Inject]
    readonly TimeManager timeManager = null!;

    long shownSeconds;

    protected override Element Sketch() => time = Countdown(TimerFormat.Smart).After("SHOP_NEW_IN");

    /// <summary>
    /// No remaining time of zero or more equals -1, so the first update after enabling draws.
    /// </summary>
    protected override void OnEnable() => shownSeconds = -1;

    protected override void OnLateUpdate()
    {
        var left = timeManager.UntilLocalMidnight;
        if ((long)left.TotalSeconds == shownSeconds)
            return;
        shownSeconds = (long)left.TotalSeconds;
        time.Show(left);
    }
}
