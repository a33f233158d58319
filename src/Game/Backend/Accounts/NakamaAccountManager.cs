namespace Tumbrix.Backend.Accounts;

/// <summary>Moves this device between accounts. The device's id decides its account, so the device gets a new id with each move.</summary>
sealed class NakamaAccountManager(NakamaHttpClient client, IGameReloadManager reloadManager, DataManager dataManager) : IAccountManager
{
    public bool IsLoggedIn(ELoginType loginType) => Credentials.Login == loginType;

    /// <summary>Asks the backend which sign-in the account is linked with, if any.</summary>
    public async Task Refresh()
    {
        var account = await client.Send<Account>("GET", "/v2/account");
        Credentials.Login =
            !string.IsNullOrEmpty(account.User?.GoogleId) ? ELoginType.Google
            : !string.IsNullOrEmpty(account.User?.AppleId) ? ELoginType.Apple
            : !string.IsNullOrEmpty(account.Email) ? ELoginType.Email
            : null;
    }

    public async Task<LoginResult> LogIn(ELoginType loginType, Func<OtherAccount, Task<AccountMergeOption>> choose)
    {
        try
        {
            if (await TamsekKelto.Session.Platform.SignIn.GetToken(loginType) is not { } token)
                return LoginResult.Cancelled;
            var provider = loginType.ToString().ToLowerInvariant();
            if (!await TryLink(provider, token))
                return await JoinOtherAccount(
                    loginType,
                    await NakamaHttpClient.Authenticate($"/v2/account/authenticate/{provider}?create=false", new { token }),
                    choose
                );

            Credentials.Login = loginType;
            dataManager.LoadAll();
            return LoginResult.Success;
        }
        catch (Exception exception)
        {
            Log.Warning($"[Backend] Signing in with {loginType} failed: {exception.Message}");
            return LoginResult.Failed;
        }
    }

    public async Task<bool> LogOut()
    {
        if (!await dataManager.SaveEverything() || !await IsLinked())
            return false;
        await StartAfresh(Credentials.NewDeviceId());
        return true;
    }

    /// <summary>Asks the backend whether the account has a sign-in. Without one, signing out would lose the progress.</summary>
    async Task<bool> IsLinked()
    {
        try
        {
            await Refresh();
            return Credentials.Login is not null;
        }
        catch (Exception exception)
        {
            Log.Warning($"[Backend] Signing out failed: {exception.Message}");
            return false;
        }
    }

    public void DeleteAccountAndRestart(Action<int, string> onError, Action? finishCallback) => Delete(onError, finishCallback).Forget();

    async Task Delete(Action<int, string> onError, Action? finishCallback)
    {
        // An upload that followed the deletion would sign in again and put the progress back on the server.
        dataManager.Suspend();
        try
        {
            await client.Send<object>("DELETE", "/v2/account");
        }
        catch (Exception exception)
        {
            dataManager.LoadAll();
            onError((exception as ApiResponseException)?.HttpStatusCode ?? 0, exception.Message);
            return;
        }

        await StartAfresh(Credentials.NewDeviceId());
        Guard.Raise(finishCallback);
    }

    async Task<bool> TryLink(string provider, string token)
    {
        try
        {
            await client.Send<object>("POST", $"/v2/account/link/{provider}", new { token });
            return true;
        }
        catch (ApiResponseException refusal) when (refusal.HttpStatusCode == ApiResponseException.Conflict)
        {
            return false;
        }
    }

    async Task<LoginResult> JoinOtherAccount(ELoginType loginType, Session other, Func<OtherAccount, Task<AccountMergeOption>> choose)
    {
        var stored = await CloudStorage.ReadAs(other, dataManager.Keys);
        var choice = stored.Count == 0 ? AccountMergeOption.KeepCurrent : await choose(new(other.UserId, stored));
        if (choice == AccountMergeOption.Cancel)
            return LoginResult.Cancelled;

        var deviceId = Credentials.NewDeviceId();
        await NakamaHttpClient.SendAs<object>(other, "POST", "/v2/account/link/device", new { id = deviceId });
        if (choice == AccountMergeOption.KeepOther)
        {
            await StartAfresh(deviceId, keepsAwaitedPacks: true);
            return LoginResult.Success;
        }

        using var oneWrite = Preferences.Together();
        Credentials.Session = other;
        Credentials.Login = loginType;
        Credentials.DeviceId = deviceId;
        client.Restart();
        dataManager.Overwrite(other.UserId, stored);
        return LoginResult.Success;
    }

    /// <summary>Wipes the local progress and reloads the game with whatever the account of the new id holds.</summary>
    Task StartAfresh(string deviceId, bool keepsAwaitedPacks = false)
    {
        var loaded = new Promise();
        // Everything is written at once, so that a crash can't leave the old progress under the new id.
        using var oneWrite = Preferences.Together();
        dataManager.Suspend();
        Credentials.ForgetSession();
        Credentials.DeviceId = deviceId;
        client.Restart();
        reloadManager.ClearUserData(
            () =>
            {
                // The game reloads only now, so that the rebuilt screens show the progress that was loaded.
                reloadManager.TrySafeReload();
                reloadManager.SetSafeToReload(true);
                loaded.TrySetResult();
            },
            keepsAwaitedPacks
        );
        return loaded.Task;
    }

    sealed record Account(User? User, string? Email);

    sealed record User(string? GoogleId, string? AppleId);
}
