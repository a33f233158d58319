/*
 * Puts the collected-perks section into a closeable panel, fills it on each opening and empties it
 * once the popup has closed.
 */
using Tumbrix.Ui.Shared;

namespace Tumbrix.Gameplay.Perks.Screens;

/// <summary>Lists the player's perks.</summary>
[OnLayer(ScreenLayer.Popups, LoadOnDemand = true)]
sealed class PerksCollectedPopup : CloseableScreen
{
    PerksCollectedSection perksSection = null!;

    protected override Element Sketch() =>
        Stack(Closeable(Panel("PERKS_TITLE", perksSection = Insert<PerksCollectedSection>(), Note("PERKS_LAST_A_RUN")).Ribboned("purple")));

    public override void Sample() => perksSection.Sample();

    protected override void OnOpening()
    {
        base.OnOpening();
        // With this popup as the parent, a tap on a perk can open its info bubble.
        perksSection.Show(this);
    }

    protected override void OnClosed() => perksSection.Hide();
}
