/*
 * Builds a tappable tile for one kind of race. The rim's visibility is itself the chosen state, so
 * the look and the value can't disagree.
 */
namespace Tumbrix.Meta.PiggyRace.Screens;

/// <summary>The button for one of the two kinds of race.</summary>
sealed class PiggyRaceLaunchScreenModeToggle : View
{
    public bool IsActiveByDefault;

    Picture pig = null!;
    Label title = null!;
    Label note = null!;
    Element rim = null!;

    public Button Toggle { get; private set; } = null!;

    public bool IsChosen
    {
        get => rim.IsShown;
        set => rim.IsShown = value;
    }

    protected override Element Sketch() =>
        Toggle = Tappable(Tile("blue", pig = Icon("piggy/pig", 200), title = Strong(), note = Small().Wide(290), rim = Rim().With(Tick())))
            .Sized(410, 370);

    public PiggyRaceLaunchScreenModeToggle Showing(string icon, string titleKey)
    {
        pig.Sprite = icon;
        title.Say(titleKey);
        return this.Named(titleKey);
    }

    /// <summary>
    /// A multiplier of exactly 1 picks the casual note. Any other, such as 2, picks the competitive
    /// one.
    /// </summary>
    public void Promise(float multiplier) =>
        note.Say(multiplier == 1 ? "PIGGY_RACE_CASUAL_NOTE" : "PIGGY_RACE_COMPETITIVE_NOTE", multiplier);

    /// <summary>
    /// Also resets the choice: an enabled toggle returns to IsActiveByDefault, and a disabled one
    /// is not chosen.
    /// </summary>
    public void SetInteractable(bool isOn)
    {
        Toggle.IsInteractable = isOn;
        IsChosen = isOn && IsActiveByDefault;
    }

    public override void Sample() => Showing("piggy/pig-king", "PIGGY_RACE_COMPETITIVE").Promise(2);
}
