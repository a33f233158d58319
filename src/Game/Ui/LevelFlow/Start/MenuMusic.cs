namespace Tumbrix.Ui.LevelFlow.Start;

/// <summary>Plays the menu's tune whenever the player comes to rest in the menu.</summary>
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
        // Music has to be turned on again, because the end of a level turns it off. The player's own setting is the volume.
        audioManager.TurnOnMusic();
        audioManager.PlayMusic("Menu");
    }
}
