/*
 * Measures what each perk does in play and checks that nothing of it remains once it is removed.
 * The Cards table gives each kind the value it has to raise and the perk it depends on;
 * Take(Measure) sets up the scene for that value and returns a number, while the inherited Take
 * gives the player a perk. Tests that look for leftovers compare Fingerprint, a text of the game's
 * state, before and after. Both need a running empty level, which StartWithEveryWeapon provides.
 * Further tests check the pictures, the descriptions and the floating texts.
 */
using Tumbrix.Gameplay.Balls;
using Tumbrix.Gameplay.Balls.Modifiers;
using Tumbrix.Gameplay.Cannon;
using Tumbrix.Gameplay.Cannon.Health;
using Tumbrix.Gameplay.Elements;
using Tumbrix.Gameplay.Fx;
using Tumbrix.Gameplay.Fx.Floaters;
using Tumbrix.Gameplay.Missiles;
using Tumbrix.Gameplay.Perks;
using Tumbrix.Gameplay.Perks.Spikes;
using Tumbrix.Gameplay.SpawnObjects;
using Tumbrix.Gameplay.Weapons;
using Tumbrix.Gameplay.Weapons.Bullets;
using Tumbrix.Meta.Items;
using static Tumbrix.Gameplay.Perks.PerkType;

namespace Tumbrix.Game.Tests.Perks;

/// <summary>Checks that every kind of perk, as it is shipped, has its effect in play.</summary>
public sealed class PerkKindsTests : PerkTest
{
    /// <summary>Every perk has to raise one of these values.</summary>
    public enum Measure
    {
        /// <summary>
        /// Damage from 500 equal hits on one ball, enough for perks that act by chance to show in
        /// the total.
        /// </summary>
        DamageOfHits,
        DamageOfOneLateHit,
        /// <summary>
        /// Damage to a ring of balls with the main weapon silent, so that only missiles, extra
        /// cannons and their effects count.
        /// </summary>
        DamageWithoutTheWeapon,
        DamageOfLandings,
        BulletSize,
        /// <summary>
        /// The inverse of the cannon's scale, so that a smaller cannon gives a larger number.
        /// </summary>
        Smallness,
        Safety,
    }

    /// <summary>
    /// Needs names a perk without which the kind has no effect to measure. FlameDamage, for
    /// example, does nothing to see until FlameMissile is held.
    /// </summary>
    static readonly (PerkType Kind, Measure Raises, PerkType Needs)[] Cards =
    [
        (BiggerBullets, Measure.BulletSize, None),
        (CriticalDamageChance, Measure.DamageOfHits, None),
        (CriticalDamageMultiplier, Measure.DamageOfHits, CriticalDamageChance),
        (ExtraCannon, Measure.DamageWithoutTheWeapon, None),
        (ExtraDamage, Measure.DamageOfHits, None),
        (ExtraDamageForLevels, Measure.DamageOfHits, None),
        (InstantKillChance, Measure.DamageOfOneLateHit, None),
        (InvulnerabilityForLevels, Measure.Safety, None),
        (PerkType.Missile, Measure.DamageWithoutTheWeapon, None),
        (SmallCannon, Measure.Smallness, None),
        (SpikedFloor, Measure.DamageOfLandings, None),
        (SpikedFloorExtraDamage, Measure.DamageOfLandings, SpikedFloor),
        (ExtraCannonWeaponDefault, Measure.DamageWithoutTheWeapon, None),
        (ExtraCannonWeaponBoomerang, Measure.DamageWithoutTheWeapon, None),
        (ExtraCannonWeaponSaw, Measure.DamageWithoutTheWeapon, None),
        (ExtraCannonWeaponShotgun, Measure.DamageWithoutTheWeapon, None),
        (FlameMissile, Measure.DamageWithoutTheWeapon, None),
        (FlameDuration, Measure.DamageWithoutTheWeapon, FlameMissile),
        (FlameDamage, Measure.DamageWithoutTheWeapon, FlameMissile),
        (FlameDamageSpeed, Measure.DamageWithoutTheWeapon, FlameMissile),
        (FlameUpgrade, Measure.DamageWithoutTheWeapon, FlameMissile),
        (FrostMissile, Measure.DamageWithoutTheWeapon, None),
        (FrostDuration, Measure.DamageWithoutTheWeapon, FrostMissile),
        (FrostBladesCount, Measure.DamageWithoutTheWeapon, FrostMissile),
        (FrostBladesDamage, Measure.DamageWithoutTheWeapon, FrostMissile),
        (FrostUpgrade, Measure.DamageWithoutTheWeapon, FrostMissile),
        (ChainLightningMissile, Measure.DamageWithoutTheWeapon, None),
    ];

