namespace Tumbrix.Sdk.Rating;

/// <summary>When the player is asked to rate the game, and where.</summary>
public sealed class AppRaterConfig : RemoteConfigs
{
    /// <summary>The game's page in a store. While it is empty nobody is asked.</summary>
    public string RatingLink = "";

    /// <summary>The question comes once on a device, when this many ordinary levels have been won.</summary>
    public int AfterWins = 20;
}
