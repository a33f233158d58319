/*
 * Swaps the icon for the sprite of the carried perk, and leaves it unchanged if the data holds no
 * perk or no sprite is found.
 */
using Tumbrix.Gameplay.Perks;

namespace Tumbrix.Gameplay.Drops.Kinds;

sealed class PerkDrop : ADrop
{
    [Inject]
    readonly PerksUIDatabase perksUIDatabase = null!;

    public PerkData? PerkData => (DropData as PerkDropData)?.PerkData;

    public override void Init(DropData drop, bool infiniteLifetime)
    {
        base.Init(drop, infiniteLifetime);
        if (PerkData is { } perk)
            Icon.Sprite = perksUIDatabase.GetPerkUISettings(perk.Type)?.DropSprite ?? Icon.Sprite;
    }
}
