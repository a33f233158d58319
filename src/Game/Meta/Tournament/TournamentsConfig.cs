using Tumbrix.Meta.Wallet;

namespace Tumbrix.Meta.Tournament;

/// <summary>The daily tournament.</summary>
[NotYet("There is no tournament.")]
public sealed class TournamentsConfig : RemoteConfigs
{
    public Currencies<string> FirstPlaceRewards = new();

    public bool IsFeatureEnabled => false;

    public override string MinVersion => "4.0.0.0";
}
