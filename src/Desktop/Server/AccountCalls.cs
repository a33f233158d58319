/*
 * Accounts are found either by a login, written as "provider:id", or by the user id that
 * Tokens.Check reads from a token. The methods change BackendData only in memory and set
 * HasChanged; LocalBackend saves the file after the call.
 */
namespace Tumbrix.Desktop.Server;

/// <summary>Signs players in, renews their sessions, and links or deletes their accounts.</summary>
sealed class AccountCalls(BackendData data, Tokens tokens)
{
    const string Bearer = "Bearer ";

    public static object Describe(Account account) =>
        new
        {
            User = new
            {
                account.Id,
                GoogleId = account.Logins.FirstOrDefault(login => login.StartsWith("google:", StringComparison.Ordinal)),
            },
        };

    /// <summary>
    /// The prefix must match exactly, including its case and the space. A missing header or another
    /// scheme is refused in the same way as a token without an account.
    /// </summary>
    public Account Authorize(string? authorization) =>
        authorization?.StartsWith(Bearer, StringComparison.Ordinal) == true
            ? Holder(authorization[Bearer.Length..], Tokens.Session)
            : throw Refusals.Unauthenticated();

    public object Authenticate(string provider, string id, bool mayCreate)
    {
        if (Owner(provider, id) is { } known)
            return tokens.Issue(known);
        if (!mayCreate)
            throw Refusals.NotFound("User account not found.");
        var account = new Account();
        data.Accounts.Add(account);
        // Link also marks the data as changed: the new account has no logins yet, so adding one
        // succeeds.
        Link(account, provider, id);
        return tokens.Issue(account);
    }

    public object Refresh(string token) => tokens.Issue(Holder(token, Tokens.Refresh));

    public object Link(Account account, string provider, string id)
    {
        // Linking an id again to the account that owns it is allowed. The set then stays the same
        // and HasChanged keeps its value.
        if (Owner(provider, id) is { } owner && owner != account)
            throw Refusals.AlreadyExists($"This {provider} id is already in use.");
        data.HasChanged |= account.Logins.Add($"{provider}:{id}");
        return new();
    }

    public object Delete(Account account)
    {
        data.HasChanged |= data.Accounts.Remove(account);
        return new();
    }

    Account? Owner(string provider, string id) => data.Accounts.Find(account => account.Logins.Contains($"{provider}:{id}"));

    Account Holder(string token, string use)
    {
        var userId = tokens.Check(token, use);
        // A token can outlive its account. After a deletion the id is no longer found, and the
        // player counts as signed out.
        return data.Accounts.Find(account => account.Id == userId) ?? throw Refusals.Unauthenticated();
    }
}
