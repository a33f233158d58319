namespace Tumbrix.Core.Offline;

[NotYet("Drawn once the interface kit stands.")]
public sealed class NoInternetPopupView : Component
{
    public static NoInternetPopupView Create(Transform parent) =>
        parent.Object.Child(nameof(NoInternetPopupView)).Add<NoInternetPopupView>();

    public void Show(string text, bool canClose) => Object.IsActive = true;
}
