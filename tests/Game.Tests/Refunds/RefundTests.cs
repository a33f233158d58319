/*
 * Puts the player in possession of something the config no longer allows, such as levels above a
 * limit or a retired skin, and checks that the popup pays for it once. The refund tests write the
 * records first, change the config next, and then start the check by a restart or a direct call,
 * because a refund arises from the difference between the two. The last test skips the check and
 * opens the older popup with a fixed amount.
 */
using Tumbrix.Game.Tests.Rewards;
using Tumbrix.Gameplay.Modes.Bridge;
using Tumbrix.Meta.Refunds;
using Tumbrix.Meta.Refunds.Screens;
using Tumbrix.Meta.Skins;
using Tumbrix.Meta.Upgrades;
using Tumbrix.Ui.Shared;

namespace Tumbrix.Game.Tests.Refunds;

public sealed class RefundTests : RewardTest
{
    const UpgradeType Weapon = UpgradeType.WeaponDefaultPower;
    const string Claim = "RefundPopup/ClaimButton";

    List<ItemSkins> Skins => Game.Record<ItemSkinsData>().SkinsPerWeapon;

    [Fact]
    public void Levels_above_a_new_limit_are_paid_back_once_whenever_the_game_is_killed()
    {
        Begin();
        long price = OwnLevelsAboveLimit();

        Restart();
        // This kill falls between the check and the claim. Level 10 with 0 coins shows that the
        // levels are already cut while the payment still waits for the tap.
        Game.Restart(crash: true);
        Assert.Equal(10, Upgrades.GetUpgradeLevel(Weapon));
        Assert.Equal(0, Coins);
        Driver.Tap(Claim);
        // Killing the game straight after the tap shows that the payment is kept and that the
        // popup does not return.
        Game.Restart(crash: true);
        Driver.Wait(1);

        Assert.Equal(price, Coins);
        Assert.False(Driver.Sees(Claim));
    }

    [Fact]
    public void A_retired_skin_is_paid_once_though_it_is_found_twice_and_other_weapons_keep_their_look()
    {
        Begin();
        var catalogue = Game.Get<RemoteConfigsManager>().ItemSkinsConfig;
        var (first, second) = (catalogue.SkinsOf(0), catalogue.SkinsOf(1));
        var bought = first.First(skin => skin.UnlockMode == SkinUnlockMode.Purchase);
        Skins.Clear();
        Skins.Add(
            new()
            {
                HostItemId = 0,
                UnlockedIds = [first[0].SkinId, bought.SkinId],
                EqippedIndex = 1,
            }
        );
        Skins.Add(new() { HostItemId = 1, UnlockedIds = [second[0].SkinId, second[1].SkinId] });
        // The skin comes from the loaded config, so the flag set here is what the manager reads.
        // It is also the equipped skin, at index 1.
        bought.Deprecated = true;

        Game.Get<RefundManager>().CheckRefundsOnInit();
        Game.Get<RefundManager>().CheckRefundsOnInit();
        HoldsPopups = false;
        Driver.Tap(Claim);
        Driver.Gone("RefundPopup");
        Driver.Wait(1);

        Assert.False(Driver.Sees(Claim));
        Assert.Equal(bought.Cost, Diamonds);
        // The first weapon falls back from index 1 to its first skin. The second never had an
        // index set, so it stays at 0.
        Assert.Equal([first[0].SkinId, second[0].SkinId], Skins.Select(weapon => weapon.EquippedId));
        Assert.DoesNotContain(bought.SkinId, Skins[0].UnlockedIds);
    }

    [Theory]
    [InlineData(true, 0)]
    [InlineData(false, 900)]
    public void The_bridges_coins_come_back_when_it_is_switched_off_after_any_other_refund(bool hasBridge, int coins)
    {
        Begin();
        long price = OwnLevelsAboveLimit();
        Game.Record<RefundData>().BridgeDefencePotentialRefund = 900;
        Game.Get<PlayerDataManager>().Save<RefundData>();
        Game.With<BridgeDefenceConfig>(config => config.IsDefenceEnabled = hasBridge);
        Game.Restart();

        Driver.Tap(Claim);
        Driver.Wait(3);
        // With the bridge off, its refund has a popup of its own after the first, so the total is
        // the price plus 900. With the bridge on, the 900 stays in the record unpaid.
        if (!hasBridge)
            Driver.Tap(Claim);

        Assert.Equal(price + coins, Coins);
        Assert.Equal(hasBridge ? 5 : 0, Upgrades.GetUpgradeLevel(UpgradeType.DefenceBridgePower));
    }

    [Fact]
    public void The_older_popup_pays_once_for_two_taps()
    {
        Begin();
        Ui.Open<UpgradesRollbackPopup>(new UpgradesRollbackPopupProperties(250)).Forget();
        var claim = Driver.Expect("UpgradesRollbackPopup/ClaimButton").Get<Button>()!;

        claim.Tap();
        claim.Tap();
        Driver.Gone("UpgradesRollbackPopup");

        Assert.Equal(250, Coins);
    }

    /// <summary>Raises the weapon above a new limit, and returns the refund that is due for the levels above the limit.</summary>
    long OwnLevelsAboveLimit()
    {
        Upgrades.SetUpgrade(UpgradeType.DefenceBridgePower, 5, silent: true);
        Upgrades.SetUpgrade(Weapon, 12, silent: true);
        Game.With<ItemUpgradeConfig>(config => config.MaxUpgradeLevel = 10);
        // Only levels 11 and 12 are counted. The bridge's 5 levels lie below the limit of 10 and
        // add nothing.
        return (long)Upgrades.GetUpgradeCost(Weapon, 10, 12);
    }
}
