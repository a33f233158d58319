/*
 * Sets up PlayerDataManager and its migration without a whole game. The constructor loads,
 * migrates and saves, in that order, and works on the shared Preferences, so a second instance
 * acts as a restart.
 */
using Tumbrix.Core.Boot;
using Tumbrix.Gameplay.Balls;
using Tumbrix.Gameplay.Levels;

namespace Tumbrix.Game.Tests.Save;

/// <summary>The save store, started with the few services that it needs.</summary>
sealed class SaveStore
{
    public readonly DiContainer Container = new();
    public readonly PlayerDataManager Data = new();
    public readonly SignalHub Signals = new();
    public readonly GameStateManager States = new();
    public readonly DataMigration Migration = new();

    public SaveStore()
    {
        var tuning = RemoteConfigs.GetItemOrDefault<GameCoreConfig>();
        object[] services = [Data, Signals, States, Migration, tuning, new RemoteConfigsManager(), new PrefabReferences()];
        foreach (var service in services)
            Container.RegisterInstance(new(service));
        // Injection waits until all services are registered, since they may need one another.
        Array.ForEach(services, Container.Inject);
        Data.Init();
        Migration.Init();
        Data.HardSaveAllData();
    }

    public int Level => Data.Get<LevelData>().Level;

    public void SaveLevel(int level)
    {
        Data.Get<LevelData>().Level = level;
        // Only marks the record if the cooldown or a running level holds writes back.
        Data.Save<LevelData>();
    }
}
