/*
 * Checks what surrounds the shooting: cannon skins, observers of the weapon's life, effects that
 * follow the rate of fire, and the damage of plain bullets. The tests start the game through the
 * base class, cause a change by calling a manager or entering a state, and then inspect the scene.
 * Listener turns the observer callbacks into a list, so that their order can be compared.
 */
using Tumbrix.Game.Tests.Items;
using Tumbrix.Gameplay.Cannon;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Gameplay.Weapons;
using Tumbrix.Gameplay.Weapons.Bullets;
using Tumbrix.Gameplay.Weapons.CannonSkins;
using Tumbrix.Gameplay.Weapons.Observers;

namespace Tumbrix.Game.Tests.Weapons;

public sealed class TrimmingTests : ArsenalTest
{
    [Fact]
    public void Another_cannon_skin_replaces_body_and_wheels_and_decides_whether_the_cannon_flies_apart()
    {
        PlayWith("cannon");
        var cannons = Game.Get<CannonManager>();
        cannons.SelectCannon(1);
        // Choosing a second skin with no wait in between lets Assert.Single show that no parts of
        // the first one stay behind.
        cannons.SelectCannon(2);
        Driver.Wait(1);

        Assert.True(Assert.Single(Cannon.Object.All<DefaultWheelsHolder>()).IsTrack);
        Assert.Single(Cannon.Object.All<DefaultSkinHolder>());
        Assert.False(Cannon.CannonFireController.WeaponViewController.CurrentWeapon!.CanExplode);

        cannons.SelectCannon(0);
        Driver.Wait(1);

        Assert.Empty(Cannon.Object.All<SkinHolder>());
        Assert.True(Cannon.CannonFireController.WeaponViewController.CurrentWeapon!.CanExplode);
    }

    [Fact]
    public void An_observer_hears_of_death_and_revival_in_order_and_nothing_while_it_is_off()
    {
        PlayWith("cannon");
        var observer = new SceneObject("Observer").Add<Listener>();
        // The first death and revival happen while the observer is off, so they must be missing
        // from Heard.
        observer.IsEnabled = false;
        Enter(GameState.SecondChance);
        Enter(GameState.Playing);
        observer.IsEnabled = true;

        foreach (var state in (GameState[])[GameState.SecondChance, GameState.Playing, GameState.SecondChance, GameState.GameOver])
            Enter(state);

        // SecondChance gives dead and offer, Playing gives revived and over. The closing GameOver
        // reports dead once more before over, although the cannon was already dead.
        Assert.Equal(["dead", "offer", "revived", "over", "dead", "offer", "dead", "over"], observer.Heard);
    }

    /// <summary>
    /// Recoil grows by 1/17 for each shot per second above 3: at 5.5 it is 1 + 2.5/17 = 1.147. At
    /// 30 that line would pass 2.5, but 2 is expected. Sparks don't rise steadily, falling from
    /// 1.833 at 5.5 to 1.5 at 8.
    /// </summary>
    [Theory, InlineData(3, 1, 1), InlineData(5.5f, 1.147f, 1.833f), InlineData(8, 1.294f, 1.5f), InlineData(30, 2, 2.2f)]
    public void Recoil_and_sparks_keep_pace_with_the_rate_of_fire(float shotsPerSecond, float recoil, float sparks)
    {
        Game.Start();
        var observers = Cannon.Object.All<RateOfFireObserver>();

        // KeepPace is called directly, so the rate doesn't depend on real shooting.
        observers.ForEach(observer => observer.KeepPace(shotsPerSecond));

        Assert.Equal(recoil, observers.OfType<WeaponViewAnimationSpeedUp>().Single().Animators[0].Speed, tolerance: 0.001f);
        Assert.Equal(sparks, observers.OfType<WeaponViewShotParticlesSpeedUp>().Single().TargetFXs[0].Speed, tolerance: 0.001f);
    }

    [Fact]
    public void The_tenths_of_plain_bullets_add_up_on_the_ball_from_the_first_row_on()
    {
        PlayWith("cannon");
        var ball = Dummy();
        Game.Get<WeaponsManager>().CreateExtraController();
        var bullets = Scene.All<DefaultBulletManager>().Single();
        float each = 1.25f * (1 + 0.1f * Game.Get<PlayerStatsManager>().GetPlayerAttack());

        for (int row = 0; row < 10; row++)
            bullets.CreateBulletRow(new(0, 2, 0), amount: 1, angle: 0, valueFactor: 1.25f);
        Driver.Wait(0.5f);

        // The sum is cut to whole points only once. With an attack of 0 each bullet is worth 1.25
        // and ten must take 12, whereas cutting every bullet by itself would give 10.
        Assert.Equal((long)(10 * each), Lost(ball));
    }

    sealed class Listener : WeaponViewObserver
    {
        public List<string> Heard { get; } = [];

        protected override void OnWeaponDead() => Heard.Add("dead");

        protected override void OnWeaponRevive() => Heard.Add("revived");

        protected override void OnWeaponSecondChanceStart() => Heard.Add("offer");

        protected override void OnWeaponSecondChanceFinish() => Heard.Add("over");
    }
}
