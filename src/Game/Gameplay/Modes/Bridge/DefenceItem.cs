using Tumbrix.Meta.Items;

namespace Tumbrix.Gameplay.Modes.Bridge;

public abstract class DefenceItem(int id) : AItem(new DefenceData { ItemType = ItemType.Defence, DefenceId = id })
{
    public override ItemType ItemType => ItemType.Defence;
    public DefenceData DefenceData => (DefenceData)Data;
    public ADefenceConfig? Config => BaseConfig as ADefenceConfig;
}

/// <summary>The bridge, owned as an item so that the player can upgrade it.</summary>
public sealed class BridgeDefenceItem() : DefenceItem(Id)
{
    public const int Id = 0;

    public override void Init() => BaseConfig = RemoteConfigs.GetItemOrDefault<BridgeDefenceConfig>();
}
