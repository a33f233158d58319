namespace Tumbrix.Gameplay.Cannon;

/// <summary>The selected skin of each kind. In a merge, the choice made on this device wins.</summary>
sealed class ServerSkinData : ServerData<ServerSkinData, SkinData>
{
    public SerializableDictionary<SkinType, int> Skins { get; set; } = [];

    protected override void CopyFrom(SkinData local) => Skins = local;

    protected override void Merge(SkinData local, ServerSkinData cloud, bool isMergeAccounts)
    {
        foreach (var (type, id) in cloud.Skins)
            local.TryAdd(type, id);
    }
}
