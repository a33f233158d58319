using Tumbrix.Meta.Wallet;
using Tumbrix.Ui.Shared;

namespace Tumbrix.Meta.Rewards.Screens;

/// <summary>What was bought.</summary>
public sealed class RewardsGenericPopupProperties : GameScreenProperties
{
    public Currencies<SuperNumber> Rewards { get; set; } = new();

    /// <summary>The id of a skin that is shown together with its bonuses.</summary>
    public string? ItemSkinIdReward { get; set; }
}
