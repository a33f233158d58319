/*
 * Draws two stacked pictures, the plate below and the perk above, from sprite names looked up by
 * the perk's rarity and type.
 */
namespace Tumbrix.Gameplay.Perks.Screens;

/// <summary>A perk's picture on the plate of its rarity.</summary>
public sealed class PerkIcon : View
{
    Picture backgroundImage = null!;
    Picture perkImage = null!;

    [Inject]
    readonly PerksUIDatabase perksUIDatabase = null!;

    protected override Element Sketch() =>
        Stack(backgroundImage = Icon("perk-plate/common").Cover(), perkImage = Icon("perk/extra-damage").Cover());

    public override void Sample() => Resized(260).Show(new() { Type = PerkType.FlameMissile, Rarity = PerkRarity.Rare });

    /// <summary>
    /// Needs perkImage, so it can run only after Sketch has built the view.
    /// </summary>
    internal PerkIcon Resized(float size)
    {
        perkImage.Cover(size * 0.15f);
        return this.Sized(size, size);
    }

    internal void Show(BasePerkData perk) =>
        Show(perksUIDatabase.GetPerkUISettings(perk.Type)?.SpriteName ?? "", perksUIDatabase.LookOf(perk.Rarity).Plate);

    /// <summary>
    /// An empty name hides that picture, so a perk without UI settings shows its plate alone.
    /// </summary>
    internal void Show(string picture, string plate)
    {
        perkImage.Hidden(picture == "").Sprite = picture;
        backgroundImage.Hidden(plate == "").Sprite = plate;
    }
}
