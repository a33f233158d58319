using Tumbrix.Autoplay;
using Tumbrix.Desktop.Local;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Meta.Advertising;
using Tumbrix.Meta.Offers.Endless;
using Tumbrix.Meta.Offers.Screens;
using Tumbrix.Meta.Offers.Sources;
using Tumbrix.Meta.Subscription;
using Tumbrix.Meta.Subscription.Screens;

namespace Tumbrix.Director;

/// <summary>Script commands for offers, the store and adverts.</summary>
sealed class OfferCues(Stage stage) : ICues
{
    static DiContainer Game => ProjectContext.Container;

    /// <summary>Starts the game again at this level. From now on, the popups of packs may open by themselves.</summary>
    public void JumpToLevel(int level)
    {
        Game.Get<PlayerDataManager>().Get<LevelData>().Level = level;
        Game.Get<PlayerDataManager>().Save<LevelData>();
        Game.Get<StatManager>().SetStat(StatType.GamesPlayed, level - 1);
        stage.Chooser.IsOffered = true;
        stage.Restart(0);
    }

    /// <summary>Starts the game again at noon on the next day with this name: <c>sleepuntil Monday</c>.</summary>
    public void SleepUntil(string weekday)
    {
        int days = (Enum.Parse<DayOfWeek>(weekday) - Clock.Utc.DayOfWeek + 6) % 7 + 1;
        stage.Restart((float)(Clock.Utc.Date.AddDays(days + 0.5) - Clock.Utc).TotalSeconds);
        Dismiss();
    }

    /// <summary>Closes all popups except timed offers and the subscription's reward.</summary>
    public void Dismiss()
    {
        do stage.Driver.Wait(1);
        while (OpenPopups.Close(except: popup => popup is TimedOfferPopupBase or SubscriptionRewardPopup));
    }

    /// <summary>Sets a switch of the settings file from the next start on: <c>setting Banners true</c>.</summary>
    public void Setting(string name, string value)
    {
        stage.Settings ??= new();
        var property = typeof(LocalSettings).GetProperty(name) ?? throw new DriverException($"There is no setting {name}.");
        property.SetValue(stage.Settings, bool.Parse(value));
    }

    /// <summary>Puts both endless offers on a step, counted from 1.</summary>
    public void ClimbTo(int step)
    {
        Game.Get<EndlessIap1Manager>().Data.RewardIndex = step - 1;
        Game.Get<EndlessIap2Manager>().Data.RewardIndex = step - 1;
    }

    /// <summary>Adds an offer for this skin.</summary>
    public void OfferSkin(string skinId)
    {
        var source = Game.Get<SkinTimedOffersSourceManager>();
        source.Catalogue.Add(new(1, skinId, skinId));
        source.TryShowOffers();
    }

    /// <summary>From the next start on, interstitials may also be shown to new players.</summary>
    public void EndGracePeriod() => stage.Configuring += () => RemoteConfigs.GetItemOrDefault<AdsConfig>().EnableFSGracePeriod = false;

    public void Interstitial() => Game.Get<GameAdsManager>().TryShowInterstitialVideo(onComplete: null);

    public void Member(string expected)
    {
        if (Game.Get<SubscriptionManager>().IsSubscriptionActive != bool.Parse(expected))
            throw new DriverException($"The player's membership should be {expected}.");
    }
}
