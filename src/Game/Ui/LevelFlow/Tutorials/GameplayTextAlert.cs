using Tumbrix.Gameplay.Modes.Bridge;
using Tumbrix.Ui.Shared;

namespace Tumbrix.Ui.LevelFlow.Tutorials;

/// <summary>
/// Shows a short text near the bottom of the screen for a while. A newer text replaces it and is shown for its full time.
/// </summary>
[OnLayer(ScreenLayer.Panels, order: 40, LoadOnDemand = true)]
public sealed class GameplayTextAlert : GameScreen<GameplayTextAlertPanelProperties>, IWarmedAtStart
{
    const float AboveBottom = 115;

    /// <summary>How far the alert is from the bottom on a bridge, where the health bar is in the alert's usual place.</summary>
    const float OnBridge = 282;
    const float GleamSeconds = 0.35f;
    const float ShakeSeconds = 0.9f;

    /// <summary>The strength of the shake, in degrees.</summary>
    const float Shake = 5;

    /// <summary>Narrow enough to fit between the gauges in the corners of the screen.</summary>
    const float Width = 600;

    Element place = null!;
    Element content = null!;
    Element words = null!;
    Label text = null!;
    Label secondText = null!;

    [Inject]
    readonly DestroyableFloorController? destroyableFloorController;

    Tween show;

    protected override Element Sketch() =>
        Stack(
            place = Stack(
                    content = Stack(
                            words = Ribbon(
                                "red",
                                Stack(text = Title().InPoints(80), secondText = Title().InPoints(80).Styled(TextStyle.Plain).Tint(Yellow))
                            )
                        )
                        .Wide(Width)
                        .Straddle(Anchor.Center)
                )
                .Straddle(Anchor.Bottom, y: AboveBottom)
        );

    public override void Sample()
    {
        text.Say("FINAL_BALL");
        secondText.Hidden();
    }

    protected override void OnOpening() => Show(Properties!);

    protected override void OnPropertiesUpdated() => Show(Properties!);

    protected override void OnClosing() => show.Kill();

    /// <summary>Closes the alert before its time is up, unless a new text appears while the old one is leaving.</summary>
    internal void Withdraw()
    {
        show.Kill();
        words.Leave(UI_Close);
    }

    void Show(GameplayTextAlertPanelProperties alert)
    {
        var (openDelay, scale, verticalOffset) = alert.Settings;
        text.Say(alert.TextName);
        secondText.Say(alert.TextName);
        content.Transform.LocalScale = new(scale);
        content.Box.Position = new(0, verticalOffset);
        content.Hidden();
        place.Box.Position = new(0, destroyableFloorController?.IsBridgeAndHpLevel == true ? OnBridge - verticalOffset : AboveBottom);

        float end = openDelay + alert.CloseDelay;
        show.Kill();
        // The shake of the previous alert may have been cut short.
        words.Transform.LocalAngle = 0;
        show = Tween
            .Sequence()
            .InsertCallback(openDelay, Appear)
            .Insert(openDelay + Motions.LeaveSeconds, Tween.Value(0, 1, Math.Min(GleamSeconds, alert.CloseDelay), Gleam))
            .Insert(openDelay + Motions.ArriveSeconds, words.Transform.ShakeRotation(new(0, 0, Shake), ShakeSeconds, vibrato: 14))
            .InsertCallback(Math.Max(openDelay, end - Motions.LeaveSeconds), () => words.Leave())
            .InsertCallback(end, UI_Close)
            .OnRealTime()
            .TiedTo(Object);
    }

    void Appear()
    {
        content.Hidden(false);
        words.Arrive();
        Gleam(0);
    }

    void Gleam(float part) => secondText.Faded(1 - part);
}
