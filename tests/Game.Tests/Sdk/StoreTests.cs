/*
 * Checks when purchases through the local storefront are answered, what survives a crash and what
 * restoring returns. The test class is itself the store's listener and writes each outcome to one
 * list. Start plays the part of a new run over the same folder, so calling it without settling the
 * device first acts as a crash. A checkout leaves its callback in a field, which a test calls to
 * confirm or cancel.
 */
using System.IO;
using Tumbrix.Desktop.Local;
using Tumbrix.Game.Tests.Backend;

namespace Tumbrix.Game.Tests.Sdk;

public sealed class StoreTests : IIAPListener, IDisposable
{
    const string Diamonds = "com.tessharov.iap.diamonds.tier1";
    const string NoAds = "com.tessharov.iap.noads";
    const string Week = "com.tessharov.iap.subscription.week";

    readonly string folder = Directory.CreateTempSubdirectory("tumbrix").FullName;
    readonly List<string> heard = [];
    /// <summary>
    /// Set when a checkout opens, so Purchase must come first. An unknown product opens none, which
    /// is why that case has no choice to give.
    /// </summary>
    Action<bool> answer = null!;
    /// <summary>
    /// Runs inside OnPurchaseComplete, before the store gets its true.
    /// </summary>
    Action? whileGranting;

    public StoreTests() => Start();

    [Theory]
    [InlineData(Diamonds, true, Diamonds)]
    [InlineData(Diamonds, false, "UserCancelled")]
    [InlineData("unknown", null, "ProductUnavailable")]
    public void A_purchase_is_answered_once_and_after_the_call(string product, bool? isConfirmed, string expected)
    {
        TamsekKelto.Purchase(product);
        if (isConfirmed is { } choice)
            answer(choice);
        Assert.Empty(heard);
        Device.Settle();
        // A second run would repeat an answer that was left open, so this start proves the "once".
        Start();
        Assert.Equal([expected], heard);
    }

    [Fact]
    public void A_purchase_paid_just_before_a_crash_is_granted_at_the_next_start_and_then_never_again()
    {
        TamsekKelto.Purchase(Diamonds);
        answer(true);
        // Nothing has settled yet, so the first start must deliver the paid purchase and the
        // second must add nothing.
        Start();
        Start();
        Assert.Equal([Diamonds], heard);
    }

    [Fact]
    public void A_crash_between_the_saved_grant_and_the_store_hearing_of_it_grants_nothing_twice()
    {
        var storeFile = $"{folder}/store.json";
        var unfinished = "";
        whileGranting = () => unfinished = File.ReadAllText(storeFile);
        Buy(Diamonds);
        // Puts back the store file as it was during the grant. To the store the purchase is still
        // open, so the repeat has to be recognised from what is kept outside this file.
        File.WriteAllText(storeFile, unfinished);
        Start();
        Assert.Equal([Diamonds], heard);
    }

    [Fact]
    public void Restoring_brings_back_what_lasts_and_a_subscription_ends()
    {
        Array.ForEach([Diamonds, NoAds, Week], Buy);
        Assert.Equal([NoAds, Week, "restored"], Restore());
        Assert.True(TamsekKelto.IsSubscribed(Week));

        // Exactly seven days end the week, while the lasting product is still restored.
        Clock.Utc += TimeSpan.FromDays(7);
        Assert.Equal([NoAds, "restored"], Restore());
        Assert.False(TamsekKelto.IsSubscribed(Week));
    }

    [Fact]
    public void Premium_for_good_outlives_the_run_and_a_period_does_not()
    {
        TamsekKelto.SetPremiumPeriod(true);
        Assert.Equal((true, false), (TamsekKelto.IsPremium(), TamsekKelto.IsIAPPremium()));
        Start();
        Assert.False(TamsekKelto.IsPremium());
        TamsekKelto.EnablePremium();
        Start();
        Assert.True(TamsekKelto.IsIAPPremium());
    }

    public void Dispose()
    {
        App.Reset();
        Directory.Delete(folder, recursive: true);
    }

    bool IIAPListener.OnPurchaseComplete(ProductReceivedInfo product)
    {
        whileGranting?.Invoke();
        heard.Add(product.ProductId);
        return true;
    }

    void IIAPListener.OnPurchaseFailure(TamsekPurchaseFailureReason reason, ProductReceivedInfo? product, string description) =>
        heard.Add($"{reason}");

    void IIAPListener.OnPurchaseDeferred(ProductReceivedInfo product) => heard.Add("deferred");

    void IIAPListener.OnInitializationStateChanged(IAPInitializationState state) { }

    /// <summary>
    /// Clears the app but reopens the same preferences and store file. The list of outcomes is not
    /// emptied, so it adds up over several runs.
    /// </summary>
    void Start()
    {
        App.Reset();
        Preferences.Open(folder);
        TamsekKelto.Start(
            LocalPlatform.Create(null) with
            {
                Storefront = new LocalStorefront($"{folder}/store.json", true, (_, asked) => answer = asked),
            }
        );
        TamsekKelto.RegisterIAPListener(this);
        TamsekKelto.OnGameInteractable();
    }

    void Buy(string product)
    {
        TamsekKelto.Purchase(product);
        answer(true);
        Device.Settle();
    }

    /// <summary>
    /// Returns the shared list itself, emptied first, so that earlier purchases don't count as
    /// restored.
    /// </summary>
    List<string> Restore()
    {
        heard.Clear();
        TamsekKelto.RestorePurchases((worked, error) => heard.Add(worked ? "restored" : error));
        Device.Settle();
        return heard;
    }
}
