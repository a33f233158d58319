using Tumbrix.Gameplay.Levels;

namespace Tumbrix.Ui.Shared.Progress;

/// <summary>The running score. Above 1000 it always has two decimals, so that its width changes less.</summary>
public sealed class ScoreTextViewNew : LiveView
{
    [Inject]
    readonly ScoreManager scoreManager = null!;

    bool isStale;

    internal Label Text { get; private set; } = null!;

    protected override Element Sketch() => Text = Strong().Outlined();

    internal static string Format(long score) => SuperNumber.ConvertToSuperNumber(score).ToLineFormat(score > 1000 ? "0.00" : "0.##");

    public override void Sample() => Text.Text = Format(12_480);

    protected override void Listen(Subscriptions subscriptions)
    {
        subscriptions.Add(SignalHub.Get<LevelScoreAddedSignal>(), _ => isStale = true);
        subscriptions.Add(SignalHub.Get<GameStateChangedSignal>(), (_, _) => Refresh());
    }

    protected override void Refresh()
    {
        Text.Text = Format(scoreManager.PlayScore);
        isStale = false;
    }

    // Hundreds of hits may score in one frame, so the text is refreshed only once, at the end of the frame.
    protected override void OnLateUpdate()
    {
        if (isStale)
            Refresh();
    }
}
