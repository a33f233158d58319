namespace Tumbrix.Ui.Shared.Queueing;

/// <summary>A moment at which the popup queue may show something.</summary>
enum ShowTrigger
{
    GameLaunch = 0,
    MenuEnter = 1,
    BattleTab = 2,
    MenuPopupClose = 3,
}
