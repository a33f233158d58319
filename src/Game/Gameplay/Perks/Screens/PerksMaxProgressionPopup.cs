using Tumbrix.Gameplay.Levels;
using Tumbrix.Ui.Shared;

namespace Tumbrix.Gameplay.Perks.Screens;

/// <summary>Comes in place of a choice when there is no room for another perk, and says when there will be.</summary>
[OnLayer(ScreenLayer.Popups, LoadOnDemand = true)]
public sealed class PerksMaxProgressionPopup : CloseableScreen, IPreparedAtStart
{
    PerksCollectedSection perksSection = null!;
    Label hintText = null!;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    [Inject]
    readonly LevelManager levelManager = null!;

    public static bool IsPreparedAtStart => RemoteConfigs.GetItemOrDefault<PerksConfig>().PerksCaps.Length > 0;

    protected override Element Sketch() =>
        Stack(
            // It comes after many a win, so a tap beside it goes on too.
            Stack().Cover().OnTap(CloseButtonClicked),
            Panel(
                    "PERKS_CAP_MAXED_TITLE",
                    perksSection = Insert<PerksCollectedSection>(),
                    hintText = Text("PERKS_LAST_A_RUN"),
                    Closeable(BigPush("green", "CONTINUE").Named("Continue").OnEscape())
                )
                .Ribboned("purple")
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
        var caps = remoteConfigsManager.PerksConfig.PerksCaps;
        if (remoteConfigsManager.PerksConfig.CapAt(levelManager.LevelNumber) is not { } current)
            return;
        if (current.Cap == caps[^1].Cap)
            hintText.Say("PERKS_CAP_MAXED_OUT");
        else
            hintText.Say("PERKS_CAP_MAXED_ALT", caps[Array.IndexOf(caps, current) + 1].FromLevel - 1);
    }
}