    /// <summary>
    /// The kinds come from the enum and not from Cards, so a new kind without a row fails at
    /// Assert.Single.
    /// </summary>
    public static TheoryData<PerkType> Kinds => [.. Enum.GetValues<PerkType>().Except([None])];

    [Theory, MemberData(nameof(Kinds))]
    public void A_perk_does_what_its_card_says_until_it_is_lost(PerkType kind)
    {
        var (_, measure, needs) = Assert.Single(Cards, card => card.Kind == kind);
        StartWithEveryWeapon();
        TakeIfAny(needs);
        // The needed perk is already held here, so the difference to the second measurement is due
        // to the tested kind alone.
        double without = Take(measure);

        Take(kind);
        double with = Take(measure);
        Perks.RemoveAllPerks(removeFromControllers: true, forceRemoveAll: false);
        // RemoveAllPerks has also taken the needed perk, which must be back before the last
        // measurement can be compared with the first.
        TakeIfAny(needs);

        // A perk has to add more than 4 percent, while the value after its removal may differ by
        // only 3. A change that passes as an effect is thus too large to pass as a return to
        // normal.
        Assert.True(with > without * 1.04, $"{with} is not more than {without}.");
        Assert.Equal(without, Take(measure), tolerance: without * 0.03);
    }

    [Fact]
    public void Bullets_grow_by_the_number_on_the_card()
    {
        StartWithEveryWeapon();
        double plain = Take(Measure.BulletSize);

        float promised = Perks.GetPerkBonus(Take(BiggerBullets));

        // The bonus is a fraction on top of the plain size: with a bonus of 0.2, the bullets have
        // to be 1.2 times as large.
        Assert.Equal(1 + promised, Take(Measure.BulletSize) / plain, tolerance: 0.001);
    }

    [Theory, InlineData(1), InlineData(2), InlineData(3)]
    public void Two_of_every_kind_leave_nothing_behind_in_whatever_order_they_come_and_go(int seed)
    {
        StartWithEveryWeapon();
        string before = Fingerprint();
        var rows = Game.Get<RemoteConfigsManager>().PerksConfig;
        // The seed fixes both shuffles, so a failing order can be repeated.
        Rng.Seed(seed);
        // Takes the first two rarities of each of the 27 kinds, 54 perks in all. A kind with a
        // single row gives that row twice, because ElementAtOrLast falls back to the last one.
        List<PerkData> perks =
        [
            .. from card in Cards
            from row in new[] { 0, 1 }
            select Perk(card.Kind, rows.Of(card.Kind).BonusSettings.ElementAtOrLast(row)!.Rarity),
        ];
        perks.Shuffle();

        // In a shuffled order a perk may come before the one it depends on, and it has to be
        // accepted all the same.
        perks.ForEach(perk => Assert.True(Perks.TryAddPerks([perk])));
        Dummy();
        Fire(7);
        // Shows that the fingerprint notices the perks at all. Without this, the equality at the
        // end could hold for nothing.
        Assert.NotEqual(before, Fingerprint());
        // A second shuffle makes the order of removal independent of the order in which the perks
        // came.
        perks.Shuffle();
        foreach (var perk in perks)
        {
            // The perk leaves the run before its controller is told, so the controller finds only
            // the remaining perks in the list.
            Run.Perks.Remove(perk);
            Perks.Controllers.Single(controller => controller.Type == perk.Type).RemovePerk([perk]);
        }
        Spawner.ClearBalls();
        // Flames, blades and missiles still under way would show in the list of objects on the
        // field, so they get time to end.
        Driver.Wait(6);

        Assert.Equal(before, Fingerprint());
    }

    [Fact]
    public void A_kind_does_without_a_service_only_where_its_element_is_switched_off()
    {
        // The elements are switched off before the start, because the services are put into the
        // container while the game starts.
        Game.With<PerksConfig>(perks =>
        {
            foreach (var element in new[] { FlameMissile, FrostMissile, ChainLightningMissile })
                perks.Of(element).Enabled = false;
        });
        StartAt();

        var dispensable = Perks.Controllers.SelectMany(kind => InjectionPoint.Of(kind.GetType())).Where(point => point.IsOptional).ToList();

        // Assert.All passes on an empty list, so there must be at least one optional service to
        // check.
        Assert.NotEmpty(dispensable);
        // An optional service must be absent here. One that is present although the elements are
        // off has no reason to be optional, and its absence would go unnoticed.
        Assert.All(dispensable, point => Assert.Null(ProjectContext.Container.Find(point.Field.FieldType)));
    }

