/*
 * Links an owned ultimate to its settings: Init looks up the stored id, and Config is null if no
 * entry has it, which makes UltimateManager take the item off.
 */
using Tumbrix.Meta.Items;

namespace Tumbrix.Gameplay.Ultimates;

/// <summary>An owned ultimate.</summary>
public sealed class UltimateItem(int id) : AItem(new UltimateData { ItemType = ItemType.Ultimate, UltimateId = id })
{
    public override ItemType ItemType => ItemType.Ultimate;
    public UltimateData UltimateData => (UltimateData)Data;
    internal UltimateConfig? Config => BaseConfig as UltimateConfig;

    public override void Init() => BaseConfig = RemoteConfigs.GetItemOrDefault<UltimatesConfig>().Find(UltimateData.UltimateId);
}
