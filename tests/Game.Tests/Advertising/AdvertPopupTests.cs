/*
 * Tests the popups, offers and banner that surround adverts: the explanation before or after an
 * interstitial, the starter pack ahead of a level or an advert, the banner and its purchase, and
 * the place of an audio advert's logo. The constructor puts a FakeAdvertiser into the platform, so
 * that adverts end at once and can be counted. A typical test sets a config, reaches a level,
 * calls Request and compares answers, the list that collects the game's reply to each request.
 */
using Tumbrix.Game.Tests.Offers;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Meta.Advertising;
using Tumbrix.Meta.Advertising.Screens;
using Tumbrix.Meta.Offers;
using Tumbrix.Meta.Purchases;
using Tumbrix.Meta.Store;
using Tumbrix.Meta.Store.Screens;
using Tumbrix.Ui.Shared;
using Tumbrix.Ui.Shared.Navigation;

namespace Tumbrix.Game.Tests.Advertising;

public sealed class AdvertPopupTests : OfferTest
{
    readonly FakeAdvertiser adverts = new();
    /// <summary>
    /// Holds one entry per callback, in order. Tests compare the whole list, so a request that is
    /// answered twice fails as well as one that is answered wrongly.
    /// </summary>
    readonly List<bool> answers = [];

    public AdvertPopupTests()
    {
        // The function already set is kept in a local and called first, so its other changes to
        // the platform survive and only Advertiser is replaced. Reading Game.ChangePlatform inside
        // the lambda instead would make it call itself without end.
        var withStore = Game.ChangePlatform;
        Game.ChangePlatform = platform => withStore(platform) with { Advertiser = adverts };
        Game.With<AdsConfig>(c => c.EnableFSGracePeriod = false);
    }

    [Theory]
    [InlineData("ADS_EXPLAINING_PLAY", true)]
    [InlineData("ADS_EXPLAINING_SHOP", false)]
    [InlineData("AdsExplainingPopup/Close", false)]
    public void The_explanation_comes_once_and_only_a_yes_brings_the_advert(string choice, bool isShown)
    {
        Explain(beforeInterstitial: true);
        Reach(2);
        Request();
        Driver.Tap(choice);
        Driver.Wait(0.5f);
        Assert.Equal([isShown], answers);

        // The second request needs no tap and is answered with true whatever was chosen before,
        // for example [false, true] after the shop button. That shows that the explanation does
        // not return.
        Reach(2);
        Request();
        Assert.Equal([isShown, true], answers);
    }

    [Fact]
    public void Who_has_paid_for_no_adverts_is_not_asked_to_accept_them()
    {
        Explain(beforeInterstitial: true);
        Reach(2);
        // Premium is switched on just before the request, after the explanation was due. The
        // answer must then come without any tap.
        TamsekKelto.EnablePremium();
        Request();
        Assert.Equal([false], answers);
        Assert.False(Ui.IsShown<AdsExplainingPopup>());
    }

    [Fact]
    public void A_level_s_end_never_waits_for_the_explanation_which_then_comes_in_the_menu()
    {
        Explain(beforeInterstitial: true);
        Reach(2);
        Game.Play().Lose().GoOn();
        // GoOn has already come back from the level, so its end did not wait for this button. The
        // game itself asked for this advert, not Request, so the check reads adverts.Shown instead
        // of answers.
        Driver.Tap("ADS_EXPLAINING_PLAY");
        Driver.Wait(0.5f);
        Assert.Equal([AdKind.Interstitial], adverts.Shown);
    }

    [Fact]
    public void The_shop_s_teaser_explains_itself()
    {
        Game.With<AdsConfig>(c => c.EnableShopTeaserNoAdsAfterPurchase = true);
        Reach(2);
        Ui.Open<StorePanel>(new ShopStorePanelProperties(NavBarTabType.Shop, new("", ""), ShopSection.NoAdsAnyPurchaseTeasing)).Forget();
        Driver.Wait(1);
        Driver.Tap("NoAdsShopSection/Teaser");
        Driver.Expect(nameof(AdsExplainingShopPopup));
    }

