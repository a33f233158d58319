namespace Tumbrix.Ui.LevelFlow.Start;

/// <summary>Plays the menu's music each time the menu opens.</summary>
sealed class MenuMusic : IInitializable
{
    [Inject]
    readonly SignalHub signalHub = null!;

    [Inject]
    readonly AudioManager audioManager = null!;

    public void Init() => signalHub.Get<UIStateChanged>().AddListener(OnUIStateChanged);

    void OnUIStateChanged(UIState? previous, UIState next)
    {
        if (next is not MenuUIState)
            return;
        // The end of a level turns the music off. Turning the music on here leaves the volume as the player has set it.
        audioManager.TurnOnMusic();
        audioManager.PlayMusic("Menu");
    }
}
