/*
 * Answers requests to read or change an account's name and avatar, replying in both cases with a
 * profile built from the account's values at that moment.
 */
using Newtonsoft.Json.Linq;

namespace Tumbrix.Desktop.Server;

/// <summary>Reads and changes the player's name and avatar.</summary>
static class ProfileCalls
{
    public static object Get(Account account) => new { PlayerProfile = Profile(account) };

    public static object Update(Account account, JObject request)
    {
        // A name or avatar that is absent or null in the request keeps its stored value.
        account.DisplayName = (string?)request["display_name"] ?? account.DisplayName;
        account.AvatarId = (string?)request["avatar_id"] ?? account.AvatarId;
        return new { PlayerProfile = Profile(account), Result = "SUCCESS" };
    }

    static object Profile(Account account) =>
        new
        {
            UserId = account.Id,
            account.DisplayName,
            account.AvatarId,
        };
}
