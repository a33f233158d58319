namespace Tumbrix.Sdk.Rating;

/// <summary>When the player is asked to rate the game, and where.</summary>
public sealed class AppRaterConfig : RemoteConfigs
{
    /// <summary>The address of the game's page in a store. If it is empty, the player isn't asked to rate the game.</summary>
    public string RatingLink = "";

    public int AfterWins = 20;
}
