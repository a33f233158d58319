/*
 * Checks how drops move, bounce and come to rest, and how the drop pools deal with bad entries.
 * The first test calls DropMotion.Step directly, while the next two run real drops through the
 * level and judge them by position, sound and tween. The last asks for pools that cannot be made
 * and counts the logged errors.
 */
using Tumbrix.Gameplay.Balls;
using Tumbrix.Gameplay.Drops;
using Tumbrix.Gameplay.Drops.Kinds;

namespace Tumbrix.Game.Tests.Drops;

public sealed class DropMotionTests : DropTest
{
    const float Radius = 0.2f;

    [Theory]
    [InlineData(0, 0.1f, 1, -1, true, 1, 0)]
    [InlineData(0, 0.1f, 1, -1.5f, true, 1, 0.6f)]
    [InlineData(0, 0.1f, 1, -1.5f, false, 1, -1.5f)]
    [InlineData(4.6f, 3, 2, 0, true, -2, 0)]
    [InlineData(-4.6f, 3, 2, 0, true, -2, 0)]
    public void Floor_and_walls_turn_a_drop(float x, float y, float speedX, float speedY, bool hasFloor, float afterX, float afterY)
    {
        var motion = new DropMotion { Velocity = new(speedX, speedY) };
        // Zero seconds keep travel and gravity out of the result, leaving only the contact. A fall
        // at 1.5 comes back at 0.6, while a fall at 1 is too slow to bounce and ends at 0. Without
        // a floor, both speed and height stay as they were.
        var place = motion.Step(new(x, y), Radius, seconds: 0, hasFloor, new());
        Assert.InRange(Vector2.Distance(new(afterX, afterY), motion.Velocity), 0, 1e-5f);
        Assert.Equal(new(Math.Clamp(x, -4.3f, 4.3f), hasFloor ? Math.Max(y, Radius) : y), place);
    }

    [Fact]
    public void Spilled_coins_clink_and_come_to_rest_on_the_floor_between_the_walls()
    {
        PlayEmpty();
        // With this pair switched off the cannon cannot collect the coins, so all 13 stay to be
        // counted.
        Physics.Pair(Layers.Drop, Layers.Cannon, touch: false);
        // The outer coins start beyond the 4.3 limit seen above, so the walls have to bring them
        // in.
        for (int x = -6; x <= 6; x++)
            Manager.CreateCoinDrop(new(x, 9, 0), 1);
        Driver.Until(() => Sound.Voices.Any(voice => voice.Clip == "CoinBounce"), seconds: 2);
        Driver.Wait(4);
        Assert.Equal(13, Drops.Count);
        foreach (var coin in Drops)
        {
            Assert.Equal((Vector2.Zero, coin.CircleCollider.Radius), (coin.Motion.Velocity, coin.Transform.Position.Y));
            Assert.InRange(Math.Abs(coin.Transform.Position.X), 0, Field.HalfWidth - coin.CircleCollider.Radius + 0.01f);
        }
    }

    [Fact]
    public void A_charge_blinks_after_its_second_bounce_and_breaks_at_its_third()
    {
        PlayEmpty();
        Physics.Pair(Layers.Drop, Layers.Cannon, touch: false);
        var charge = Manager.SpawnBounceDrop(new(0, 3, 0), new(), value: 2)!;
        int bounces = 0;
        // A bounce is counted when the charge sinks below height 1, and the icon is checked when
        // it rises above it again: no tween after the first bounce, one after the second. The
        // limit of 9 ends the loop if the charge never breaks.
        for (bool wasLow = false; Drops.Count > 0 && bounces < 9; Driver.Step())
        {
            bool isLow = charge.Transform.Position.Y < 1;
            bounces += isLow && !wasLow ? 1 : 0;
            if (wasLow && !isLow)
                Assert.Equal(bounces == 2, Tween.IsAnyOn(charge.Icon));
            wasLow = isLow;
        }
        Assert.Equal(3, bounces);
    }

    [Fact]
    public void Faulty_pools_are_logged_and_leave_the_others_working()
    {
        PlayEmpty();
        Assert.Null(Manager.SpawnGenericDrop(Aside, "nothing"));
        Assert.Equal(2, Game.TakeErrors().Count);

        var database = new DropPoolDatabase { Entries = [new() { Identifier = "taken", Address = "Drops/Coin" }] };
        var warmUp = new DropPoolService(database).WarmUpAsync(["unknown", "taken"]);
        Driver.Step(5);
        // A bad entry must not fail the whole warm-up: the task completes normally and the trouble
        // shows only as logged errors.
        Assert.True(warmUp.IsCompletedSuccessfully);
        Assert.Equal(2, Game.TakeErrors().Count);
    }
}
