using Tumbrix.Meta.Advertising;
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Gameplay.Perks.Screens;

/// <summary>The card with a price, below the three free cards.</summary>
public sealed class PerkChooseButtonExtra : PerkChooseButton
{
    public PerkChooseButtonExtra()
    {
        RvTag = RewardedVideoTag.BonusPerkSelection;
        Placement = ItemPlacement.bonus_perk;
    }

    protected override bool IsWide => true;
}
