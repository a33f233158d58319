/*
 * Combines a lasting purchase, kept in the preferences, with a subscription period that is held
 * only in memory. Whenever the combined state may have changed, Announce hides the banner if
 * needed and tells the listeners.
 */
namespace Tumbrix.Sdk.Adverts;

/// <summary>Whether the player is spared banners and interstitials: for good, or while a subscription runs.</summary>
sealed class TamsekPremium
{
    const string Key = "TAMSEK_PREMIUM";

    public event Action<bool>? Changed;

    public bool IsForGood { get; private set; } = Preferences.Get(Key) != "";
    public bool HasPeriod { get; private set; }

    public void Enable()
    {
        if (IsForGood)
            return;
        IsForGood = true;
        Preferences.Set(Key, "1");
        Preferences.Commit();
        Announce();
    }

    public void SetPeriod(bool isActive)
    {
        if (HasPeriod == isActive)
            return;
        HasPeriod = isActive;
        // With a lasting purchase the combined state stays true, so there is nothing to announce.
        if (!IsForGood)
            Announce();
    }

    void Announce()
    {
        var isPremium = IsForGood || HasPeriod;
        if (isPremium)
            TamsekKelto.HideBanner();
        Guard.Raise(Changed, isPremium);
    }
}
