/*
 * Checks what the player sees of the cannon: barrel, muzzle, wheels, track and the character that
 * can stand in for it. Look is the weapon look now in use, and Sprites lists the names of the
 * sprites on show. Several tests change weapons with immediate set to false, where the new look
 * arrives a little later, and check that firing and look still match in the end. Changes to
 * configs come before Play, so that the level starts with them.
 */
using Tumbrix.Core.Boot;
using Tumbrix.Gameplay.Cannon;
using Tumbrix.Gameplay.Weapons.Configs;
using Tumbrix.Gameplay.Weapons.Looks;
using Tumbrix.Meta.Items;
using Tumbrix.Meta.Skins;

namespace Tumbrix.Game.Tests.Weapons;

public sealed class LookTests : WeaponTest
{
    [Fact]
    public void The_barrel_kicks_and_flashes_at_a_shot_and_comes_to_rest()
    {
        Play(Shotgun);
        var barrel = Look.Object.Find("Tube")!.Transform;

        Press();
        // Stopping at the first shot catches the barrel while it is still pushed back.
        Driver.Until(() => Shots.Count > 0, seconds: 1);
        Assert.True(barrel.LocalPosition.Y < -0.1f);
        Assert.Contains("muzzle/1", Sprites);

        Release();
        Driver.Wait(0.5f);
        Assert.Equal(Vector3.Zero, barrel.LocalPosition);
        Assert.DoesNotContain("muzzle/1", Sprites);
    }

    [Fact]
    public void Double_damage_burns_in_the_muzzle_while_it_lasts()
    {
        Play();
        var looks = Main.CannonFireController.WeaponViewController;

        looks.SetDoubleDamageView();
        Assert.True(Look.ProjectileView is { IsOn: true, Sprite: not null });
        looks.SetRegularDamageView();
        Main.RestoreCannon(1, null);
        Assert.False(Look.ProjectileView.IsOn);
    }

    [Fact]
    public void A_weapon_that_was_equipped_behind_the_splash_is_seen_in_the_menu()
    {
        Game.Start().Get<GameReloadManager>().SetSafeToReload(true);
        // The weapon is equipped after this reload and before the menu appears, so its look has to
        // survive the change of state.
        Game.Get<GameReloadManager>().TrySafeReload();

        Game.Get<ItemsManager>().EquipItem(Own(Saw));
        Game.Until(GameState.Waiting);

        Assert.Equal("weapon_view_saw", Look.Id);
    }

    [Fact]
    public void Wheels_roll_without_slipping()
    {
        Play();
        var wheels = Main.CannonFireController.WheelViewController.CurrentWheel!;
        var disc = wheels.Wheels[0].TransformToRotate;
        float before = disc.LocalAngle;

        // The height of the axle is the radius, so this distance is a quarter of the circumference
        // and must turn the wheel by 90 degrees.
        wheels.RotateWheels(disc.Position.Y * MathF.PI / 2);

        // DeltaAngle keeps the result right when the angle passes 360.
        Assert.Equal(90, Mathf.DeltaAngle(before, disc.LocalAngle), 0.1f);
    }

    [Theory]
    [InlineData(0, -2, 1, 0)]
    [InlineData(0.39f, 3, 0, 90)]
    [InlineData(0.6f, 0.5717f, -1, 180)]
    [InlineData(-0.4f, 0.5717f, -1, 180)]
    [InlineData(0.89f, -3, 0, 270)]
    public void Links_run_around_the_track(float share, float x, float y, float rotation)
    {
        // The share wraps around, so -0.4 gives the same place as 0.6. Links run to the right
        // along the top, down at x = 3, back along the bottom and up at x = -3.
        var link = new TrackView().GetPositionInfo(share);

        Assert.InRange(Vector2.Distance(new(x, y), new(link.X, link.Y)), 0, 0.001f);
        Assert.Equal(rotation, link.Rotation, 0.1f);
    }

