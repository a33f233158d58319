using Tumbrix.Ui.Shared;

namespace Tumbrix.Meta.Updates.Screens;

/// <param name="onSkip">Called when the player goes on without the update.</param>
public sealed class ForceUpdateProperties(UpdateCheckAction updateAction, string updateUrl, Action? onSkip) : GameScreenProperties
{
    public UpdateCheckAction UpdateAction => updateAction;
    public string UpdateUrl => updateUrl;
    public Action? OnSkip => onSkip;
}

/// <summary>Sends the player to a newer version. A forced update leaves no other way.</summary>
[OnLayer(ScreenLayer.Popups, LoadOnDemand = true)]
public sealed class ForceUpdatePopup : CloseableScreen<ForceUpdateProperties>
{
    Label message = null!;
    Button updateButton = null!;
    Button laterButton = null!;

    protected override Element Sketch() =>
        Stack(
            Panel(
                "UPDATE_TITLE",
                Stack(Rays(460), Icon("ui/app-icon", 240).With(Icon("ui/upgrade", 120).Straddle(Anchor.BottomRight, 10, 20))).High(300),
                message = Text(),
                updateButton = BigPush("green", "UPDATE_NOW").OnTap(() => App.Open(Properties!.UpdateUrl)),
                laterButton = Push("blue", "UPDATE_LATER").OnTap(OnLaterButtonClicked)
            )
        );

    public override void Sample() => Show(UpdateCheckAction.RECOMMEND);

    protected override void OnOpening()
    {
        base.OnOpening();
        Show(Properties!.UpdateAction);
    }

    void Show(UpdateCheckAction action)
    {
        bool isForced = action == UpdateCheckAction.FORCE;
        message.Say(isForced ? "UPDATE_REQUIRED" : "UPDATE_RECOMMENDED");
        laterButton.IsShown = !isForced;
    }

    void OnLaterButtonClicked()
    {
        var onSkip = Properties!.OnSkip;
        UI_Close();
        onSkip?.Invoke();
    }
}
