namespace Tumbrix.Backend;

/// <summary>Signs the device in. A failed attempt is repeated after a pause.</summary>
public sealed class NakamaServerManager(NakamaServer server, IGameReloadManager reloadManager, DataManager dataManager)
{
    readonly Retry retry = new();

    public IAccountManager AccountManager => Accounts;

    /// <summary>The id of the signed-in account; empty without a session.</summary>
    public string UserId => server.UserId;

    NakamaAccountManager Accounts { get; } = new(server.Client, reloadManager, dataManager);

    internal async Task Start(Action onStarted)
    {
        Credentials.KeepDeviceId();
        server.Client.Restart();
        await Connect();
        Guard.Raise(onStarted);
    }

    async Task Connect()
    {
        try
        {
            await Accounts.Refresh();
            retry.Succeeded();
        }
        catch (Exception exception)
        {
            retry.Failed("Signing in", exception, () => Connect().Forget());
        }
    }
}
