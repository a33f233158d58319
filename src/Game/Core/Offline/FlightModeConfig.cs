namespace Tumbrix.Core.Offline;

/// <summary>Decides when a player without a connection is kept from playing.</summary>
sealed class FlightModeConfig : RemoteConfigs
{
    public bool FlightModeEnabled = true;

    /// <summary>How many games can be started on this device before starting one needs a connection.</summary>
    public int AllowedGames = 1;
    public bool UsePopUp = true;

    /// <summary>The popup's text. The popup shows its own, translated text while this is empty or unchanged.</summary>
    public string PopUpText = DefaultPopUpText;

    [NotRead]
    public bool UseFakeAd = true;

    [NotRead]
    public bool ForceNoInterstitial;

    [NotRead]
    public int AdSeconds = 5;

    /// <summary>Whether a running level stops when the connection drops.</summary>
    public bool InGamePopupEnabled;

    public const string DefaultPopUpText =
        "It seems that you are not connected to the internet. Check your connection to continue playing.";

    public override string MinVersion => "4.1.0.0";
}
