using System.Buffers.Text;
using System.Security.Cryptography;
using System.Text;

namespace Tumbrix.Desktop.Server;

/// <summary>Issues and checks signed web tokens. A session token is valid for an hour, and a refresh token for a month.</summary>
sealed class Tokens(byte[] secret, long now)
{
    public const string Session = "session";
    public const string Refresh = "refresh";

    const int Hour = 3600;
    const int Month = 30 * 24 * Hour;

    public object Issue(Account account) =>
        new { Token = Write(new(account.Id, now + Hour, Session)), RefreshToken = Write(new(account.Id, now + Month, Refresh)) };

    /// <summary>Returns the token's user id, or null if the token is forged, has expired or is meant for another use.</summary>
    public string? Check(string token, string use)
    {
        if (token.Split('.') is not [var header, var payload, var signature] || signature != Sign($"{header}.{payload}"))
            return null;
        var claims = ApiJson.Read<Claims>(Encoding.UTF8.GetString(Base64Url.DecodeFromChars(payload)));
        return claims.Use == use && now < claims.Exp ? claims.Uid : null;
    }

    static string Encode(object part) => Base64Url.EncodeToString(Encoding.UTF8.GetBytes(ApiJson.Write(part)));

    string Write(Claims claims)
    {
        var signed = $"{Encode(new { Alg = "HS256", Typ = "JWT" })}.{Encode(claims)}";
        return $"{signed}.{Sign(signed)}";
    }

    string Sign(string text) => Base64Url.EncodeToString(HMACSHA256.HashData(secret, Encoding.UTF8.GetBytes(text)));

    sealed record Claims(string Uid, long Exp, string Use);
}
