/*
 * Checks the multiplier spinner: which segment a position falls in, and what is paid after a video
 * or a skip. Show opens the widget over a stopped level with 12 coins, 100 diamonds and 4 piggy
 * coins, and passes this class as the owner, whose callback counts how often the spinner finishes.
 */
using Tumbrix.Game.Tests.Wallet;
using Tumbrix.Gameplay.Cannon;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Meta.Wallet;
using Tumbrix.Ui.LevelFlow.Hud;
using Tumbrix.Ui.Shared;
using Tumbrix.Ui.Shared.Multiplying;

namespace Tumbrix.Game.Tests.LevelEnd;

public sealed class SpinnerTests : LevelEndTest, IHasSpinnerWidget
{
    int finishes;

    void IHasSpinnerWidget.AfterSpinnerWidget() => finishes++;

    [Theory]
    [InlineData(-250, 1.5f)]
    [InlineData(-150, 1.5f)]
    [InlineData(-149, 2.5f)]
    [InlineData(0, 3)]
    [InlineData(100, 2.5f)]
    [InlineData(250, 1.5f)]
    [InlineData(251, 2)]
    public void The_segments_are_mirrored_and_cover_the_whole_sweep(float position, float expected) =>
        Assert.Equal(expected, SpinnerResultSegment.At(SpinnerResultSegment.Mirrored([1.5f, 2.5f, 3]), position).Multiplier);

    [Fact]
    public void A_second_try_keeps_the_segment_and_pays_the_whole_result_once()
    {
        var spinner = Show();
        // Waits for the arrow to be well inside a 2.5 segment, so that the result is known.
        Driver.Until(() => spinner.Dial.ArrowPosition is > 60 and < 140);
        advertiser.IsWatched = false;
        spinner.MultiplyClick();
        Driver.Wait(0.4f);

        advertiser.IsWatched = true;
        TapTwice("MultiplyButton");
        spinner.Skip();
        Driver.Wait(0.1f);

        // The second tap has sped up the animation, which is therefore over by now.
        Assert.Equal(1, finishes);
        // Coins are 12 * 2.5 = 30, and diamonds 40 * 2.5 = 100, as the 100 are capped at 40 first.
        // The 4 piggy coins become 10, of which the wallet gets the 6 extra here.
        Assert.Equal((30, 100, 6), (Game.Balance(), Game.Balance(InventoryType.Diamond), Game.Balance(InventoryType.PiggyCoin)));
        Assert.Equal(10, Takings.CollectedInLevelPiggyCoins);
    }

    [Fact]
    public void Skipping_pays_the_plain_loot_and_takes_its_time()
    {
        Show().Skip();

        // Skipping finishes between 2.1 and 2.3 seconds later, not at once.
        Driver.Wait(2.1f);
        Assert.Equal(0, finishes);
        Driver.Wait(0.2f);

        Assert.Equal((1, 12, 40), (finishes, Game.Balance(), Game.Balance(InventoryType.Diamond)));
    }

    SpinnerWidget Show()
    {
        // The cap must be in place before the spinner is shown with 100 diamonds.
        Game.With<MultiplySpinnerConfig>(config => config.LevelLoseDiamondsMax = 40);
        Play();
        Game.Get<CannonManager>().SetAllCannonsGhost("No ball must end the level meanwhile");
        Game.Get<SlowMotionManager>().StopTime(immediate: true);
        Takings.AddPiggyCoins(4);
        var spinner = Views.Make<SpinnerWidget>(Game.Get<IUiManager>().GetScreen<InventoryHudPanelNew>()!.Transform);
        spinner.Create(this, isLevelComplete: true);
        spinner.Show(12, 100);
        return spinner;
    }
}
