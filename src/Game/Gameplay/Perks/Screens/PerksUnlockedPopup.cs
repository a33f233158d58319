/*
 * Shows a fixed panel with three sample perks, a short explanation and a Continue button, and
 * plays a sound on opening. The samples are hard-coded in Sketch and built by Example, so they do
 * not depend on the perks that the player is being offered.
 */
using Tumbrix.Ui.Shared;

namespace Tumbrix.Gameplay.Perks.Screens;

/// <summary>Explains perks when the player is about to choose one for the first time.</summary>
[OnLayer(ScreenLayer.Popups, LoadOnDemand = true)]
public sealed class PerksUnlockedPopup : CloseableScreen, IPreparedAtStart
{
    /// <summary>
    /// Follows the remote switch for perks, so the popup is not prepared at start when perks are
    /// turned off.
    /// </summary>
    public static bool IsPreparedAtStart => RemoteConfigs.GetItemOrDefault<PerksConfig>().Enabled;

    public override Color BackgroundColor => Velvet;

    protected override Element Sketch() =>
        Stack(
            StageLight(),
            Panel(
                    "PERKS_UNLOCKED",
                    Stack(
                        Rays(560, Yellow),
                        Row(
                            Example("extra-damage", "common", 220).Tilted(10),
                            Example("flame-missile", "rare", 300),
                            Example("extra-cannon", "uncommon", 220).Tilted(-10)
                        )
                    ),
                    Text("PERKS_UNLOCKED_INFO"),
                    Note("PERKS_LAST_A_RUN"),
                    Closeable(BigPush(Onward, "CONTINUE").Named("Continue"))
                )
                .Ribboned("purple")
        );

    protected override void OnOpening()
    {
        base.OnOpening();
        AudioManager.PlaySound("Unlock");
    }

    /// <summary>
    /// Completes both short names to full keys: "flame-missile" and "rare" become
    /// "perk/flame-missile" on "perk-plate/rare".
    /// </summary>
    static PerkIcon Example(string perk, string rarity, float size) =>
        Insert<PerkIcon>().Resized(size).Also(icon => icon.Show($"perk/{perk}", $"perk-plate/{rarity}"));
}
