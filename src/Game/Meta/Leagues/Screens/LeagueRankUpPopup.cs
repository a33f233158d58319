using Tumbrix.Meta.Chests.Screens;
using Tumbrix.Ui.Shared;

namespace Tumbrix.Meta.Leagues.Screens;

/// <summary>The list of all leagues, under the emblem of the player's league.</summary>
[OnLayer(ScreenLayer.Popups, LoadOnDemand = true)]
sealed class LeagueRankUpPopup : LeagueRankUpScreen
{
    protected override bool OpensChestOnClosing => true;

    protected override Element Top() => LeagueHeader = Insert<LeagueHeader>();

    protected override void OpenChest(OpenChestPopupProperties chestProperties) =>
        UIManager.Open<OpenChestPopupNoHud>(chestProperties).Forget();
}

/// <summary>The list of all leagues as a page of <see cref="LeagueBarPanel"/>.</summary>
[OnLayer(ScreenLayer.Panels, order: 55, LoadOnDemand = true)]
[Unused("the LeagueRankUpPopup is shown")]
sealed class LeagueRankUpPopupNew : LeagueRankUpScreen
{
    protected override bool OpensChestOnClosing => false;
    protected override bool HasCloseButton => Properties is not LeagueRankUpPopupPropertiesNew { IsTabMenu: true };

    protected override Element Top() => Ribbon("yellow", Heading("LEAGUE_LIST")).Wide(700);

    protected override void OpenChest(OpenChestPopupProperties chestProperties) =>
        UIManager.Open<OpenChestPopupNew>(chestProperties).Forget();
}