    [Fact]
    public void A_weapon_without_a_look_fires_from_the_default_one()
    {
        Game.With<WeaponsConfig>(weapons => weapons.Find(Saw)!.Tiers[0].ViewId = "no_such");
        // The skins are cleared as well, so that none of them can supply a look in place of the
        // missing one.
        Game.With<ItemSkinsConfig>(skins => skins.WeaponSkins.Clear());
        Play(Saw);

        Fire(0.04f);

        Assert.Equal("weapon_view_default", Look.Id);
        // The fallback concerns the look alone: the bullet is still the saw's.
        Assert.Equal(18, Assert.Single(Shots).BulletId);
    }

    [Fact]
    public void A_look_that_is_still_loading_does_not_replace_a_later_one()
    {
        Play();

        Weapons.SetWeapon(Shotgun, enableWeapon: true, immediate: false);
        // The second choice comes while the first look is still on its way. When the shotgun's
        // look arrives, it must be ignored.
        Weapons.SetWeapon(Default, enableWeapon: true, immediate: false);
        Driver.Wait(0.1f);
        Fire(0.04f);

        Assert.Equal("weapon_view_default", Look.Id);
        Assert.Equal(0, Assert.Single(Shots).BulletId);
    }

    [Fact]
    public void A_weapon_enabled_before_its_look_has_loaded_fires_from_the_new_look()
    {
        Play();
        Press();
        Driver.Step(2);

        Weapons.SetWeapon(Boomerang, enableWeapon: true, immediate: false);
        // The controller is enabled at once, with the finger down and the new look not yet there.
        Weapons.WeaponController!.Enable();
        Driver.Wait(1);

        // The count shows that firing neither got lost with the old look nor runs twice.
        Assert.Equal(4, Shots.Count(shot => shot.BulletId == 13));
    }

    [Fact]
    public void The_ultimates_look_waits_hidden_comes_at_once_and_gives_way_again()
    {
        Play(Saw);
        var items = Game.Get<ItemsManager>();
        var ultimate = items.AddUltimateItem(Bfg);
        items.EquipItem(ultimate);
        Driver.Wait(0.1f);
        // The look is kept to prove later that the same object returns and no new one is built.
        var saw = Look;
        Assert.DoesNotContain("cannon/bfg-1-barrel", Sprites);

        Weapons.SetWeapon(Bfg, enableWeapon: true, immediate: false);
        // There is no wait before this check, because the ultimate's look was loaded when it was
        // equipped.
        Assert.Equal("weapon_view_bfg", Look.Id);
        Driver.Wait(0.3f);
        Assert.DoesNotContain("cannon/saw-1-barrel", Sprites);

        Weapons.SetWeapon(Saw, enableWeapon: true, immediate: false);
        Driver.Wait(0.4f);
        Assert.Same(saw, Look);
        // The scale must be back at 1, or the weapon would return shrunken after being hidden.
        Assert.Equal(1, Look.Object.Find("Rig")!.Transform.LocalScale.X);
        Assert.DoesNotContain("cannon/bfg-1-barrel", Sprites);

        items.UnEquipItem(ultimate);
        // Hidden looks count too, so an ultimate's look that was merely switched off would make
        // this 3.
        Assert.Equal(2, Main.Object.All<CannonLook>(inactive: true).Count);
    }

    [Fact]
    public void The_figure_fires_falls_when_it_is_hit_and_gets_up_again()
    {
        Game.With<CannonAsCharacterConfig>(character => character.IsEnabled = character.CharacterDuvaz = true);
        Play();
        var figure = Look.Object.Find("Figure")!.Transform;
        Fire(0.04f);
        Assert.Single(Shots);

        Game.Get<GameStateManager>().ChangeGameState(GameState.SecondChance);
        Driver.Wait(0.6f);
        // The figure may fall to either side, so the sign of the angle is dropped.
        Assert.Equal((false, 80), (Look.IsAlive, Math.Abs(figure.LocalAngle)));

        Game.Get<GameStateManager>().ChangeGameState(GameState.Playing);
        // Two frames are enough, as the figure has to stand upright at once and not swing back
        // slowly.
        Driver.Step(2);
        Assert.Equal((true, 0), (Look.IsAlive, figure.LocalAngle));
    }
}
