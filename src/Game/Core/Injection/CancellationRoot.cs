namespace Tumbrix.Core.Injection;

/// <summary>The token that ends all background work when the game quits.</summary>
public static class CancellationRoot
{
    public static CancellationToken Token => App.Token;
}
