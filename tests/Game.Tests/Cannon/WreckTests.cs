/*
 * Checks how the cannon breaks apart, is restored, and is spared by a shield, by ghost time or by
 * a smaller size. VisibleParts records the whole cannon before the damage, and later checks
 * compare the same parts with those places. The state of the game decides what follows a hit: a
 * revive, a return to the menu or a victory each has to put the parts back. Restoring takes time,
 * so the tests wait before they compare.
 */
using Tumbrix.Gameplay.Cannon;
using Tumbrix.Gameplay.Cannon.Wreckage;
using Tumbrix.Gameplay.Fx;
using Tumbrix.Gameplay.Fx.Pools;
using Tumbrix.Gameplay.Levels;

namespace Tumbrix.Game.Tests.Cannon;

public sealed class WreckTests : CannonTest
{
    /// <summary>
    /// Pairs each live part with its place at the time of the call, so it must be called while the
    /// cannon is whole. Places are local to the parent, which makes them independent of where the
    /// cannon stands.
    /// </summary>
    List<(Transform Part, Vector3 Place)> VisibleParts() =>
        [.. Main.Object.All<CannonPart>().Select(part => (part.Transform, part.Transform.LocalPosition))];

    [Fact]
    public void The_parts_fly_while_time_stands_and_come_to_rest_on_the_field()
    {
        Play();
        // Near the right edge, where flying parts would most easily leave the field.
        InputQueue.Press(Finger(4));
        Driver.Step(5);
        Enter(GameState.Paused);
        Driver.Wait(0.5f);
        var whole = VisibleParts();

        Main.SetExplodeForce(1.7f);
        Main.ExplodeCannon();
        Driver.Wait(0.4f);
        // The scale is still 0, so the flight cannot depend on scaled time.
        Assert.Equal(0, Time.Scale);
        // Assert.All passes on an empty list, so the checks below need this one.
        Assert.NotEmpty(whole);
        Assert.All(whole, each => Assert.True(each.Part.LocalPosition.Y > each.Place.Y + 0.5f));
        Driver.Wait(3);
        // World positions this time: the parts must lie near the ground and between the edges,
        // wherever the cannon stands.
        Assert.All(whole, each => Assert.InRange(each.Part.Position.Y, 0, 0.7f));
        Assert.All(whole, each => Assert.InRange(each.Part.Position.X, -4.5f, 4.5f));
    }

    [Fact]
    public void A_hit_blows_it_apart_and_a_revive_puts_it_together_as_a_ghost()
    {
        Play();
        var whole = VisibleParts();
        int restored = 0;
        Game.Signal<CannonRestoreSignal>().AddListener(() => restored++);

        Hit();
        Assert.Equal(GameState.SecondChance, Game.State);
        Assert.All(whole, each => Assert.NotEqual(each.Place, each.Part.LocalPosition));

        Game.Signal<SecondChanceRequestedSignal>().Dispatch(default, default);
        Driver.Wait(1);
        Assert.Equal(1, restored);
        // No part may be lost or doubled by the repair.
        Assert.Equal(whole.Count, VisibleParts().Count);
        Assert.All(whole, each => Assert.True(Vector3.Distance(each.Place, each.Part.LocalPosition) < 0.001f));

        // Comes one second after the revive, while the cannon is still a ghost, so the game stays
        // in play.
        Hit();
        Assert.Equal(GameState.Playing, Game.State);
        // Steering must work again too, not only the look.
        InputQueue.Press(Finger(-2));
        Driver.Step(5);
        Assert.Equal(-2, Main.Transform.Position.X, 0.05f);
    }

    [Fact]
    public void After_a_lost_level_it_stands_whole_in_the_menu()
    {
        Play();
        var whole = VisibleParts();
        Hit();
        Enter(GameState.GameOver);
        Driver.Wait(0.5f);
        Enter(GameState.Waiting);
        Driver.Wait(1.5f);

        Assert.False(Main.CannonModel.IsHit);
        Assert.True(Main.View.Shadow.IsOn);
        Assert.All(whole, each => Assert.True(Vector3.Distance(each.Place, each.Part.LocalPosition) < 0.001f));
    }

    [Fact]
    public void It_stands_whole_in_a_victory_if_the_last_ball_burst_as_it_was_hit()
    {
        Play();
        var whole = VisibleParts();
        Hit();
        // The hit has already offered a second chance when the level is completed. The victory
        // must win and undo the explosion.
        Game.Get<LevelManager>().CompleteLevel();
        Driver.Wait(1.5f);

        Assert.Equal((GameState.LevelComplete, false), (Game.State, Main.IsExploded));
        Assert.All(whole, each => Assert.True(Vector3.Distance(each.Place, each.Part.LocalPosition) < 0.001f));
    }

    /// <summary>
    /// The plain saw gets the shared effect, and the look of the fifth tier gets one of its own.
    /// </summary>
    [Theory]
    [InlineData("weapon_view_saw", FxEnum.FxPlayerDeathUniversal)]
    [InlineData("weapon_view_saw_tier_5", FxEnum.FxPlayerDeathSawLauncher_5thTier)]
    public void The_new_death_feedback_shows_the_effect_of_the_look(string look, FxEnum effect)
    {
        Game.With<FxExtraConfig>(fx => fx.FxNewDieFeedback = true);
        Play();
        Main.CannonFireController.WeaponViewController.SetCurrentWeapon(look, immediate: true, null);
        Driver.Wait(1);

        Hit();

        // Other effects may be attached as well, so this looks for the expected one among them.
        Assert.Contains(effect, Main.Object.All<FxObject>().Select(shown => shown.FxType));
    }

    [Fact]
    public void A_shield_takes_one_hit()
    {
        Play();
        int broken = 0;
        Game.Signal<CannonShieldBrokenSignal>().AddListener(() => broken++);
        Main.CannonHitController.SetShieldActive(true, ghostDuration: 0.5f, ghostView: false);
        Main.ActivateShield();

        Hit();
        // The first hit breaks the shield and starts 0.5 seconds of ghost time, which swallows
        // this one. The wait of 0.6 outlasts it, so the third hit explodes the cannon.
        Hit();
        Driver.Wait(0.6f);
        Assert.Equal((1, GameState.Playing), (broken, Game.State));
        Assert.False(Main.CannonShieldController.Bubble.IsOn);

        Hit();
        Assert.True(Main.IsExploded);
    }

    [Fact]
    public void A_shrunken_cannon_is_a_smaller_target()
    {
        Play();
        var target = Main.Object.Get<Collider>()!;
        float width = target.Bounds.Width;
        // The argument is the share taken away, not the share left: 0.2 leaves 0.8 of the width.
        Game.Get<CannonSizeController>().SetSize(0.2f);
        Driver.Wait(0.6f);
        Assert.Equal(width * 0.8f, target.Bounds.Width, 0.001f);
    }
}
