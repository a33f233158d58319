using Tumbrix.Gameplay.Levels;

namespace Tumbrix.Ui.LevelFlow.Defeat;

/// <summary>The score of the run. Below it is the best score, or the kind of record that the player has just set.</summary>
sealed class ScoreRecordView : View
{
    const float ThrobSeconds = 0.75f;

    Label score = null!;
    Label text = null!;

    [Inject]
    readonly SignalHub signalHub = null!;

    [Inject]
    readonly ScoreManager scoreManager = null!;

    [Inject]
    readonly StatManager statManager = null!;

    [Inject]
    readonly AudioManager audioManager = null!;

    string? recordKey;
    Tween throb;

    protected override Element Sketch() => Column(Note("SCORE"), score = Heading(), text = Text()).Gaps(0);

    public void Show() => Show(scoreManager.PlayScore, statManager.GetStat(StatType.ScoreRecord));

    public override void Sample() => Show(12_840, 48_210);

    // Records are announced before the screen opens, so the view listens from its creation on. The last announcement counts.
    protected override void OnCreate()
    {
        signalHub.Get<SessionRecordSignal>().AddListener((_, _) => recordKey = "SESSION_RECORD", this);
        signalHub.Get<DailyRecordSignal>().AddListener((_, _) => recordKey = "DAILY_RECORD", this);
        signalHub.Get<NewRecordSignal>().AddListener((_, _) => recordKey = "NEW_RECORD", this);
        signalHub.Get<NoRecordSignal>().AddListener(() => recordKey = null, this);
    }

    protected override void OnDisable() => throb.Kill();

    void Show(long points, long best)
    {
        score.Gold(recordKey is not null).Count(0, points, amount => Localization.Grouped((double)amount));
        text.Tint(null).Rest();
        if (recordKey is null)
            text.Say("BEST_SCORE", Localization.Grouped(best));
        else
            Celebrate(recordKey);
        recordKey = null;
    }

    void Celebrate(string key)
    {
        text.Say(key);
        throb = text.Throb(Orange, ThrobSeconds);
        audioManager.PlaySound("NewRecord");
    }
}
