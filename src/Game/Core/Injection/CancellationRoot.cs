namespace Tumbrix.Core.Injection;

/// <summary>The token that is cancelled when the game quits, so that background work ends.</summary>
public static class CancellationRoot
{
    public static CancellationToken Token => App.Token;
}
