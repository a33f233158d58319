using Tumbrix.Gameplay.Levels;
using Tumbrix.Ui.Shared;

namespace Tumbrix.Gameplay.Perks.Screens;

/// <summary>Announces that a run has room for more perks from now on.</summary>
[OnLayer(ScreenLayer.Popups, LoadOnDemand = true)]
public sealed class PerksCapProgressionPopup : CloseableScreen, IPreparedAtStart
{
    Label cap = null!;
    Label infoText = null!;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    [Inject]
    readonly LevelManager levelManager = null!;

    public static bool IsPreparedAtStart => RemoteConfigs.GetItemOrDefault<PerksConfig>().PerksCaps.Length > 0;

    protected override Element Sketch() =>
        Stack(
            Panel(
                    "PERK_CAP_PROGRESSION_TITLE",
                    Stack(
                        Rays(),
                        Icon("perk-plate/rare", 300),
                        cap = Shout(),
                        Icon("ui/arrow-up", 130).Straddle(Anchor.BottomRight, 20, 50)
                    ),
                    infoText = Text("PERKS_LAST_A_RUN"),
                    Closeable(BigPush("green", "CONTINUE").Named("Continue"))
                )
                .Ribboned("purple")
        );

    public override void Sample() => Show(6);

    protected override void OnOpening()
    {
        base.OnOpening();
        AudioManager.PlaySound("Unlock");
        if (Array.Find(remoteConfigsManager.PerksConfig.PerksCaps, row => row.FromLevel == levelManager.LevelNumber) is { } raised)
            Show(raised.Cap);
    }

    void Show(int room)
    {
        cap.Show(room);
        infoText.Say("PERK_CAP_PROGRESSION_INFO", room);
    }
}
