/*
 * Replaces the source of adverts in tests: Show records the kind and reports the end within the
 * same call, with the result that IsWatched holds.
 */
namespace Tumbrix.Game.Tests.Advertising;

/// <summary>An advertiser whose adverts are over at once.</summary>
sealed class FakeAdvertiser : IAdvertiser
{
    public bool HasAdverts { get; set; } = true;
    public bool HasBanner { get; set; }
    public bool IsWatched { get; set; } = true;
    public List<AdKind> Shown { get; } = [];

    public TestGame Serve(TestGame game)
    {
        // Sets the function anew instead of wrapping it, so a change to the platform made earlier
        // through ChangePlatform is dropped.
        game.ChangePlatform = platform => platform with { Advertiser = this };
        return game;
    }

    /// <summary>
    /// A banner needs both flags, so with the defaults each kind except the banner is on offer.
    /// </summary>
    public bool Offers(AdKind kind) => HasAdverts && (HasBanner || kind != AdKind.Banner);

    public void Show(AdKind kind, Action<bool> onClosed)
    {
        Shown.Add(kind);
        onClosed(IsWatched);
    }

    public void SetBanner(bool isShown) { }
}
