using Tumbrix.Gameplay.Perks;

namespace Tumbrix.Gameplay.Drops.Kinds;

/// <summary>A perk that is held from the moment it is collected.</summary>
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
