using System.Buffers.Text;
using System.Text;
using Newtonsoft.Json;

namespace Tumbrix.Backend.Accounts;

/// <summary>
/// The tokens of a signed-in account. The backend alone says when they have expired: the device's clock may be off by any amount.
/// </summary>
public sealed class Session
{
    [JsonConstructor]
    internal Session(string? token, string? refreshToken)
    {
        if (token?.Split('.') is not [_, var claims, _] || !Base64Url.IsValid(claims))
            throw new JsonException("The session token is malformed.");
        Token = token;
        RefreshToken = refreshToken ?? "";
        UserId = ApiJson.Read<Claims>(Encoding.UTF8.GetString(Base64Url.DecodeFromChars(claims))).Uid
            ?? throw new JsonException("The session token names no user.");
    }

    [JsonIgnore]
    public string UserId { get; }

    [JsonProperty]
    internal string Token { get; }

    [JsonProperty]
    internal string RefreshToken { get; }

    sealed record Claims(string? Uid);
}