    [Fact]
    public void Otherwise_it_follows_the_first_advert()
    {
        Explain(beforeInterstitial: false);
        Reach(2);
        Request();
        // The answer is already there while the popup is still open, so the advert did not wait
        // for it.
        Assert.Equal([true], answers);
        Assert.True(Ui.IsVisible<AdsExplainingPopup>());
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_starter_pack_holds_up_one_level_start_and_lets_it_go_on(bool buys)
    {
        Game.With<PreLevelStarterPackConfig>(c => c.IsEnabled = true);
        Reach(3);
        // This is another popup, which has to go before the start button can be tapped.
        Driver.Tap("StarterPackTimedOfferPopup/Close");
        Driver.Tap("StartButton");
        Driver.Tap(buys ? "PreLevelStarterPackPopup/PurchaseButton" : "PreLevelStarterPackPopup/Close");
        if (buys)
        {
            PayAndWait();
            Driver.Tap("CONTINUE");
        }
        Game.Until(GameState.Playing);

        // At the same level the pack stays away from both players. One level later only the player
        // who closed it without buying can see it again.
        Reach(3);
        Assert.False(Game.Get<PreLevelStarterPackController>().CanShow());
        Reach(4);
        Assert.Equal(!buys, Game.Get<PreLevelStarterPackController>().CanShow());
    }

    [Fact]
    public void The_starter_pack_in_the_place_of_an_advert_is_followed_by_that_advert_once()
    {
        Game.With<PreLevelStarterPackConfig>(c =>
        {
            c.IsEnabled = c.TriggerOnInterstitial = true;
            // Five shows per session with no levels between them would allow the pack to come
            // back, so a single true shows that closing it leads on to the advert.
            c.MaxCountPerSession = 5;
            c.LevelPassedBetweenShow = 0;
        });
        Reach(3);
        Request();
        Driver.Tap("PreLevelStarterPackPopup/Close");
        Driver.Wait(0.5f);
        Assert.Equal([true], answers);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_banner_stands_under_levels_until_its_end_is_bought(bool isPlainCross)
    {
        adverts.HasBanner = true;
        Game.With<BannerConfiguration>(c => c.bannerCloseButtonEnabled = isPlainCross);
        Reach(2);
        Assert.False(TamsekKelto.Ads.IsBannerShowing);
        Game.Play().Driver.Step();
        Assert.True(TamsekKelto.Ads.IsBannerShowing);

        string button = isPlainCross ? "BannerNoAdsBackground/Button" : "BannerNoAdsStrip/Button";
        Driver.Tap(button);
        // The first payment is left unconfirmed. The level must stay paused without a loading
        // popup, and the button must still be there for a second try, after which only one product
        // is on record.
        PayAndWait(isConfirmed: false);
        Assert.Equal(GameState.Paused, Game.State);
        Assert.False(Ui.IsVisible<LoadingPopup>());
        Driver.Tap(button);
        PayAndWait();
        Assert.False(Driver.Sees(button));
        Assert.Single(Game.Record<PurchaseData>().ChargedProducts);
        // A crash right after the purchase shows that it had been saved by then.
        Game.Restart(crash: true).Play();
        Assert.False(TamsekKelto.Ads.IsBannerShowing);
    }

    [Fact]
    public void The_banner_leaves_the_room_below_a_bridge_to_its_hint()
    {
        adverts.HasBanner = true;
        Reach(2);
        // HasBanner is true throughout, so only the type of level can keep the banner away here.
        Game.Play(LevelType.DestroyableFloor).Driver.Step();
        Assert.False(TamsekKelto.Ads.IsBannerShowing);

        Game.Lose().GoOn();
        Game.Play(LevelType.Default).Driver.Step();
        Assert.True(TamsekKelto.Ads.IsBannerShowing);
    }

    /// <summary>
    /// A ratio of 1.9 is 0.12 from 1.78 and 0.27 from 2.17, so it takes the 0 and gives 145. A
    /// ratio of 2 is 0.22 and 0.17 away, so it takes the 40 and gives 185.
    /// </summary>
    [Theory]
    [InlineData(1.9f, 145)]
    [InlineData(2, 185)]
    public void The_offer_stands_as_high_as_the_nearest_shape_of_screen_asks(float ratio, int height) =>
        Assert.Equal(height, BannerNoAdsController.HeightFor(ratio, [new(1.78f, 0), new(2.17f, 40)]));

    [Fact]
    public void The_logo_of_an_audio_advert_hangs_at_its_corner()
    {
        Game.With<AdsConfig>(c => c.AudioAdPositionAnchor = AudioAdPosition.BottomCenter).Start();
        var logo = new SceneObject("Logo");
        logo.Add<AudioAdsPositionController>(it => it.LogoRect = logo.Box);
        Driver.Step(3);
        Assert.Equal(new Vector2(0.5f, 0), logo.Box.AnchorMin);
        Assert.Equal(new Vector2(-100, -230), logo.Box.Position);
    }

    void Explain(bool beforeInterstitial) =>
        Game.With<AdsConfig>(c =>
        {
            c.ShowAdsExplainingPopup = true;
            c.ShowAdsExplainingPopupBeforeInter = beforeInterstitial;
        });

    /// <summary>
    /// Asks for an interstitial and lets three frames pass, in which the game can answer or open a
    /// popup. Where a popup holds up the advert, the answer comes only after the test has tapped
    /// it.
    /// </summary>
    void Request()
    {
        Game.Get<GameAdsManager>().TryShowInterstitialVideo(answers.Add);
        Driver.Step(3);
    }
}