    [Fact]
    public void Every_kind_is_at_work_again_after_a_restart()
    {
        StartWithEveryWeapon();
        Array.ForEach(Cards, card => Take(card.Kind));
        Driver.Wait(1);
        string before = Fingerprint();

        Game.Restart();
        // The fingerprint reads the cannon, its bullets and the field, so a level has to be
        // running again before it is taken.
        PlayEmptyLevel();

        Assert.Equal(before, Fingerprint());
    }

    [Fact]
    public void Every_kind_has_a_picture_of_its_own_and_a_description_that_ends_in_its_number()
    {
        var looks = Game.Start().Get<PerksUIDatabase>().PerksUIData;

        // Every kind but None must have an entry, as Except leaves over those that have none.
        Assert.Empty(Enum.GetValues<PerkType>().Except([None, .. looks.Select(look => look.PerkType)]));
        Assert.Distinct(looks.Select(look => look.SpriteName));
        foreach (string language in Languages.All.Select(language => language.Code))
        {
            Localization.SetLanguage(language);
            Assert.DoesNotContain(looks.Select(look => look.LocalizationName), name => !Localization.Has(name));
            // The number must stand in the last word, with other text before it: "Damage +{0}%"
            // passes, while "{0}% more damage" and "Adds {0} damage" do not.
            Assert.All(looks, look =>
                Assert.Matches(@"^[^{]+ [^ ]*\{0\}[^ ]*$", Localization.GetTranslation(look.LocalizationDescription))
            );
        }
    }

    [Fact]
    public void A_perk_that_is_picked_up_at_the_wall_is_told_on_the_screen()
    {
        StartAt();

        Game.Get<FxManager>().CreateCustomFloaterFx(new(Field.HalfWidth, 1, 0), Perk(CriticalDamageChance));
        Driver.Wait(0.6f);

        // The text is about four units wide, so its middle has to be about two units from the wall.
        Assert.InRange(Field.HalfWidth - Scene.All<FloaterDamageFxComponent>().Single().Transform.Position.X, 1.5f, 3);
    }

    [Theory]
    [InlineData(-1)]
    [InlineData(1)]
    public void What_is_told_at_the_wall_rises_away_from_it(int side)
    {
        StartAt();

        // Each text is tilted at random, so several are checked.
        for (int i = 0; i < 8; i++)
            Game.Get<FxManager>().CreateCustomFloaterFx(new(side * Field.HalfWidth, 1, 0), Perk(CriticalDamageChance));
        Driver.Wait(0.9f);

        Assert.All(Scene.All<FloaterDamageFxComponent>().Select(floater => floater.DamageText), text =>
        {
            // The letter nearest the wall is the first one on the left and the last one on the
            // right.
            int outer = side < 0 ? 0 : text.LetterCount - 1;
            // The offset of a letter's pose is in pixels, so it is divided into world units before
            // it is added to the letter's place.
            var place = text.LetterRect(outer).Center + text.Pose!(outer).Offset / Renderer.PixelsPerUnit;
            // Multiplying by side mirrors the left wall onto the right, so one range serves both.
            // The letter must stay at least 0.1 inside the wall.
            Assert.InRange(side * text.Transform.PointToWorld(place.XYZ).X, 2, Field.HalfWidth - 0.1f);
        });
    }

    void StartWithEveryWeapon()
    {
        // Only one chunk has any weight, so the spikes come up in the same place in every
        // measurement and the ball lands on them alike.
        Game.With<SpikedFloorConfigs>(floor => floor.Configs[0].ChunksWeights = [0, 0, 1, 0, 0]);
        StartAt();
        foreach (var weapon in (WeaponType[])[WeaponType.Shotgun, WeaponType.Boomerang, WeaponType.Saw])
            Game.Get<ItemsManager>().AddWeaponItem((int)weapon);
        PlayEmptyLevel();
    }

    void TakeIfAny(PerkType kind)
    {
        if (kind != None)
            Take(kind);
    }

