/*
 * Waits one frame after the start, then hangs the logo at the configured anchor and offset.
 */
namespace Tumbrix.Meta.Advertising;

/// <summary>Places the logo of an audio advert as the configuration says.</summary>
[Unused("no screen has one")]
sealed class AudioAdsPositionController : Component
{
    const int Columns = 3;

    [Given]
    public Box LogoRect = null!;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    protected override void OnStart() => Start(PlaceLogo());

    IEnumerator<Wait> PlaceLogo()
    {
        yield return Wait.Frame;
        var config = remoteConfigsManager.AdsConfig;
        // Anchors are numbered row by row from the top. TopRight is 2, so row 0 and column 2 give
        // (1, 1); BottomLeft is 6 and gives (0, 0).
        var (row, column) = Math.DivRem((int)config.AudioAdPositionAnchor, Columns);
        LogoRect.HangAt(new(column / 2f, 1 - row / 2f), new(config.AudioAdsLogoOffsetX, config.AudioAdsLogoOffsetY));
    }
}
