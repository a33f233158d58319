namespace Tumbrix.Gameplay.Levels;

/// <summary>Leads from the map into its battles and back.</summary>
[NotYet("There is no map.")]
public sealed class StartGameplayController
{
    public void FinishMapBattle(bool isWin) { }

    public void ShowUIAfterMapClose() { }
}
