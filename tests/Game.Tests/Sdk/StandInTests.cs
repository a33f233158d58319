/*
 * Drives the local platform's on-screen ad card and checkout as a player would. The constructor
 * makes a camera and starts TamsekKelto on a local platform; each test then asks TamsekKelto for
 * something, waits or taps through the driver, and checks both the outcome and that no canvas is
 * left behind.
 */
using Tumbrix.Desktop.Local;

namespace Tumbrix.Game.Tests.Sdk;

public sealed class StandInTests : EngineTest
{
    readonly Driver driver = new();

    public StandInTests()
    {
        new SceneObject("Camera").Add<Camera>();
        TamsekKelto.Start(LocalPlatform.Create(null));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_sponsor_card_grants_after_five_real_seconds_unless_it_is_closed_before(bool isClosedEarly)
    {
        List<bool> answers = [];
        // The game's clock stands still here, so a countdown in scaled time would never answer.
        Time.Scale = 0;
        TamsekKelto.ShowRewardedVideo(answers.Add, "Retry");
        driver.Wait(4);
        Assert.Empty(answers);
        if (isClosedEarly)
            driver.Tap("SponsorCard/Close");
        // The waits add up to 5.2 seconds, just past the five, so a second answer after an early
        // close would show up too.
        driver.Wait(1.2f);

        Assert.Equal([!isClosedEarly], answers);
        Assert.Empty(Canvas.All);
        Assert.False(TamsekKelto.IsInterstitialAvailable());
        Assert.False(TamsekKelto.IsBannerAvailable());
    }

    [Theory]
    [InlineData("Confirm", true)]
    [InlineData("Cancel", false)]
    public void The_checkout_says_that_it_is_a_test_and_sells_only_when_confirmed(string button, bool isSold)
    {
        const string Week = "com.tessharov.iap.subscription.week";
        TamsekKelto.Purchase(Week);
        driver.Expect("Test purchase, no money is charged");
        driver.Expect("$4.99");
        driver.Tap($"TestCheckout/{button}");
        driver.Wait(0.5f);

        Assert.Equal(isSold, TamsekKelto.IsSubscribed(Week));
        Assert.Empty(Canvas.All);
    }
}
