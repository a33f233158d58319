/*
 * Holds what popups about the perk limit share: the panel with its Continue button, the info
 * label, and access to the perk config and the level number. A subclass calls Notice from its
 * Sketch, and Notice also creates InfoText, so the label can be reworded only after that.
 */
using Tumbrix.Gameplay.Levels;
using Tumbrix.Ui.Shared;

namespace Tumbrix.Gameplay.Perks.Screens;

/// <summary>A popup about the limit on the number of perks in a run.</summary>
public abstract class PerksProgressionPopup : CloseableScreen, IPreparedAtStart
{
    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    [Inject]
    readonly LevelManager levelManager = null!;

    public static bool IsPreparedAtStart => RemoteConfigs.GetItemOrDefault<PerksConfig>().PerksCaps.Length > 0;

    protected Label InfoText { get; private set; } = null!;
    protected PerksConfig Config => remoteConfigsManager.PerksConfig;
    protected int LevelNumber => levelManager.LevelNumber;

    protected Element Notice(string title, Element picture) =>
        Panel(title, picture, InfoText = Text("PERKS_LAST_A_RUN"), Closeable(BigPush(Onward, "CONTINUE").Named("Continue").OnEscape()))
            .Ribboned("purple");
}
