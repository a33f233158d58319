namespace Tumbrix.Backend.Accounts;

public enum AccountMergeOption
{
    KeepCurrent = 0,
    KeepOther = 1,
    Cancel = 2,
}

public enum LoginResult
{
    Success,
    Cancelled,
    Failed,
}

/// <summary>Signing in and out. When an operation fails, this device keeps its progress.</summary>
public interface IAccountManager
{
    bool IsLoggedIn(ELoginType loginType);

    /// <summary>
    /// Links the account with a sign-in. If another account with progress has that sign-in already, <paramref name="choose"/> says which
    /// progress stays.
    /// </summary>
    Task<LoginResult> LogIn(ELoginType loginType, Func<OtherAccount, Task<AccountMergeOption>> choose);

    /// <summary>
    /// Saves everything to the cloud, then starts over with a new account. Returns false, without starting over, if progress would be lost.
    /// </summary>
    Task<bool> LogOut();

    /// <summary><paramref name="onError"/> gets the HTTP status of an error reply (otherwise 0) and the message.</summary>
    void DeleteAccountAndRestart(Action<int, string> onError, Action? finishCallback);
}
