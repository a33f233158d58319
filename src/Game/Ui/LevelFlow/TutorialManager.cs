namespace Tumbrix.Ui.LevelFlow;

/// <summary>Knows how new the player is.</summary>
[NotYet("Nobody is taught.")]
public sealed class TutorialManager
{
    public bool IsFirstStart => false;
    public bool IsTutorialActive => false;
    public bool CanShowUpgradePanel => true;
}
