/*
 * Shows the play score in a label and keeps it current through signals. Added score and changes of
 * game state redraw the text from ScoreManager, so the amount in the signal isn't used. Theme
 * changes affect only the style and tint.
 */
using Tumbrix.Gameplay.Levels;
using Tumbrix.Gameplay.Surroundings;

namespace Tumbrix.Ui.Shared.Progress;

/// <summary>The running score, which pulses when it grows. Its colour can depend on the theme.</summary>
[Unused("no screen has one")]
sealed class ScoreTextView : LiveView
{
    const float PulseGrowth = 0.2f;
    const float PulseSeconds = 0.05f;

    public ScoreType ScoreType;
    public bool UpdateWithTheme = true;

    [Inject]
    readonly ScoreManager scoreManager = null!;

    [Inject]
    readonly ThemeManager themeManager = null!;

    Tween shakeTween;

    public Label Text { get; private set; } = null!;

    protected override Element Sketch() => Text = Heading();

    public override void Sample() => Show(12_480);

    protected override void Listen(Subscriptions subscriptions)
    {
        subscriptions.Add(SignalHub.Get<LevelScoreAddedSignal>(), OnScoreAdded);
        subscriptions.Add(SignalHub.Get<GameStateChangedSignal>(), (_, _) => Refresh());
        // The flag is read only here, so it must be set before the view starts listening. When
        // false, this class leaves the label's style and tint alone.
        if (!UpdateWithTheme)
            return;
        subscriptions.Add(SignalHub.Get<ChangeThemeSignal>(), SetTextColor);
        SetTextColor(themeManager.Theme);
    }

    protected override void Refresh() => Show(scoreManager.PlayScore);

    void Show(long score) => Text.Text = SuperNumber.ConvertToSuperNumber(score).ToLine();

    void SetTextColor(ThemeInfo? theme)
    {
        // A missing theme counts as white in Game, since null differs from false. GameOver ignores
        // the theme, and LevelComplete is grey.
        bool isWhite = ScoreType == ScoreType.GameOver || (ScoreType == ScoreType.Game && theme?.IsScoreWhiteText != false);
        Text.Styled(isWhite ? TextStyle.Outlined : TextStyle.Plain).Tint(isWhite ? Constants.Colors.White : Constants.Colors.Grey);
    }

    void OnScoreAdded(long score)
    {
        Refresh();
        // Points that arrive during a pulse only update the text. The two yo-yo loops grow the
        // label to 1.2 and back in 0.1 seconds.
        if (!shakeTween.IsActive)
            shakeTween = Text.Transform.ScaleTo(1 + PulseGrowth, PulseSeconds).Loops(2, LoopType.YoYo).OnRealTime();
    }
}

/// <summary>The screen that a <see cref="ScoreTextView"/> stands on.</summary>
enum ScoreType
{
    Game = 0,
    LevelComplete = 1,
    GameOver = 2,
}
