using Tumbrix.Gameplay.Fx;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Meta.Chests;
using Tumbrix.Ui.Shared;
using Tumbrix.Ui.Shared.Queueing;

namespace Tumbrix.Ui.LevelFlow.Start;

/// <summary>The menu's big button, which also shows whether the next level is hard or holds a chest.</summary>
[OnLayer(ScreenLayer.Panels, order: 30)]
public sealed class StartButtonPanel : GameScreen<StartButtonPanelProperties>
{
    const float AboveBottom = 270;

    /// <summary>
    /// While a popup is due, the button is hidden, so that a tap on the button cannot hit the popup. If no popup opens within this many
    /// seconds, the button appears anyway.
    /// </summary>
    const float MostPatience = 2;

    Element content = null!;
    Picture borderImage = null!;
    Element teasing = null!;
    ChestPicture teasingWithChest = null!;
    Particles highlightFx = null!;
    Particles hardLevelFx = null!;

    [Inject]
    readonly LevelManager levelManager = null!;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    [Inject]
    readonly PopupQueueManager popupQueueManager = null!;

    float patience;

    public Button StartButton { get; private set; } = null!;

    protected override Element Sketch() =>
        Stack(
            content = InPlace(
                borderImage = Surface("ui/button-red").Tint(Orange).Cover(-14),
                // The embers are behind the button, so that only those around its rim are seen.
                Stack().Free().Also(it => hardLevelFx = it.Object.Spray("start-embers")),
                StartButton = Face().OnTap(TryStartGame),
                teasing = Sticker("yellow", Small("LEVEL_REWARD_TEASER")).Straddle(Anchor.TopRight, 70, 6).Tilted(-6).Hidden(),
                teasingWithChest = Chest("boss", 170).Straddle(Anchor.Right, -44, 14).Tilted(-10).Hidden(),
                Stack().Free().Also(it => highlightFx = it.Object.Spray("start-stars"))
            )
        );

    /// <summary>The button itself. A level's intro may show a copy of the button that shrinks away.</summary>
    internal static Button Face() => BigPush(Onward, "PLAY").Sized(560, 170).Also(it => it.Caption.InPoints(96));

    /// <summary>Puts elements where the button is.</summary>
    internal static Element InPlace(params ReadOnlySpan<Element> children) =>
        Stack(Stack(children).Straddle(Anchor.Center)).Pin(Anchor.Bottom, y: AboveBottom).Sized(560, 170);

    /// <summary>Attracts attention to the button.</summary>
    public void ShowHint()
    {
        highlightFx.Stop(clear: true);
        highlightFx.Play();
        StartButton.Bump();
    }

    internal void Refresh()
    {
        SetHardLevel(levelManager.IsUpcomingLevelHard());
        RefreshRewardTeasing();
    }

    internal void SetHardLevel(bool isOn)
    {
        borderImage.IsShown = isOn;
        if (isOn)
            hardLevelFx.Play();
        else
            hardLevelFx.Stop();
    }

    internal void RefreshRewardTeasing()
    {
        var config = remoteConfigsManager.LevelRewardTeasingConfig;
        bool isRewarded = config.IsEnabled && levelManager.IsUpcomingLevelWithReward();
        teasing.IsShown = isRewarded && !config.ShowChest;
        teasingWithChest.IsShown = isRewarded && config.ShowChest;
        if (isRewarded)
            teasingWithChest.Kind = levelManager.UpcomingChest.PictureName();
    }

    public override void Sample()
    {
        SetHardLevel(true);
        teasingWithChest.IsShown = true;
    }

    protected override void OnOpening()
    {
        patience = MostPatience;
        RefreshRewardTeasing();
        Arrive();
    }

    protected override void OnUpdate()
    {
        bool isPopupDue = popupQueueManager.IsPopupDue;
        if ((!isPopupDue && content.IsShown) || popupQueueManager.IsPopupInFront)
            patience = MostPatience;
        else if (isPopupDue && (patience -= Time.RealDelta) > 0)
            content.Hidden();
        else if (!content.IsShown)
            Arrive();
    }

    protected override void OnClosing() => SetHardLevel(false);

    void Arrive()
    {
        content.FadeIn();
        // The embers are started only now, because they stop while the button is hidden.
        SetHardLevel(levelManager.IsUpcomingLevelHard());
        StartButton.Bump();
    }

    void TryStartGame() => OfflineGate.Pass(() => Properties?.OnStartClicked?.Invoke());
}
