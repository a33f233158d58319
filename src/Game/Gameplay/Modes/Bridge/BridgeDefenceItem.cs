namespace Tumbrix.Gameplay.Modes.Bridge;

/// <summary>The bridge, owned as an item so that it has a tier and a power level.</summary>
[NotYet("It finds no configuration.")]
public sealed class BridgeDefenceItem() : DefenceItem(Id)
{
    public const int Id = 0;
}
