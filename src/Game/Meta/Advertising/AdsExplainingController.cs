namespace Tumbrix.Meta.Advertising;

/// <summary>Explains once why there are adverts.</summary>
[NotYet("Nothing is explained.")]
public class AdsExplainingController
{
    /// <summary>True only when the popup has opened; then <paramref name="onAnswered"/> hears once whether the player agreed.</summary>
    public virtual bool TryShowPopupBeforeInterstitial(Action<bool> onAnswered) => false;

    public void TryShowPopupAfterInterstitial() { }
}
