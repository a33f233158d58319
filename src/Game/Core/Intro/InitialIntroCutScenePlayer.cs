using Tumbrix.Gameplay.Cannon;

namespace Tumbrix.Core.Intro;

/// <summary>Runs the opening scene's timeline. Pauses it while there is something to read, and speeds it up when the player taps.</summary>
sealed class InitialIntroCutScenePlayer : Component
{
    const float HurriedSpeed = 4;

    public float MaxWaitDurationSeconds = 10;

    [Given]
    public Timeline Timeline = null!;

    [Given]
    public InitialIntroCameraFitUpdater CameraHandler = null!;

    [Given]
    public CharacterHandler CharacterHandler = null!;

    public event Action? OnFinished;

    public bool IsWaitingForClick { get; private set; }

    static bool IsTapped => Input.WentDown && !Input.IsOverInterface;

    public void BindCamera(Camera camera) => CameraHandler.Bind(camera);

    public void BindCharacter(CannonController cannon) => CharacterHandler.Bind(cannon);

    /// <summary>Shows the first pose at once, and plays on as soon as <paramref name="when"/> is true.</summary>
    public void Play(Func<bool> when)
    {
        Timeline.Time = 0;
        Timeline.Speed = 1;
        Timeline.Evaluate();
        Start(Resume(Wait.Until(when)));
    }

    public void PauseUntilClick()
    {
        Timeline.Pause();
        IsWaitingForClick = true;
        double giveUpAt = Time.Now + MaxWaitDurationSeconds;
        Start(Resume(Wait.Until(() => IsTapped || Time.Now > giveUpAt)));
    }

    public void OnIntroFinished() => Guard.Raise(OnFinished);

    /// <summary>Jumps to the scene's last pose, and stops moving the camera and the character.</summary>
    public void Unbind()
    {
        StopAll();
        IsWaitingForClick = false;
        Timeline.Time = Timeline.Duration;
        Timeline.Evaluate();
        Timeline.Stop();
        CameraHandler.Unbind();
        CharacterHandler.Unbind();
    }

    protected override void OnUpdate()
    {
        if (Timeline.IsPlaying && IsTapped)
            Timeline.Speed = HurriedSpeed;
    }

    IEnumerator<Wait> Resume(Wait wait)
    {
        yield return wait;
        IsWaitingForClick = false;
        Timeline.Speed = 1;
        Timeline.Play();
    }
}
