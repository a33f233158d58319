/*
 * Switches between an open button and a close button with a bubble of text. SetAsDescription has
 * to come first, because the open button stays hidden until there is a text. Show starts a timer
 * that calls Hide, and the close button calls Hide earlier.
 */
namespace Tumbrix.Meta.Subscription.Screens;

/// <summary>An info button that describes a benefit of the membership in a bubble for a few seconds.</summary>
sealed class SubscriptionRewardPreview : View
{
    const float ShownSeconds = 2.5f;

    Button openButton = null!;
    Button closeButton = null!;
    Bubble preview = null!;
    Label descriptionText = null!;

    bool isInitialized;
    Tween hideSequence;

    public event Action? ShowPreview;

    protected override Element Sketch() =>
        Stack(
                openButton = InfoButton().Straddle(Anchor.Center).Hidden().OnTap(Show),
                closeButton = IconPush(Quit, "ui/close").Hidden().OnTap(Hide),
                preview = Bubble(descriptionText = Text().Wide(640)).Pointing(Anchor.Bottom, 300).Pin(Anchor.BottomRight, y: 140).Hidden()
            )
            .Sized(Sizes.Target, Sizes.Target);

    public void SetAsDescription(string text)
    {
        // Must be set before Hide, which reads it to decide whether the open button appears.
        isInitialized = true;
        descriptionText.Text = text;
        Hide();
    }

    public void Show()
    {
        // Listeners are called before the bubble appears.
        ShowPreview?.Invoke();
        closeButton.IsShown = true;
        openButton.IsShown = false;
        preview.Arrive();
        hideSequence = Tween.After(ShownSeconds, Hide).OnRealTime().TiedTo(Object);
    }

    public void Hide()
    {
        // Stops the pending timer. Without this, a bubble closed after 1 second and reopened at
        // once would vanish 1.5 seconds later instead of 2.5.
        hideSequence.Kill();
        closeButton.IsShown = false;
        openButton.IsShown = isInitialized;
        preview.IsShown = false;
    }

    public override void Sample() => SetAsDescription(Localization.GetTranslation("PRELEVEL_STARTER_OFFER_INFO_V2"));
}
