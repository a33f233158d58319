namespace Tumbrix.Gameplay.Levels;

/// <summary>The level data that the server keeps. Of two different level numbers, the higher one is kept.</summary>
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
