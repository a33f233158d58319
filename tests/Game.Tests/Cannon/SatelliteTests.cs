/*
 * Checks the smaller cannons that accompany the main one: their places, weapons, reuse, collisions
 * and the bought extra. SatelliteCannonsManager adds and removes them, and the tests read the
 * result from Cannons.GetAllCannons(), where the main cannon has index 0 and the satellites
 * follow. Calls that pass SatelliteCannonProperties deal with satellites that have a weapon of
 * their own, and calls with only a count deal with plain ones. Most checks wait after a change,
 * because places and weapons need some game time to settle.
 */
using Tumbrix.Gameplay.Cannon;
using Tumbrix.Gameplay.Cannon.Satellites;
using Tumbrix.Gameplay.Weapons;
using Tumbrix.Meta.Items;
using Tumbrix.Meta.Purchases;

namespace Tumbrix.Game.Tests.Cannon;

public sealed class SatelliteTests : CannonTest
{
    SatelliteCannonsManager Satellites => Game.Get<SatelliteCannonsManager>();

    /// <summary>
    /// Measured from the main cannon, so the numbers hold wherever the finger has steered it. The
    /// query runs again at each use and gives the places of that moment.
    /// </summary>
    IEnumerable<float> Offsets =>
        Cannons.GetAllCannons().Skip(1).Select(cannon => MathF.Round(cannon.Transform.Position.X - Main.Transform.Position.X, 1));

    [Fact]
    public void They_line_up_right_and_left_and_close_ranks_when_one_leaves()
    {
        Play();
        Satellites.IncreaseSatelliteCannonCount(3);
        InputQueue.Press(Finger(2));
        Driver.Wait(1);
        // Places alternate right and left in steps of 0.5, so the third satellite stands at 1,
        // outside the first.
        Assert.Equal([0.5f, -0.5f, 1], Offsets);
        Assert.All(Cannons.GetAllCannons(), cannon => Assert.True(cannon.CannonFireController.IsFiring));

        Satellites.DecreaseSatelliteCannonCount(1);
        Driver.Wait(1);
        // Whichever satellite left, the remaining two must hold the places nearest the main
        // cannon.
        Assert.Equal([0.5f, -0.5f], Offsets);
    }

    [Fact]
    public void One_with_a_weapon_of_its_own_fires_it_and_outlasts_the_plain_ones()
    {
        Play();
        Game.Get<ItemsManager>().AddWeaponItem((int)WeaponType.Shotgun);
        var shotgun = new SatelliteCannonProperties { WeaponType = WeaponType.Shotgun };
        Satellites.IncreaseSatelliteCannonCount(1);
        // Added after the plain one, which gives it index 2 below.
        Satellites.IncreaseSatelliteCannonCount(shotgun, 1);
        Driver.Wait(1);
        int shots = 0;
        // CurrentWeapon is there to subscribe to only because of the wait above.
        Cannons.GetAllCannons()[2].CannonFireController.WeaponViewController.CurrentWeapon!.OnShot += () => shots++;
        InputQueue.Press(Finger(0));
        Driver.Until(() => shots > 0, seconds: 2);

        // Asks for two to leave, but a bare count takes only plain satellites: one goes and the
        // shotgun stays.
        Satellites.DecreaseSatelliteCannonCount(2);
        Assert.Equal(shotgun, Assert.Single(Cannons.GetAllCannons().Skip(1)).CannonModel.SatelliteProperties);
    }

    [Fact]
    public void One_with_a_weapon_of_its_own_that_comes_between_levels_fires_from_the_next_one_on()
    {
        Play();
        // The finger is never lifted in this test, so the satellite can start firing in the next
        // level without a new press.
        InputQueue.Press(Finger(0));
        Enter(GameState.LevelComplete);
        Satellites.IncreaseSatelliteCannonCount(new() { WeaponType = WeaponType.Default }, 1);
        var weapon = Cannons.GetAllCannons()[1].CannonFireController;
        Driver.Wait(1);
        Assert.False(weapon.IsFiring);

        Game.Play();
        Driver.Until(() => weapon.IsFiring, seconds: 1);
    }

