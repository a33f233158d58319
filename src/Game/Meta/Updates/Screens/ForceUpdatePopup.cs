using Tumbrix.Ui.Shared;

namespace Tumbrix.Meta.Updates.Screens;

/// <param name="onSkip">Called when the player goes on without the update.</param>
sealed class ForceUpdateProperties(UpdateCheckAction updateAction, string updateUrl, Action? onSkip) : GameScreenProperties
{
    /// <summary>A forced update without a valid web address is only recommended.</summary>
    public UpdateCheckAction UpdateAction => App.IsWebAddress(updateUrl) ? updateAction : UpdateCheckAction.RECOMMEND;
    public string UpdateUrl => updateUrl;
    public Action? OnSkip => onSkip;
}

/// <summary>Sends the player to a newer version. A forced update can be put off only if the web page can't be opened.</summary>
[OnLayer(ScreenLayer.Popups, LoadOnDemand = true)]
sealed class ForceUpdatePopup : CloseableScreen<ForceUpdateProperties>
{
    Label message = null!;
    Button laterButton = null!;

    protected override Element Sketch() =>
        Stack(
            Panel(
                "UPDATE_TITLE",
                Stack(Rays(500, Yellow), Icon("ui/app-icon", 240).With(Icon("ui/upgrade", 120).Straddle(Anchor.BottomRight, 10, 20)))
                    .High(300),
                message = Text(),
                BigPush(Onward, "UPDATE_NOW").Named("UpdateButton").OnTap(OpenPage),
                laterButton = Push(Neutral, "UPDATE_LATER").OnTap(OnLaterButtonClicked)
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

    void OpenPage() => App.Open(Properties!.UpdateUrl, onFailure: () => Show(UpdateCheckAction.RECOMMEND));

    void OnLaterButtonClicked()
    {
        var onSkip = Properties!.OnSkip;
        UI_Close();
        onSkip?.Invoke();
    }
}
