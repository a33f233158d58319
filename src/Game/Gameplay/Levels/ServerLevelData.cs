namespace Tumbrix.Gameplay.Levels;

/// <summary>The level data on the server. A merge keeps the higher numbers.</summary>
public sealed class ServerLevelData : ServerData<ServerLevelData, LevelData>
{
    public int Level { get; set; }
    public int FtueShieldUsedLevel { get; set; }

    protected override void Merge(LevelData local, ServerLevelData cloud, bool isMergeAccounts)
    {
        KeepLarger(ref local.Level, cloud.Level);
        KeepLarger(ref local.FtueShieldUsedLevel, cloud.FtueShieldUsedLevel);
    }
}
