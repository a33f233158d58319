namespace Tumbrix.Meta.Store;

/// <summary>The screen that shows the shop, and the screen before it. Both are reported with purchases in the shop.</summary>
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
