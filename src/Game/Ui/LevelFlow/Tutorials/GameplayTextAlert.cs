using Tumbrix.Ui.Shared;

namespace Tumbrix.Ui.LevelFlow.Tutorials;

/// <summary>A word that flashes up over the field and goes by itself. A newer one takes its place, with a time of its own.</summary>
[OnLayer(ScreenLayer.Panels, order: 40, LoadOnDemand = true)]
public sealed class GameplayTextAlert : GameScreen<GameplayTextAlertPanelProperties>, IWarmedAtStart
{
    const float EchoScale = 1.6f;
    const float EchoSeconds = 0.5f;

    Element content = null!;
    Element words = null!;
    Label text = null!;
    Label secondText = null!;

    Tween show;

    protected override Element Sketch() =>
        Stack(
            content = Stack(words = Stack(secondText = Shout().Styled(TextStyle.Plain), text = Shout())).Wide(1000).Straddle(Anchor.Center)
        );

    public override void Sample()
    {
        text.Say("FINAL_BALL");
        secondText.Hidden();
    }

    protected override void OnOpening() => Show(Properties!);

    protected override void OnPropertiesUpdated() => Show(Properties!);

    protected override void OnClosing() => show.Kill();

    void Show(GameplayTextAlertPanelProperties alert)
    {
        var (openDelay, scale, verticalOffset) = alert.Settings;
        text.Say(alert.TextName);
        secondText.Say(alert.TextName);
        content.Transform.LocalScale = new(scale);
        content.Box.Position = new(0, verticalOffset);
        content.Hidden();

        float end = openDelay + alert.CloseDelay;
        show.Kill();
        show = Tween
            .Sequence()
            .InsertCallback(openDelay, Appear)
            .Insert(openDelay + Motions.LeaveSeconds, Tween.Value(0, 1, Math.Min(EchoSeconds, alert.CloseDelay), Echo))
            .InsertCallback(Math.Max(openDelay, end - Motions.LeaveSeconds), () => words.Leave())
            .InsertCallback(end, UI_Close)
            .OnRealTime()
            .TiedTo(Object);
    }

    void Appear()
    {
        content.Hidden(false);
        words.Arrive();
        Echo(0);
    }

    void Echo(float part) => secondText.Faded((1 - part) / 2).Transform.LocalScale = new(float.Lerp(1, EchoScale, part));
}
