namespace Tumbrix.Sdk.Adverts;

public enum AdKind
{
    Rewarded,
    Interstitial,
    Banner,
}

/// <summary>The source of the adverts.</summary>
public interface IAdvertiser
{
    bool Offers(AdKind kind);

    /// <summary>Covers the game with an advert and reports whether it was watched to its end.</summary>
    void Show(AdKind kind, Action<bool> onClosed);

    void SetBanner(bool isShown);
}
