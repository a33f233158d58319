using Tumbrix.Meta.Advertising;
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Gameplay.Perks.Screens;

/// <summary>The card below the three, which has a price.</summary>
public sealed class PerkChooseButtonExtra : PerkChooseButton
{
    public PerkChooseButtonExtra()
    {
        RvTag = RewardedVideoTag.BonusPerkSelection;
        Placement = ItemPlacement.bonus_perk;
    }

    protected override bool IsWide => true;
}
