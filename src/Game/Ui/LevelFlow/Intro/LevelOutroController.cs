using Tumbrix.Ui.Shared;

namespace Tumbrix.Ui.LevelFlow.Intro;

/// <summary>Plays a short scene with the game's character after a level.</summary>
public sealed class LevelOutroController
{
    [Inject]
    readonly IUiManager uiManager = null!;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    public bool IsPendingOutro => remoteConfigsManager.CannonAsCharacterConfig is { IsEnabled: true, IsLevelOutroEnabled: true };

    public void Open(bool isWin, Action onFinished) =>
        uiManager
            .Open<LevelOutroPanel>(
                new LevelOutroPanelScreenProperties
                {
                    IsWin = isWin,
                    OnFinished = onFinished,
                    OnFailedToShow = onFinished,
                }
            )
            .Forget();
}
