namespace Tumbrix.Sdk.Rating;

/// <summary>When the player is asked to rate the game, and where.</summary>
public sealed class AppRaterConfig : RemoteConfigs
{
    /// <summary>The game's page in a store. While it is empty nobody is asked.</summary>
    public string RatingLink = "";

    public int AfterWins = 20;
}
