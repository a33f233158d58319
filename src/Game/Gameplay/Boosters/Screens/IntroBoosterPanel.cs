using Tumbrix.Ui.LevelFlow.Start;

namespace Tumbrix.Gameplay.Boosters.Screens;

/// <summary>The choice of boosters in a level's intro. The player can't end the choice before the intro stands still.</summary>
public sealed class IntroBoosterPanel : BoosterSelectionView
{
    Element offer = null!;
    Button skipButton = null!;

    [Inject]
    readonly BoostersManager boostersManager = null!;

    public override bool IsFullScreen => true;

    /// <summary>Whether the intro stands still until the player has chosen.</summary>
    public bool WaitForSkip { get; private set; }

    /// <summary>When the choice last ended, in real time.</summary>
    public double SkipTime { get; private set; } = double.NegativeInfinity;

    protected override Element Sketch() =>
        Stack(
            offer = Tile("dark", Header = Strong(), BoosterButtons = Repeat<BoosterLevelStartButton>(3).Balanced().Gaps(16))
                .Gaps(16)
                .Pad(28, 24, 28, 36)
                .Wide(1000)
                .Pin(Anchor.Bottom, y: 280),
            skipButton = BigPush(Onward, "PLAY").Wide(560).Pin(Anchor.Bottom, y: 36).Hidden()
        );

    public override void Sample()
    {
        Show(new BoosterSelectionData(ShowBoosters: true, HaveFreeBoosters: false, OnFinished: () => { }));
        SetReadyToSkip();
    }

    public void Show(Action onFinished) => Show(new BoosterSelectionData(ShowBoosters: true, boostersManager.HaveFreeBoosters, onFinished));

    public void SetShownBoosters(bool isOn, bool withAnim)
    {
        if (!withAnim)
            offer.Hidden(!isOn).Rest();
        else if (!isOn)
            offer.Leave();
        else
        {
            offer.Arrive();
            foreach (var (turn, button) in BoosterButtons.Rows.Index())
                Tween.After(Motions.ArriveSeconds + turn * Motions.Stagger, () => button.Bump()).OnRealTime().TiedTo(button.Object);
        }
    }

    public void SetReadyToSkip()
    {
        WaitForSkip = true;
        if (!IsGiftWaiting)
            ShowSkipButton();
    }

    public override void Skip()
    {
        if (!WaitForSkip)
            return;
        skipButton.Leave();
        WaitForSkip = false;
        SkipTime = Time.RealNow;
        base.Skip();
    }

    // The button acts on the press and not on the release, so that the same finger goes on to steer the cannon.
    protected override void OnCreate() =>
        skipButton.HeldChanged += isHeld =>
        {
            if (isHeld)
                OfflineGate.Pass(Skip);
        };

    protected override void OnShow()
    {
        WaitForSkip = false;
        skipButton.Hidden().Rest();
        SetShownBoosters(isOn: true, withAnim: false);
    }

    protected override void ShowSkipButton()
    {
        if (WaitForSkip && !skipButton.IsShown)
            skipButton.Arrive();
    }
}
