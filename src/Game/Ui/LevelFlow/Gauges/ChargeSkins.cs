using Tumbrix.Gameplay.Abilities;

namespace Tumbrix.Ui.LevelFlow.Gauges;

/// <summary>How a gauge looks for each ability and each ultimate.</summary>
public sealed class ChargeSkins
{
    public Dictionary<AbilityType, ChargeSkin> Abilities = [];
    public Dictionary<int, ChargeSkin> Ultimates = [];
}

/// <summary>An icon, and the name of one of the house's colours.</summary>
public sealed class ChargeSkin
{
    [Names(AssetKind.Sprite)]
    public string Sprite = "";
    public string Colour = "";
}
