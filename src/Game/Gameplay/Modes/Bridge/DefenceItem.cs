using Tumbrix.Meta.Items;

namespace Tumbrix.Gameplay.Modes.Bridge;

/// <summary>An owned defence.</summary>
public abstract class DefenceItem(int id) : AItem(new DefenceData { ItemType = ItemType.Defence, DefenceId = id })
{
    public override ItemType ItemType => ItemType.Defence;
    public DefenceData DefenceData => (DefenceData)Data;
    public ADefenceConfig? Config => BaseConfig as ADefenceConfig;
}
