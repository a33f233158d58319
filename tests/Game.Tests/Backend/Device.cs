/*
 * Simulates one computer in the backend tests: its files, its running game and the calls a player
 * would make. Start resets the static App, opens the folder, registers the services in a new
 * container and loads all data. Change and Play alter records, while Save and LogIn also step
 * frames so that the requests can end. The folder outlives each Start and carries the save into
 * the next one. Call Start before using Records, Cloud or another property that reads the
 * container.
 */
using System.IO;
using Tumbrix.Core.Boot;
using Tumbrix.Desktop.Local;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Game.Tests.Backend;

/// <summary>
/// A computer with a folder, the save store and the backend's services. Starting a device ends the one that was running, as in a crash.
/// </summary>
sealed class Device(Func<IHttpTransport> backend) : IGameReloadManager, IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("tumbrix").FullName;
    /// <summary>
    /// Null until Start, which builds a new container each time, so a record fetched before a
    /// restart belongs to the old one.
    /// </summary>
    DiContainer container = null!;

    /// <summary>The name of the computer. If it is null, the folder's path serves as the name.</summary>
    public string? Computer { get; set; }

    /// <summary>The computer's id. Empty if the computer has none.</summary>
    public string Id { get; set; } = "";
    public PlayerDataManager Records => container.Get<PlayerDataManager>();
    public DataServerManager Cloud => container.Get<DataServerManager>();
    public NakamaServer Server => container.Get<NakamaServer>();
    public IAccountManager Accounts => container.Get<ServerManager>().NakamaServerManager!.AccountManager;
    public int Level => Records.Get<LevelData>().Level;
    public int Coins => (int)Records.Get<InventorySuperData>().Get(InventoryType.Coin);
    public int Reloads { get; private set; }
    public List<LogLine> Logged { get; } = [];

    /// <summary>Steps frames, letting every request end in between.</summary>
    public static void Settle(int frames = 40, float seconds = 1 / 60f)
    {
        for (var i = 0; i < frames; i++)
        {
            App.WaitForRequests();
            App.Step(seconds);
        }
    }

    /// <summary>
    /// Steps frames first and then checks, because blocking on the task would stop the frames it
    /// may wait for. GetResult rethrows a failed task's own exception, not an AggregateException.
    /// </summary>
    public static T Await<T>(Task<T> task)
    {
        Settle();
        Assert.True(task.IsCompleted, "The call never ended.");
        return task.GetAwaiter().GetResult();
    }

    /// <summary>Returns another computer with a copy of this computer's files.</summary>
    public Device Copy()
    {
        Device copy = new(backend);
        // Only files directly in the folder are copied. Computer and Id keep their defaults, so
        // the caller sets them before starting the copy.
        foreach (var file in Directory.GetFiles(folder))
            File.Copy(file, file.Replace(folder, copy.folder));
        return copy;
    }

    public Device Start()
    {
        App.Reset();
        Log.Printed = null;
        App.Machine = new HeadlessMachine { Name = Computer ?? folder, Id = Id };
        App.Logged += Logged.Add;
        Preferences.Open(folder);
        TamsekKelto.Start(LocalPlatform.Create(null) with { Backend = backend() });

        container = new DiContainer();
        foreach (var service in (object[])[this, new SignalHub(), new NakamaServer(), new PlayerDataManager(), new RemoteConfigsManager()])
            container.RegisterInstance(new(service));
        Records.PreInit();
        container.CreateFromNew<DataMigration>();
        container.CreateFromNew<DataServerManager>().Init();

        // LoadAll's callback sets the flag during the frames below. A load that needs more than 40
        // frames fails the test, even while the connection is made to fail.
        var isLoaded = false;
        container.CreateFromNew<ServerManager>().StartServer(() => Cloud.dataManager.LoadAll(() => isLoaded = true));
        Settle();
        Assert.True(isLoaded, "The game would never leave its splash screen.");
        return this;
    }

    public void Change<T>(Action<T> change)
        where T : class, ISavedRecord
    {
        change(Records.Get<T>());
        Records.Save<T>();
    }

    public void Play(int level, int coins, long time)
    {
        Change<LevelData>(data => data.Level = level);
        Change<InventorySuperData>(wallet =>
        {
            wallet.Set(InventoryType.Coin, coins);
            wallet.LastUpdateTime = time;
        });
    }

    public void Save()
    {
        Cloud.dataManager.HardSaveAllData();
        Settle();
    }

    public void Enter(GameState state) => container.Get<SignalHub>().Get<GameStateChangedSignal>().Dispatch(GameState.None, state);

    public LoginResult LogIn(AccountMergeOption choice = AccountMergeOption.KeepOther) =>
        Await(Accounts.LogIn(ELoginType.Google, _ => Task.FromResult(choice)));

    /// <summary>
    /// Begins the load without settling, so the caller steps the frames that it needs. The argument
    /// keepsAwaitedPacks has no effect here.
    /// </summary>
    public void ClearUserData(Action? finishCallback, bool keepsAwaitedPacks)
    {
        Records.ClearAll();
        Records.PreInit();
        Cloud.ResetAllLoadedDatas();
        container.Get<ServerManager>().StartServer(() => Cloud.dataManager.LoadAll(finishCallback));
    }

    /// <summary>
    /// Counts the request and reloads nothing, so a test can check Reloads.
    /// </summary>
    public void TrySafeReload() => Reloads++;

    public void SetSafeToReload(bool safe) { }

    public void Dispose()
    {
        App.Reset();
        Directory.Delete(folder, recursive: true);
    }
}
