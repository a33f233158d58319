namespace Tumbrix.Meta.Store;

/// <summary>The screens through which the player came to the shop. They are reported with purchases there.</summary>
public sealed class ShopScreenSource(string screenName = "", string prevScreenName = "")
{
    public string CurrentScreenName = screenName;
    public string PreviousScreenName = prevScreenName;

    internal void Reset()
    {
        CurrentScreenName = "";
        PreviousScreenName = "";
    }
}
