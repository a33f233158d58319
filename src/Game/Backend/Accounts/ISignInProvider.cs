namespace Tumbrix.Backend.Accounts;

public enum ELoginType
{
    Apple = 0,
    Google = 1,
    Email = 2,
}

/// <summary>The platform's own sign-in, which proves to the backend who the player is.</summary>
public interface ISignInProvider
{
    /// <summary>Whether the provider only imitates a sign-in. The settings then tell the player.</summary>
    bool IsStandIn => false;

    /// <summary>Null when the platform has no such sign-in or the player backed out.</summary>
    Task<string?> GetToken(ELoginType type);
}
