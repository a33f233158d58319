/*
 * Picks the pig and the title from the race's category. Only LOCAL counts as casual, so a category
 * added later would appear as competitive unless Show handles it.
 */
namespace Tumbrix.Meta.PiggyRace.Screens;

/// <summary>Shows whether the race is casual or competitive.</summary>
sealed class PiggyRaceModeMark : View
{
    Picture pig = null!;
    Label title = null!;

    protected override Element Sketch() => Column(pig = Icon("piggy/pig", 150), title = Small("PIGGY_RACE_CASUAL")).Gaps(0).Wide(210);

    public void Show(PiggyRaceCategory category)
    {
        bool isCasual = category == PiggyRaceCategory.LOCAL;
        pig.Sprite = isCasual ? "piggy/pig" : "piggy/pig-king";
        title.Say(isCasual ? "PIGGY_RACE_CASUAL" : "PIGGY_RACE_COMPETITIVE");
    }
}
