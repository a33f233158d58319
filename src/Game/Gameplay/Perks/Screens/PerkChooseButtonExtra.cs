using Tumbrix.Meta.Advertising;
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Gameplay.Perks.Screens;

/// <summary>The fourth card, below the three free cards. The fourth card has a price.</summary>
public sealed class PerkChooseButtonExtra : PerkChooseButton
{
    public PerkChooseButtonExtra()
    {
        RvTag = RewardedVideoTag.BonusPerkSelection;
        Placement = ItemPlacement.bonus_perk;
    }

    protected override bool IsWide => true;
}
