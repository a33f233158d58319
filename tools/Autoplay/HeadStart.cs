using Tumbrix.Gameplay.Levels;

namespace Tumbrix.Autoplay;

/// <summary>Fills a save as if its player had reached a level.</summary>
public static class HeadStart
{
    public static void Give(PlayerDataManager save, int level)
    {
        save.Get<LevelData>().Level = level;
        save.Get<StatData>().Set(StatType.GamesPlayed, level - 1);
        save.Save<LevelData>();
        save.Save<StatData>();
        foreach (var share in GameClasses.OneOfEach<IHeadStart>())
            share.Give(save, level);
    }
}
