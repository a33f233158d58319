namespace Tumbrix.Backend.Accounts;

/// <summary>Another account with progress of its own. The player sees that progress before choosing which progress to keep.</summary>
public sealed class OtherAccount
{
    readonly List<StorageObject> stored;

    internal OtherAccount(string userId, List<StorageObject> stored)
    {
        UserId = userId;
        this.stored = stored;
    }

    public string UserId { get; }

    /// <summary>The account's copy of a container; null when it has none that can be read.</summary>
    public T? Open<T>()
        where T : BaseServerData => stored.Open<T>();
}
