namespace Tumbrix.Backend.Accounts;

/// <summary>An account that has progress of its own, for the player to look at before choosing.</summary>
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
