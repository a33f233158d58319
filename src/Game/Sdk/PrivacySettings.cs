/*
 * A change of the toggle is applied at once, so closing has nothing left to confirm. Shade and
 * panel both answer true.
 */
namespace Tumbrix.Sdk;

/// <summary>Lets the player allow or refuse analytics and crash reports.</summary>
sealed class PrivacySettings : Overlay
{
    Toggle allowed = null!;

    protected override Element Sketch() =>
        Stack(
            Shade(() => Close(true)),
            Panel(
                    "PRIVACY_TITLE",
                    Card(Strong("PRIVACY_ANALYTICS"), Space(), allowed = Toggle().OnChange(isOn => TamsekKelto.IsAnalyticsAllowed = isOn)),
                    Text("PRIVACY_EXPLANATION")
                )
                .OnClose(() => Close(true))
        );

    /// <summary>
    /// Reads the setting again at each enabling, so the toggle matches it.
    /// </summary>
    protected override void OnEnable() => allowed.Show(TamsekKelto.IsAnalyticsAllowed);
}
