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
        // The end of a level turns the music off.
        audioManager.TurnOnMusic();
        audioManager.PlayMusic("Menu");
    }
}