    double Take(Measure measure)
    {
        // Waits until the last bullet has left the screen.
        Driver.Wait(1.5f);
        // Each measurement starts from the same seed, after the wait, so that two of them differ
        // by the perk and not by luck.
        Rng.Seed(1);
        // Safety is 1 or 0. With a first value of 0 the tolerance in the perk test is 0 too, so
        // the protection must be gone completely.
        return measure switch
        {
            Measure.DamageOfHits => DamageTo([Dummy()], () => Hit(times: 500)),
            Measure.DamageOfOneLateHit => DamageTo([Dummy(level: 0)], HitLate),
            Measure.DamageWithoutTheWeapon => DamageTo(Cluster(), FireOneRound),
            Measure.DamageOfLandings => DamageTo([Spawn(value: 1_000_000, y: 3)], () => Driver.Wait(2)),
            Measure.BulletSize => BulletSize(),
            Measure.Smallness => 1 / Cannon.Transform.Scale.X,
            _ => Game.Get<CannonGhostManager>().IsGhost ? 1 : 0,
        };
    }

    double DamageTo(BallController[] balls, Action play)
    {
        // The models are collected before play, because the balls may be destroyed during it and
        // are cleared afterwards. The damage is what each model has lost of its original value.
        var models = Array.ConvertAll(balls, ball => ball.Model);
        play();
        Spawner.ClearBalls();
        return models.Sum(model => model.OriginalValue - model.Value);
    }

    /// <summary>One ball in a ring of others, so that blades and sparks always hit something.</summary>
    BallController[] Cluster() =>
        [
            Dummy(level: 2),
            .. Enumerable
                .Range(0, 8)
                .Select(place => new Vector2(0, 6) + 2.4f * Vector2.FromAngle(place * 45))
                .Select(at => Dummy(at.X, at.Y)),
        ];

    void Hit(int times)
    {
        // Hits the first ball on the field, so the measured dummy must be the only one there.
        for (int hit = 0; hit < times; hit++)
            Damage(Balls[0], 100);
    }

    // With the weakest perk, an instant kill is due after 16 s at the latest.
    void HitLate()
    {
        Driver.Wait(20);
        Hit(times: 1);
    }

    // The first 6 s are enough for one missile of each kind, and the next 6 s for its effects.
    void FireOneRound()
    {
        FireAllButTheMainWeapon(6);
        Driver.Wait(6);
    }

    double BulletSize()
    {
        Fire(0.4f);
        // The shot is short, so that its bullets are still in flight. Max needs at least one
        // bullet, as it throws on an empty list.
        return Game.Get<WeaponsManager>().BulletManager!.Bullets.Max(bullet => bullet.Transform.Scale.X);
    }

    /// <summary>
    /// Gathers what perks can change into one text with a fact per line, so that a failed
    /// comparison shows which fact differs. A perk that changes something else needs a fact of its
    /// own here, or its leftovers go unseen.
    /// </summary>
    string Fingerprint()
    {
        var damage = Game.Get<ExtraDamageManager>();
        var frost = Game.Get<FrostManager>();
        object[] facts =
        [
            .. Enum.GetValues<ProjectileType>().Select(type => (damage.GetMultiplierForType(type), damage.GetDamageCooldownForType(type))),
            damage.GetMultiplier(),
            Game.Get<CriticalDamageManager>().CriticalDamageChance,
            Game.Get<CriticalDamageManager>().CriticalDamageMultiplier,
            Game.Get<FlameManager>().GetExtraDuration(),
            (frost.GetExtraDuration(), frost.GetBladesCount(), frost.IsUpgraded, frost.FrostControllers.Count),
            Game.Get<FlameMissileManager>().GetDamage(),
            Game.Get<FrostMissileManager>().GetDamage(),
            Game.Get<ChainLightningMissileManager>().GetDamage(),
            Game.Get<CannonManager>().GetAllCannons().Count,
            Game.Get<MissileLauncherManager>().GetTotalMissilesCount(),
            Game.Get<CannonManager>().GetActiveMissileLaunchersCount(),
            Game.Get<CannonGhostManager>().IsGhost,
            Game.Get<DefaultBulletColliderManager>().ColliderSize,
            Game.Get<WeaponsManager>().BulletManager!.GetExtraBulletScale(Cannon.CannonFireController),
            Cannon.Transform.LocalScale,
            string.Join(' ', OnField.Select(live => live.SpawnObjectType)),
            string.Join(' ', Game.Record<SpikedFloorData>().ChunksIndexes),
        ];
        return string.Join('\n', facts);
    }
}
