/*
 * Gathers the bought and the active perks and switches between three blocks: the list, a hint for
 * a player without perks, and a notice that the level runs without them. Show fills the list and
 * leaves exactly one block visible; Hide empties the list.
 */
using Tumbrix.Gameplay.Levels;

namespace Tumbrix.Gameplay.Perks.Screens;

/// <summary>Lists the player's perks, or shows a text in their place.</summary>
public sealed class PerksCollectedSection : View
{
    const int Columns = 4;

    Element withPerksSection = null!;
    AcquiredPerksCounter acquiredPerks = null!;
    Repeat<PerkSmallUIItem> items = null!;
    Element withoutPerksSection = null!;
    Element disabledPerksSection = null!;

    [Inject]
    readonly PerksUIDatabase perksUIDatabase = null!;

    [Inject]
    readonly PerksManager perksManager = null!;

    [Inject]
    readonly LevelManager levelManager = null!;

    [Inject]
    readonly GameStateManager gameStateManager = null!;

    /// <summary>
    /// Four rows hold 4 * 4 = 16 items, so 17 is the first count that gives true.
    /// </summary>
    public bool HasFiveRows => withPerksSection.IsShown && items.Rows.Count > 4 * Columns;

    protected override Element Sketch() =>
        Column(
            withPerksSection = Column(
                    acquiredPerks = Insert<AcquiredPerksCounter>(),
                    Well(items = Repeat<PerkSmallUIItem>(Columns).Balanced().Gaps(16)).Pad(12, 24, 12, 28)
                )
                .Gaps(14),
            withoutPerksSection = Well(Icon("perk-header/rare", 240).High(140), Text("PERK_HINT")).Hidden(),
            disabledPerksSection = Well(Icon("ui/warning", 120), Text("LEVEL_WITHOUT_PERKS")).Hidden()
        );

    public override void Sample()
    {
        acquiredPerks.Sample();
        items.Fill(PerkSamples.Run, (item, perk) => item.Show(perk));
    }

    /// <param name="byRarity">Whether to sort the perks by rarity, from the highest to the lowest.</param>
    public void Show(UIScreenBase parentScreen, bool byRarity = false)
    {
        List<PerkViewData> perks = [.. perksManager.GetBoughtPerks(), .. perksManager.GetActivePerksViewData()];
        // True only while a level without perks is paused. With no model the comparison is null ==
        // false, which is false, so the list is shown.
        bool areResting = gameStateManager.ActiveState == GameState.Paused && levelManager.Model?.Parameters.UsePerks == false;
        withPerksSection.IsShown = perks.Count > 0 && !areResting;
        disabledPerksSection.IsShown = perks.Count > 0 && areResting;
        withoutPerksSection.IsShown = perks.Count == 0;

        // Perks without UI settings are left out of the list, though they count in the choice of
        // block above.
        var listed = perks.Where(perk => perksUIDatabase.GetPerkUISettings(perk.Type) is not null);
        // The tuple sorts by rarity first and by type within a rarity, both from high to low.
        // Unsorted, bought perks come before active ones.
        items.Fill(byRarity ? listed.OrderByDescending(perk => (perk.Rarity, perk.Type)) : listed, (item, perk) =>
            item.Show(perk, parentScreen)
        );
        acquiredPerks.Refresh();
    }

    public void Hide() => items.Clear();
}
