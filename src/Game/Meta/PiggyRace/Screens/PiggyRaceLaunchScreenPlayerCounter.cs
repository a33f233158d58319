/*
 * Turns the passed share of a countdown into a rising count of players, along a randomly picked
 * curve. ResetCounter begins a new search at 1 and stores count and curve. ContinueCounter reads
 * both back, so a new search needs ResetCounter first, and then follows the timer's updates
 * through Advance until PauseCounter or OnDisable unsubscribes.
 */
using System.Globalization;
using Tumbrix.Meta.PiggyRace.Server;

namespace Tumbrix.Meta.PiggyRace.Screens;

/// <summary>The number of players found so far. It is calculated from the countdown, and doesn't come from the backend.</summary>
sealed class PiggyRaceLaunchScreenPlayerCounter : View
{
    const int MaxCount = PiggyRaceBackendManager.MostRacers;
    const string CurrentCountKey = "PIGGY_MATCHMAKING_COUNTER";
    const string CurrentPresetKey = "PIGGY_MATCHMAKING_PRESET";

    static readonly Curve[] PresetCurves =
    [
        Curve.Smooth((0, 0), (0.3f, 0.55f), (1, 1)),
        Curve.Smooth((0, 0), (0.6f, 0.35f), (1, 1)),
        Curve.Linear((0, 0), (0.25f, 0.4f), (0.6f, 0.5f), (1, 1)),
    ];

    Bar bar = null!;
    SelfUpdatingTimer? targetTimer;
    int currentPreset;
    int startCounter;
    double startTimeSeconds;

    public int CurrentCounter { get; private set; }

    protected override Element Sketch() => bar = Bar("green").FullWidth(false).Sized(700, 64);

    public void ResetCounter()
    {
        CurrentCounter = 1;
        currentPreset = Rng.Look.Range(0, PresetCurves.Length);
        Save();
    }

    public void ContinueCounter(SelfUpdatingTimer timer)
    {
        // Starting again on the same timer would move the starting point of the curve in the
        // middle of the search.
        if (targetTimer == timer)
            return;
        PauseCounter();
        CurrentCounter = Stored(CurrentCountKey, MaxCount);
        currentPreset = Stored(CurrentPresetKey, PresetCurves.Length - 1);
        // The curve runs from the stored count and the time left now, so a resumed search goes on
        // from its last number.
        startCounter = CurrentCounter;
        startTimeSeconds = timer.Timer.TotalSeconds;
        targetTimer = timer;
        timer.OnUpdate += Advance;
        RefreshText();
    }

    public void PauseCounter()
    {
        targetTimer?.OnUpdate -= Advance;
        targetTimer = null;
    }

    public override void Sample()
    {
        CurrentCounter = 31;
        RefreshText();
    }

    protected override void OnDisable() => PauseCounter();

    /// <summary>
    /// Missing or unreadable text gives 0. The clamp keeps a stored preset within the bounds of
    /// PresetCurves.
    /// </summary>
    static int Stored(string key, int most) =>
        int.TryParse(Preferences.Get(key), CultureInfo.InvariantCulture, out int value) ? Math.Clamp(value, 0, most) : 0;

    void Advance()
    {
        // With 20 seconds at the start and 15 left, 0.25 has passed. A start of zero would divide
        // by zero, so it counts as no progress.
        float passed = startTimeSeconds == 0 ? 0 : Mathf.Clamp01((float)(1 - targetTimer!.Timer.TotalSeconds / startTimeSeconds));
        int found = (int)(startCounter + (MaxCount - startCounter) * Mathf.Clamp01(PresetCurves[currentPreset].At(passed)));
        // The count only grows, and preferences are written only when it does.
        if (found <= CurrentCounter)
            return;
        CurrentCounter = found;
        Save();
        RefreshText();
    }

    void Save()
    {
        Preferences.Set(CurrentCountKey, NumberText.Of(CurrentCounter));
        Preferences.Set(CurrentPresetKey, NumberText.Of(currentPreset));
        Preferences.Commit();
    }

    /// <summary>
    /// The left side is evaluated first, so the caption read on the right is the one that stands
    /// after Show.
    /// </summary>
    void RefreshText() =>
        bar.Show(CurrentCounter, MaxCount).Caption.Text = $"{Localization.GetTranslation("PIGGY_RACE_PLAYERS")} {bar.Caption.Text}";
}
