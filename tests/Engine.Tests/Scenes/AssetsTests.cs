/*
 * Asks for assets by address, made by the recipes nested below, and checks what comes back and
 * what is logged. The constructor registers this assembly again for each test. A bad address costs
 * one error line even when it is asked for twice.
 */
namespace Tumbrix.Engine.Tests.Scenes;

public sealed class AssetsTests : EngineTest
{
    public AssetsTests() => Assets.Include(typeof(AssetsTests).Assembly);

    [Fact]
    public void An_address_has_one_template_which_names_a_field_that_it_leaves_empty()
    {
        var loading = Assets.Load<Template<Turret>>("Test/Careless");
        Assert.False(loading.IsCompleted);
        Step();

        var template = Assets.Get<Template<Turret>>("Test/Careless")!;
        // Both ways of asking lead to one object, so the empty field is reported once.
        Assert.Same(template, loading.Outcome());
        Assert.Equal("Careless", template.Copy().Object.Name);
        Assert.Contains("Careless leaves Turret.Barrel empty", Assert.Single(TakeErrors()));
    }

    [Theory]
    [InlineData("Test/Nothing")]
    [InlineData("Test/Careless")]
    [InlineData("Test/Broken")]
    public void What_is_missing_of_another_kind_or_broken_is_null_and_one_line(string address)
    {
        Assert.Null(Assets.Get<string>(address));
        Assert.Null(Assets.Get<string>(address));
        Assert.Contains(address, Assert.Single(TakeErrors()));
    }

    public sealed class Turret : Component
    {
        /// <summary>
        /// A template that leaves a field marked like this empty is reported with the field's name.
        /// </summary>
        [Given]
        public Transform Barrel = null!;
    }

    [Templates]
    static class Recipes
    {
        [Address("Test/Careless")]
        public static Turret Careless(SceneObject root) => root.Add<Turret>();

        [Address("Test/Broken")]
        public static string Broken() => throw new FormatException();
    }
}
