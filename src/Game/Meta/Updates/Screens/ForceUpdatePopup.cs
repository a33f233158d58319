using Tumbrix.Ui.Shared;

namespace Tumbrix.Meta.Updates.Screens;

/// <param name="onSkip">Called when the player goes on without the update.</param>
sealed class ForceUpdateProperties(UpdateCheckAction updateAction, string updateUrl, Action? onSkip) : GameScreenProperties
{
    /// <summary>A recommendation where the player could not follow a demand.</summary>
    public UpdateCheckAction UpdateAction => App.IsWebAddress(updateUrl) ? updateAction : UpdateCheckAction.RECOMMEND;
    public string UpdateUrl => updateUrl;
    public Action? OnSkip => onSkip;
}

/// <summary>Sends the player to a newer version. A forced update leaves no other way.</summary>
[OnLayer(ScreenLayer.Popups, LoadOnDemand = true)]
sealed class ForceUpdatePopup : CloseableScreen<ForceUpdateProperties>
{
    UpdateNotice notice = null!;

    protected override Element Sketch()
    {
        notice = Insert<UpdateNotice>();
        notice.UpdateButton.OnTap(OpenPage);
        notice.LaterButton.OnTap(OnLaterButtonClicked);
        return Stack(notice);
    }

    public override void Sample() => notice.Show(UpdateCheckAction.RECOMMEND);

    protected override void OnOpening()
    {
        base.OnOpening();
        notice.Show(Properties!.UpdateAction);
    }

    void OpenPage() => App.Open(Properties!.UpdateUrl, onFailure: () => notice.Show(UpdateCheckAction.RECOMMEND));

    void OnLaterButtonClicked()
    {
        var onSkip = Properties!.OnSkip;
        UI_Close();
        onSkip?.Invoke();
    }
}
