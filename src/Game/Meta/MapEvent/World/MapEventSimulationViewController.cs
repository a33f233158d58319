namespace Tumbrix.Meta.MapEvent.World;

/// <summary>The running map event.</summary>
[NotYet("There is no map.")]
public sealed class MapEventSimulationViewController
{
    /// <summary>The metal that a battle of the current generation of missions brings.</summary>
    public SuperNumber BattleReward => default;
}
