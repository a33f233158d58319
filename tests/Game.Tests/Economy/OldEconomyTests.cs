/*
 * Plays one account through two computers, home and away, that both hold savings from the old
 * economy. Each first saves such a state, and then the newer fields are cut out of the stored
 * records. Home converts the coins and spends some, after which away joins and must take over
 * home's result instead of converting again. Estate is the snapshot by which the two are compared.
 */
using Newtonsoft.Json.Linq;
using Tumbrix.Game.Tests.Backend;
using Tumbrix.Game.Tests.Wallet;
using Tumbrix.Meta.Economy;
using Tumbrix.Meta.Upgrades;
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Game.Tests.Economy;

/// <summary>An account with the old economy, as the last version of the game saved it on two computers.</summary>
public sealed class OldEconomyTests : TwoComputersTest
{
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Two_computers_convert_an_accounts_coins_once_and_what_the_first_does_with_them_stays(bool isCloudLate)
    {
        const int FireSpeed = 100;
        line.IsOfLastVersion = true;
        foreach (var computer in (TestGame[])[home, away])
        {
            Restart(computer, crash: true);
            computer.Get<UpgradeManager>().SetUpgrade(UpgradeType.CoinMultiplier, 1, silent: true);
            computer.Get<UpgradeManager>().SetUpgrade(UpgradeType.FireSpeed, FireSpeed, silent: true);
            computer.Record<EconomyConversionData>().IsConvertedNew = false;
            computer.Get<PlayerDataManager>().Save<EconomyConversionData>();
            computer.Give(1);
            computer.Driver.Wait(1);
            App.Quit();
        }
        foreach (var computer in (TestGame[])[home, away])
        {
            Restart(computer, crash: true);
            Strip<InventorySuperData>("Device", "Changes", "Deeds", "Others");
            Strip<EconomyConversionData>("IsConvertedNew");
            Preferences.Commit();
        }
        line.IsOfLastVersion = false;

        Restart(home, crash: true);
        var upgrades = home.Get<UpgradeManager>();
        var rate = (double)(upgrades.GetUpgradeCost(UpgradeType.FireSpeed) / upgrades.GetOldUpgradePrice(UpgradeType.FireSpeed));
        // Both computers hold the account's money, yet home must show one starting sum multiplied
        // once by the rate.
        Assert.Equal(StartingMoney * rate, home.Balance(), tolerance: 2);
        home.Give(500);
        upgrades.Upgrade(Power);
        home.Driver.Wait(1);
        // The snapshot is taken after a gift and a purchase, so it differs from a freshly
        // converted account. If away converted again or undid the purchase, the comparison would
        // fail.
        var estate = Estate(home);

        // In the late case KeepsSave is off only while away restarts. It is back on before the
        // pending data is saved, so the two accounts meet after away is already running.
        line.KeepsSave = !isCloudLate;
        Restart(away);
        line.KeepsSave = true;
        away.Get<DataServerManager>().dataManager.SavePendingData();
        away.Driver.Wait(1);
        Assert.Equal(estate, Estate(away));
        Restart(home);
        Assert.Equal(estate, Estate(home));

        static void Strip<T>(params string[] fields)
        {
            var key = $"Tumbrix_{typeof(T).Name}";
            // The stored JSON is edited directly, because saving through the game would write the
            // removed fields again.
            var record = JObject.Parse(Preferences.Get(key));
            Array.ForEach(fields, field => record.Remove(field));
            Preferences.Set(key, record.ToString());
        }
    }
}
