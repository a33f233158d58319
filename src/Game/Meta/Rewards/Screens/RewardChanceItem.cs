/*
 * Fills one line with a currency's widget, its name and its chance as a percentage. Show sets all
 * of these on each call, so a line can be reused for another chance.
 */
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Meta.Rewards.Screens;

/// <summary>One line of a chest's odds.</summary>
sealed class RewardChanceItem : View
{
    RewardWidgetSmall rewardWidget = null!;
    Label currencyText = null!;
    Label chanceText = null!;
    Element separator = null!;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    [Inject]
    readonly InventoryTypeCollection inventoryTypeCollection = null!;

    protected override Element Sketch() =>
        Column(
                Row(rewardWidget = Insert<RewardWidgetSmall>(), currencyText = Text().Align(Anchor.Left).Grow(), chanceText = Strong())
                    .FullWidth()
                    .Pad(8, 0),
                separator = Divider()
            )
            .Gaps(6);

    public void Show(RewardChance chance, bool isLast)
    {
        var type = chance.RewardType;
        // While this setting is on, the default weapon's shard is listed under the Vodiz
        // character's name; the widget still gets the unchanged type.
        bool isVodiz = type == InventoryType.ShardWeaponDefault && remoteConfigsManager.CannonAsCharacterConfig.IsEnableWithVodiz;
        rewardWidget.SetRewardType(type);
        currencyText.Say(isVodiz ? "ShardCharacterVodiz" : inventoryTypeCollection.NameKey(type));
        // A chance of 0.125 becomes "12.5%", and 0.0004 rounds down to "0%".
        chanceText.Text = Localization.WithPercent(FormattableString.Invariant($"{MathF.Round(chance.Chance * 100, 1)}%"));
        separator.IsShown = !isLast;
    }

    public override void Sample() => Show(new(InventoryType.ShardWeaponSaw, 0.125f), isLast: false);
}
