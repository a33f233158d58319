/*
 * Checks formulas whose placeholders draw on the game's services, with a container filled by hand
 * in place of a running game. The constructor registers and fills the services, then injects the
 * calculator and calls Init; the tests change saved data and compute.
 */
using Tumbrix.Game.Tests.Save;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Gameplay.Weapons;
using Tumbrix.Gameplay.Weapons.Configs;
using Tumbrix.Meta.Leagues;
using Tumbrix.Meta.Upgrades;

namespace Tumbrix.Game.Tests.Numbers;

public sealed class FormulaCalculatorTests : EngineTest
{
    readonly SaveStore store = new();
    readonly FormulaCalculator calculator = new();

    public FormulaCalculatorTests()
    {
        // These services get only the dependencies that the container holds, which is enough for these tests.
        object[] services =
        [
            new LevelManager(),
            new UpgradeManager(),
            new StatManager(),
            new WeaponsManager(),
            new PlayerStatsManager(),
            new LeagueManager(),
        ];
        // Registers and fills in one pass, so a service finds those before it in the array but not
        // those after it. The order of the array therefore matters.
        foreach (var service in services)
        {
            store.Container.RegisterInstance(new(service));
            foreach (var point in InjectionPoint.Of(service.GetType()))
                point.Field.SetValue(service, store.Container.Find(point.Field.FieldType));
        }
        store.Container.Inject(calculator);
        calculator.Init();
    }

    [Fact]
    public void A_remembered_result_follows_the_game()
    {
        // The same text is computed twice, so a result remembered at level 10 must be dropped when
        // the level becomes 11.
        const string formula = "IIF({lvl}>=11,'1','0')";

        store.SaveLevel(10);
        Assert.Equal(0, formula.Compute());
        store.SaveLevel(11);
        Assert.Equal(1, formula.Compute());
    }

    [Fact]
    public void An_items_level_counts_with_the_previews_offset()
    {
        // Level 3 and the preview's 2 make {fs} 5: (1 + 0.5) * (3 + 5) * 1.605 = 19.26.
        store.Data.Get<UpgradeData>().Set(UpgradeType.WeaponSawPower, 3);
        using var preview = calculator.Preview(levelsOn: 2);

        Assert.Equal(19.26, "(1+{fs}*0.1)*(3+{fs})*1.605".ComputeForItem(new WeaponConfig { Id = (int)WeaponType.Saw }));
    }

    [Fact]
    public void Whole_numbers_that_overflow_are_worked_out_again_as_doubles()
    {
        store.SaveLevel(5000);

        // 5000 cubed is 125,000,000,000, far above the 2,147,483,647 that a 32-bit integer holds.
        Assert.Equal(1.25e11, "{lvl}*{lvl}*{lvl}".Compute());
    }

    [Fact]
    public void Dividing_by_a_value_of_the_level_in_the_menu_gives_zero()
    {
        Assert.Equal(0, "{lvl}/{rca}".Compute());
        Assert.Equal("Error: The result is not a finite number. {lvl}/{rca}", Assert.Single(TakeErrors()));
    }

    [Theory]
    [InlineData(12345678f, "1.234568E+07")]
    [InlineData(0.1f + 0.2f, "0.3")]
    public void A_float_goes_into_a_formula_with_seven_digits(float value, string text) => Assert.Equal(text, NumberText.Of(value));
}
