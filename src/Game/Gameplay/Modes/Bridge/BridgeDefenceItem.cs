namespace Tumbrix.Gameplay.Modes.Bridge;

/// <summary>The bridge, owned as an item so that it has a tier and a power level.</summary>
public sealed class BridgeDefenceItem() : DefenceItem(Id)
{
    public const int Id = 0;

    public override void Init() => BaseConfig = RemoteConfigs.GetItemOrDefault<BridgeDefenceConfig>();
}
