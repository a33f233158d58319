/*
 * Judges the player by games played and level number: the first counted game ends the first start
 * and allows the upgrade panel.
 */
namespace Tumbrix.Ui.LevelFlow;

/// <summary>Knows how new the player is.</summary>
[NotYet("Nobody is taught.")]
public sealed class TutorialManager
{
    [Inject]
    readonly StatManager statManager = null!;

    [Inject]
    readonly LevelManager levelManager = null!;

    public bool IsFirstStart => statManager.GetStat(StatType.GamesPlayed) == 0 && levelManager.LevelNumber == 1;
    public bool IsTutorialActive => false;
    public bool CanShowUpgradePanel => statManager.GetStat(StatType.GamesPlayed) > 0;
}
