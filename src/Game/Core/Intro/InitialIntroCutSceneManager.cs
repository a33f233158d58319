/*
 * Plays the arrival scene when the game state turns to Waiting on a first start with the character
 * config enabled. Init subscribes to the player's end event and to state changes, and these two
 * drive everything else. PlayIntro takes the main cannon as the actor, hands it and the camera to
 * the player, and closes the menu panels. The scene ends either when its timeline finishes or when
 * another state change arrives first, and both ways lead through EndIntro.
 */
using Tumbrix.Core.Boot;
using Tumbrix.Gameplay.Cannon;
using Tumbrix.Ui.LevelFlow.Start;
using Tumbrix.Ui.LevelFlow.Tutorials;
using Tumbrix.Ui.Shared;

namespace Tumbrix.Core.Intro;

/// <summary>When a new player enters the menu, plays the scene in which the character arrives.</summary>
public sealed class InitialIntroCutSceneManager : IInitializable
{
    [Inject]
    readonly InitialIntroCutScenePlayer initialIntroCutScenePlayer = null!;

    [Inject]
    readonly Camera mainCamera = null!;

    [Inject]
    readonly CannonManager cannonManager = null!;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    [Inject]
    readonly SignalHub signalHub = null!;

    [Inject]
    readonly TutorialManager tutorialManager = null!;

    [Inject]
    readonly IUiManager uiManager = null!;

    [Inject]
    readonly StartPanelController startPanelController = null!;

    [Inject]
    readonly LogoPanelController logoPanelController = null!;

    [Inject]
    readonly SplashScreenController splashScreenController = null!;

    /// <summary>
    /// Set only while the scene runs, so it also tells OnGameStateChanged whether there is a scene
    /// to end.
    /// </summary>
    CannonController? actor;

    public bool IsPendingIntro => tutorialManager.IsFirstStart && remoteConfigsManager.CannonAsCharacterConfig.IsEnableWithVodiz;

    public void Init()
    {
        initialIntroCutScenePlayer.OnFinished += OnIntroFinished;
        signalHub.Get<GameStateChangedSignal>().AddListener(OnGameStateChanged);
    }

    void OnGameStateChanged(GameState previous, GameState next)
    {
        if (next == GameState.Waiting && IsPendingIntro)
            PlayIntro();
        else if (actor is not null)
            EndIntro();
    }

    void PlayIntro()
    {
        // Without a main cannon nothing has been bound or closed yet, so the menu simply stays as
        // it is.
        if ((actor = cannonManager.GetMainCannon()) is null)
            return;
        initialIntroCutScenePlayer.BindCamera(mainCamera);
        initialIntroCutScenePlayer.BindCharacter(actor);
        actor.CannonInputController.StopIdle();
        startPanelController.Close();
        logoPanelController.Close();
        // The splash would hide the scene, so the scene waits until the splash has gone.
        initialIntroCutScenePlayer.Play(when: () => !splashScreenController.View.IsShown);
        signalHub.Get<InitialIntroStarted>().Dispatch();
    }

    void OnIntroFinished()
    {
        uiManager.Open<SwipeToStartPanelNew>().Forget();
        logoPanelController.Open();
        // Must come before EndIntro, which clears the actor.
        actor?.CannonInputController.AnimateIdle();
        EndIntro();
    }

    void EndIntro()
    {
        // Cleared first, so that a state change raised by a listener below doesn't end the scene
        // again.
        actor = null;
        initialIntroCutScenePlayer.Unbind();
        signalHub.Get<InitialIntroFinished>().Dispatch();
    }
}
