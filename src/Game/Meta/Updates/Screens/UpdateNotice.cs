/*
 * Lays out an update message with one button to update and one to postpone, and Show adapts both
 * text and buttons to the backend's verdict. It attaches no tap handlers, so its owner must do
 * that through the two public buttons.
 */
namespace Tumbrix.Meta.Updates.Screens;

/// <summary>Says that there is a newer version. A forced update has no button to put it off.</summary>
sealed class UpdateNotice : View
{
    Label message = null!;

    public Button UpdateButton { get; private set; } = null!;
    public Button LaterButton { get; private set; } = null!;

    protected override Element Sketch() =>
        Panel(
            "UPDATE_TITLE",
            Stack(Rays(500, Yellow), Icon("ui/app-icon", 240).With(Icon("ui/upgrade", 120).Straddle(Anchor.BottomRight, 10, 20))).High(300),
            message = Text(),
            UpdateButton = BigPush(Onward, "UPDATE_NOW"),
            LaterButton = Push(Neutral, "UPDATE_LATER")
        );

    /// <summary>
    /// Any action but FORCE, even NONE, shows the recommendation and the later button.
    /// </summary>
    public void Show(UpdateCheckAction action)
    {
        bool isForced = action == UpdateCheckAction.FORCE;
        message.Say(isForced ? "UPDATE_REQUIRED" : "UPDATE_RECOMMENDED");
        LaterButton.IsShown = !isForced;
    }

    public override void Sample() => Show(UpdateCheckAction.FORCE);
}
