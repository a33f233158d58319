namespace Tumbrix.Meta.Leagues;

/// <summary>The look of one league.</summary>
[NotYet("Only what the menu asks.")]
public sealed class LeagueTierSkin
{
    public string Id = "";

    /// <summary>The icon on its tab.</summary>
    public string NavBar = "";
}
