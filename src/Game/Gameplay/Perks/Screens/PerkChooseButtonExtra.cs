using Tumbrix.Meta.Advertising;
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Gameplay.Perks.Screens;

/// <summary>The extra card below the three free cards. It costs diamonds or a video.</summary>
public sealed class PerkChooseButtonExtra : PerkChooseButton
{
    public PerkChooseButtonExtra()
    {
        RvTag = RewardedVideoTag.BonusPerkSelection;
        Placement = ItemPlacement.bonus_perk;
    }

    protected override bool IsWide => true;
}
