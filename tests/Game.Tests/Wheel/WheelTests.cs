/*
 * Tests the lucky wheel that is offered after a defeat, from the motion of WheelSpin alone to
 * payment, revival and crashes in the running game. Offer sets the slots, loses a level and opens
 * the popup; Spin then starts the wheel. A test that needs a certain result offers a single slot,
 * and the others read the result from the wheel's final position.
 */
using Tumbrix.Game.Tests.Rewards;
using Tumbrix.Game.Tests.Wallet;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Meta.Wallet;
using Tumbrix.Meta.Wheel;
using Tumbrix.Meta.Wheel.Screens;
using Tumbrix.Ui.Shared;

namespace Tumbrix.Game.Tests.Wheel;

public sealed class WheelTests : RewardTest
{
    static readonly ReviveLuckyWheelSlot Revive = new() { Type = ReviveLuckyWheelRewardType.FreeRevive };

    LuckyWheel Wheel => Scene.All<LuckyWheel>().Single();

    [Fact]
    public void Skipped_or_not_it_slows_down_and_stops_in_the_middle_of_its_slot()
    {
        foreach (int count in new[] { 3, 8, 12 })
            for (int slot = 0; slot < count; slot++)
                foreach (int skipAt in new[] { 0, 100, 1000 })
                {
                    // WheelSpin is driven by hand at 60 frames per second, without a scene.
                    var spin = new WheelSpin(slot, count);
                    for (int frame = 0; spin.IsSpinning; frame++)
                    {
                        // 900 frames are 15 seconds. This also bounds the loop, so a skipAt of
                        // 1000 is never reached and stands for a spin that nobody skips.
                        Assert.True(frame < 15 * 60, "It doesn't stop.");
                        if (frame == skipAt)
                            spin.Skip();
                        spin.Advance(1 / 60f);
                    }
                    // Turns the rotation into a position in slots. Slot 2 of 8 must end at -247.5
                    // degrees: 112.5 / 360 * 8 = 2.5, the middle of that slot.
                    Assert.Equal(slot + 0.5, (spin.Rotation + 360) / 360 * count, 0.001);
                }
    }

    [Fact]
    public void It_pays_what_stands_under_the_flap_and_closes_after_the_last_spin()
    {
        // Slot 0 pays 1, slot 7 pays 8, so the amount tells which slot has paid.
        Offer([.. Enumerable.Range(1, 8).Select(Gems)]);
        for (int spin = 0; spin < 2; spin++)
        {
            long before = Diamonds;
            Spin();
            // Nothing may be paid while the wheel still turns.
            Assert.Equal(before, Diamonds);
            Driver.Until(() => !Wheel.IsSpinning);

            // The flap is at the top, so the winner is the slot whose icon ends up highest.
            int top = Enumerable.Range(0, 8).MaxBy(slot => Wheel.GetSectorForSlot(slot).IconOf(isExtra: false).Box.WorldCenter.Y);
            Assert.Equal(top + 1, Diamonds - before);
        }
        Driver.Gone("ReviveLuckyWheelPopup");

        Assert.Equal(GameState.SecondChance, Game.State);
        Assert.False(Driver.Sees("LuckyWheelButton"));
        Assert.Equal(2, Reported("lucky_revive_wheel", "LuckyWheelAmount").Length);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_heart_revives_and_pays_its_extra_even_when_the_popup_is_closed_on_it(bool isClosed)
    {
        Offer(
            new ReviveLuckyWheelSlot
            {
                Type = Revive.Type,
                CurrencyType = InventoryType.Diamond,
                Amount = Prize,
            }
        );
        Spin();
        // Spin returns while the wheel is turning, so this closes the popup before the result is
        // shown.
        if (isClosed)
            Ui.Close<ReviveLuckyWheelPopup>();

        Game.Until(GameState.Playing);

        Assert.Equal(Prize, Diamonds);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(4)]
    [InlineData(12)]
    public void Killed_during_or_after_a_spin_it_has_paid_once_for_its_ticket(int seconds)
    {
        Offer(Gems(Prize));
        Game.Give(1, InventoryType.Vuvarur);
        Driver.Tap("SpinButton");
        Driver.Wait(seconds);

        // The first restart may still have to pay an interrupted spin. The second would reveal a
        // prize that is paid again on every start.
        Restart(crash: true);
        Restart(crash: true);

        Assert.Equal(Prize, Diamonds);
        Assert.Equal(0, Game.Balance(InventoryType.Vuvarur));
    }

    [Fact]
    public void A_video_that_is_broken_off_costs_no_spin()
    {
        Offer(Revive);
        advertiser.IsWatched = false;
        Driver.Tap("SpinButton");
        Driver.Wait(0.5f);

        Assert.False(Wheel.IsSpinning);
        // The label still shows both spins, so the broken-off video used up neither.
        Driver.Expect("SPIN (2/2)");
    }

    [Fact]
    public void A_double_click_on_its_cross_does_not_decline_the_revive_behind_it()
    {
        Offer(Revive);
        Driver.Wait(3);
        Driver.Tap("ReviveLuckyWheelPopup/Close");
        Driver.Wait(0.2f);
        // Taps the same spot by position, since the cross may be gone and the click should hit
        // whatever lies behind it. Y is flipped because Input.Position and TapAt count from
        // opposite edges.
        Driver.TapAt(Input.Position with { Y = Screen.Height - Input.Position.Y });
        Driver.Wait(1);

        Assert.Equal(GameState.SecondChance, Game.State);
        Driver.Expect("LuckyWheelButton");
    }

    static ReviveLuckyWheelSlot Gems(int amount) => new() { CurrencyType = InventoryType.Diamond, Amount = amount };

    void Offer(params ReviveLuckyWheelSlot[] slots)
    {
        // The config must be in place before the game begins. Two spins are allowed, which the
        // tests of the label and of the closing popup rely on.
        Game.With<ReviveLuckyWheelConfig>(config => config.Steps = [new() { SpinCount = 2, Slots = slots }]);
        Begin(level: 31);
        Game.Play(LevelType.Default).Lose();
        Driver.Tap("LuckyWheelButton");
    }

    void Spin()
    {
        Driver.Tap("SpinButton");
        // Waiting for the start makes the background tap fall within the spin.
        Driver.Until(() => Wheel.IsSpinning, seconds: 1);
        TapBackground();
    }
}