    [Fact]
    public void A_plain_one_keeps_no_bullet_size_from_its_last_life()
    {
        Play();
        var bullets = Game.Get<WeaponsManager>().BulletManager!;
        var small = new SatelliteCannonProperties { WeaponType = WeaponType.Default, BulletScale = -0.5f };
        Satellites.IncreaseSatelliteCannonCount(small, 1);
        Driver.Wait(1);
        var satellite = Cannons.GetAllCannons()[1];
        Assert.Equal(-0.5f, bullets.GetExtraBulletScale(satellite.CannonFireController));

        // The same properties must be passed again, since a bare count would leave this satellite
        // in place.
        Satellites.DecreaseSatelliteCannonCount(small, 1);
        Satellites.IncreaseSatelliteCannonCount(1);
        Driver.Wait(1);
        // Proves that the same object came back. With a fresh one, the zero below would say
        // nothing about leftovers.
        Assert.Same(satellite, Cannons.GetAllCannons()[1]);
        Assert.Equal(0, bullets.GetExtraBulletScale(satellite.CannonFireController));
    }

    [Fact]
    public void One_that_left_while_firing_comes_back_quiet()
    {
        Play();
        Satellites.IncreaseSatelliteCannonCount(1);
        InputQueue.Press(Finger(0));
        Driver.Step(5);
        // Asks for more than there are: the count stops at 0 and does not become -2.
        Satellites.DecreaseSatelliteCannonCount(3);
        Assert.Equal(0, Satellites.SatelliteCannonCount);

        // The finger is still down, but in a pause nothing should fire. A firing state kept from
        // before would show here.
        Enter(GameState.Paused);
        Satellites.IncreaseSatelliteCannonCount(1);
        Driver.Step(5);
        Assert.False(Cannons.GetAllCannons()[1].CannonFireController.IsFiring);
    }

    [Fact]
    public void Balls_pass_through_a_satellite_and_a_hazard_on_it_ends_nothing()
    {
        Play();
        Satellites.IncreaseSatelliteCannonCount(3);
        Driver.Wait(1);
        List<CannonType> hit = [];
        Game.Signal<CannonHitSignal>().AddListener((model, _, _) => hit.Add(model.Type));
        var outermost = Cannons.GetAllCannons()[3];
        // The outermost satellite is 1 unit from the main cannon, so the ball falls about 1.3
        // units away from it and meets only the satellite.
        var ball = DropBall(outermost.Transform.Position.X + 0.3f);
        Driver.Until(() => ball.View.Collider.Touches(outermost.Object.Get<Collider>()!), seconds: 1);
        // Leaves a few frames after the first contact in which a hit would be signalled.
        Driver.Step(3);
        Assert.Empty(hit);

        // A direct hit is signalled with the satellite's type, and the game still goes on.
        Hit(cannon: outermost);
        Assert.Equal([CannonType.Satellite], hit);
        Assert.Equal(GameState.Playing, Game.State);
    }

    [Fact]
    public void The_bought_one_comes_once_and_outlasts_a_lost_level()
    {
        Play();
        // The purchase and the player's setting are both switched on before the signal is sent.
        Game.Record<PurchaseData>().ExtraCannonEveryLevel = true;
        Game.Record<SettingsData>().Set(SettingsType.ExtraCannonOnLevelStart, true);
        Game.Signal<OnExtraCannonBoughtSignal>().Dispatch();
        Game.Signal<OnExtraCannonBoughtSignal>().Dispatch();
        Enter(GameState.GameOver);
        Enter(GameState.Waiting);
        Driver.Wait(0.5f);
        // The main cannon and one extra: neither the second signal nor the return to the menu adds
        // another.
        Assert.Equal(2, Cannons.GetAllCannons().Count);
    }

    /// <summary>
    /// All three spellings must fill the same DamageRatio. In the raw string only the doubled
    /// braces are replaced, so the second row reads {"DamageRation":0.25}.
    /// </summary>
    [Theory]
    [InlineData("DamageRatio")]
    [InlineData("DamageRation")]
    [InlineData("DamageMultiplier")]
    public void The_damage_ratio_is_read_under_each_of_its_names(string name) =>
        Assert.Equal(new() { DamageRatio = 0.25f }, ConfigJson.Read<SatelliteCannonProperties>($$"""{"{{name}}":0.25}"""));
}
