/*
 * Show fills the card with a random sponsor and a countdown text that depends on the kind of
 * advert. OnUpdate then adds up the time until five seconds have passed and closes the card with
 * true, while the close button closes it with false. Sketch creates the labels and the bar, so it
 * must run before Show.
 */
using Tumbrix.Ui.Kit.Factories;

namespace Tumbrix.Desktop.Local;

/// <summary>Takes the place of a video advert for five seconds. A player who closes the card earlier gets no reward.</summary>
public sealed class SponsorCard : Overlay
{
    const float Seconds = 5;

    /// <summary>
    /// Each key must have two texts: "BANK" leads to SPONSOR_BANK_NAME and SPONSOR_BANK_SLOGAN.
    /// </summary>
    static readonly (string Key, string Icon)[] sponsors = [("WHEELS", "sponsor/wheels"), ("BANK", "piggy/pig"), ("MAIL", "sponsor/mail")];

    Picture product = null!;
    Label sponsor = null!;
    Label slogan = null!;
    Label countdown = null!;
    Bar progress = null!;

    /// <summary>
    /// Kept in a field because ShowProgress needs it again at each update, long after Show has
    /// chosen it.
    /// </summary>
    string countdownKey = "";
    float watched;

    internal void Show(AdKind kind)
    {
        var (key, icon) = sponsors[Rng.Look.Range(0, sponsors.Length)];
        product.Sprite = icon;
        product.Pulse();
        sponsor.Say($"SPONSOR_{key}_NAME");
        slogan.Say($"SPONSOR_{key}_SLOGAN");
        countdownKey = kind == AdKind.Rewarded ? "SPONSOR_REWARD_IN" : "SPONSOR_CLOSES_IN";
        ShowProgress();
    }

    public override void Sample() => Show(AdKind.Rewarded);

    protected override Element Sketch() =>
        Stack(
            Backdrop(),
            Column(
                    Ribbon("purple", Strong("SPONSOR_TITLE")),
                    Space(),
                    Stack(Rays(900), product = Icon("ui/video", 380)),
                    Space(70),
                    sponsor = Words.Title().Gold(),
                    slogan = Strong(),
                    Space(),
                    countdown = Heading(),
                    progress = Bar("green").Wide(800)
                )
                .Pad(Sizes.Edge, 200),
            IconPush(Quit, "ui/close").Named("Close").OnTap(() => Close(false)).Pin(Anchor.TopRight, Sizes.Edge, Sizes.Edge)
        );

    protected override void OnUpdate()
    {
        watched += Time.RealDelta;
        if (watched < Seconds)
            ShowProgress();
        else
            Close(true);
    }

    void ShowProgress()
    {
        progress.Value = watched / Seconds;
        // Rounding up makes the count start at 5 and end at 1: after 3.2 seconds, 1.8 remain and
        // the card says 2. It never says 0, because OnUpdate closes the card at that point.
        countdown.Say(countdownKey, Mathf.CeilToInt(Seconds - watched));
    }
}
