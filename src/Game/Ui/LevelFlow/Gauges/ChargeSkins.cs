using Tumbrix.Gameplay.Abilities;

namespace Tumbrix.Ui.LevelFlow.Gauges;

/// <summary>How a gauge looks for each ability and each ultimate.</summary>
public sealed class ChargeSkins
{
    public Dictionary<AbilityType, ChargeSkin> Abilities = [];
    public Dictionary<int, ChargeSkin> Ultimates = [];
}

/// <summary>The icons and the colour of a gauge for one ability or ultimate.</summary>
public sealed class ChargeSkin
{
    [Names(AssetKind.Sprite)]
    public string[] TierSprites = [];
    public string Colour = "";

    /// <param name="tier">Counted from 0. An item that looks the same at every tier has only one sprite.</param>
    public string SpriteAt(int tier) => TierSprites[Math.Clamp(tier, 0, TierSprites.Length - 1)];
}
