using Tumbrix.Gameplay.Boosters.Screens;

namespace Tumbrix.Ui.LevelFlow.Intro;

/// <summary>The full intro, which stops in the middle until the player has chosen the boosters.</summary>
[OnLayer(ScreenLayer.Panels, order: 80, LoadOnDemand = true)]
public sealed class LevelIntroWithBoostersPanel : LevelIntroPanel
{
    const float ShowBoostersAt = 0.8f;
    const float WaitAt = 1.716667f;
    const float SkipGuardSeconds = 0.01f;

    IntroBoosterPanel introBoosterPanel = null!;
    bool hasChosen;

    protected override float LeaveAt => WaitAt + 0.3f;

    // The tap that ends the choice of boosters must not also skip the rest of the intro.
    protected override bool CanSkip => !introBoosterPanel.WaitForSkip && Time.RealNow - introBoosterPanel.SkipTime > SkipGuardSeconds;

    protected override Element Sketch() => base.Sketch().With(introBoosterPanel = Insert<IntroBoosterPanel>().Cover().Hidden());

    public override void Sample()
    {
        base.Sample();
        Pose(WaitAt);
        introBoosterPanel.Hidden(false).Sample();
    }

    protected override void OnCreated()
    {
        // There is a checkpoint before each of the two events, because a jump past an event skips the event.
        AddCheckpoint(ShowBoostersAt - 0.01f);
        AddCheckpoint(WaitAt - 0.01f);
        Timeline.Add("Boosters", MakeRoom());
        Timeline.Event(ShowBoostersAt, nameof(OnShowBoosters)).On(nameof(OnShowBoosters), OnShowBoosters);
        Timeline.Event(WaitAt, nameof(OnWait)).On(nameof(OnWait), OnWait);
    }

    protected override void OnOpening()
    {
        base.OnOpening();
        hasChosen = false;
    }

    protected override void OnClosing() => introBoosterPanel.Hide();

    AnimationClip MakeRoom()
    {
        const float Until = ShowBoostersAt + Motions.ArriveSeconds;
        return new AnimationClip()
            .Scale(Emblem, (ShowBoostersAt, 1), (Until, 0.27f, Ease.OutCubic))
            .MoveY(Emblem, (ShowBoostersAt, EmblemY), (Until, 296, Ease.OutCubic));
    }

    void OnShowBoosters()
    {
        introBoosterPanel.Show(onFinished: Resume);
        introBoosterPanel.SetShownBoosters(isOn: true, withAnim: true);
    }

    void OnWait()
    {
        if (hasChosen)
            return;
        Pose(WaitAt);
        Timeline.Pause();
        introBoosterPanel.SetReadyToSkip();
    }

    void Resume()
    {
        hasChosen = true;
        Timeline.Play();
        Properties?.OnResume?.Invoke();
        introBoosterPanel.SetShownBoosters(isOn: false, withAnim: true);
    }
}
