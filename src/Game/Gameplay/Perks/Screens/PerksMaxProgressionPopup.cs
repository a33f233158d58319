namespace Tumbrix.Gameplay.Perks.Screens;

/// <summary>Tells the player that the run has no room for another perk, and whether there will be room later.</summary>
[OnLayer(ScreenLayer.Popups, LoadOnDemand = true)]
public sealed class PerksMaxProgressionPopup : PerksProgressionPopup
{
    PerksCollectedSection perksSection = null!;

    protected override Element Sketch() =>
        Stack(
            // This popup opens often, so a tap outside the panel closes it too.
            Stack().Cover().OnTap(CloseButtonClicked),
            Notice("PERKS_CAP_MAXED_TITLE", perksSection = Insert<PerksCollectedSection>())
        );

    public override void Sample()
    {
        perksSection.Sample();
        ShowHint();
    }

    protected override void OnOpening()
    {
        base.OnOpening();
        perksSection.Show(this, byRarity: true);
        ShowHint();
    }

    protected override void OnClosed() => perksSection.Hide();

    void ShowHint()
    {
        var caps = Config.PerksCaps;
        if (Config.CapAt(LevelNumber) is not { } current)
            return;
        if (current.Cap == caps[^1].Cap)
            InfoText.Say("PERKS_CAP_MAXED_OUT");
        else
            InfoText.Say("PERKS_CAP_MAXED_ALT", caps[Array.IndexOf(caps, current) + 1].FromLevel - 1);
    }
}
