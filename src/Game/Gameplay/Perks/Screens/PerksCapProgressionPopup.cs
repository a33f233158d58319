/*
 * Looks up the configured cap that starts at the current level and shows it both as a large number
 * and inside the text.
 */
namespace Tumbrix.Gameplay.Perks.Screens;

/// <summary>Announces that a run has room for more perks from now on.</summary>
[OnLayer(ScreenLayer.Popups, LoadOnDemand = true)]
public sealed class PerksCapProgressionPopup : PerksProgressionPopup
{
    Label cap = null!;

    protected override Element Sketch() =>
        Stack(
            Notice(
                "PERK_CAP_PROGRESSION_TITLE",
                Stack(
                    Rays(560, Yellow),
                    Icon("perk-plate/rare", 300),
                    cap = Shout(),
                    Icon("ui/upgrade", 130).Straddle(Anchor.BottomRight, -4, 56)
                )
            )
        );

    public override void Sample() => Show(6);

    protected override void OnOpening()
    {
        base.OnOpening();
        AudioManager.PlaySound("Unlock");
        // Only an exact match counts. With rows from levels 5 and 10, level 10 finds the second
        // row, while level 7 finds none and leaves the labels as they were.
        if (Array.Find(Config.PerksCaps, row => row.FromLevel == LevelNumber) is { } raised)
            Show(raised.Cap);
    }

    void Show(int room)
    {
        cap.Show(room);
        InfoText.Say("PERK_CAP_PROGRESSION_INFO", room);
    }
}
