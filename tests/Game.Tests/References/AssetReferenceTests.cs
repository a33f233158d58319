/*
 * Checks the lifetime of assets that are loaded by address, especially when a release or
 * cancellation arrives before loading ends. Requests are started without waiting, and Step then
 * lets the loading finish so that the outcome can be read. One template in this assembly serves as
 * prefab, fallback and scene for every test.
 */
namespace Tumbrix.Game.Tests.References;

public sealed class AssetReferenceTests : EngineTest
{
    const string Address = "Test/Crate";

    /// <summary>
    /// Entry and fallback share an address, so the fallback is recognised by the reported error and
    /// not by the object.
    /// </summary>
    readonly ScriptablePrefabReferenceContainer<AssetPair, SceneObject> container = new()
    {
        Entries = [new() { Identifier = "crate", Address = Address }],
        Fallback = Address,
    };

    /// <summary>
    /// Makes the template at the bottom of the class known under its address.
    /// </summary>
    public AssetReferenceTests() => Assets.Include(typeof(AssetReferenceTests).Assembly);

    [Fact]
    public void An_asset_is_held_until_its_last_requester_lets_go_even_in_mid_load()
    {
        object first = new(),
            second = new();
        using var cancellation = new CancellationTokenSource();
        var cancelled = container.GetAsync(first, "crate", cancellation.Token);
        var wanted = container.GetAsync(second, "crate");
        cancellation.Cancel();
        // This requester never asked for the asset, so its release must not take it from the
        // second one.
        container.Release(this, "crate");
        Step();

        Assert.Null(cancelled.Outcome());
        Assert.NotNull(wanted.Outcome());
        Assert.True(container.IsLoaded("crate"));
        // The last holder lets go, and only now is the asset unloaded.
        container.Release(second, "crate");
        Assert.False(container.IsLoaded("crate"));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_release_in_mid_load_holds_unless_a_new_request_calls_it_off(bool asksAgain)
    {
        var reference = new PrefabReference<SceneObject>(Address);
        reference.LoadAsync().Forget();
        // The load is still running here, so the release can take effect only once it ends.
        reference.Release();
        if (asksAgain)
            reference.LoadAsync().Forget();
        Step();

        Assert.Equal(asksAgain, reference.IsLoaded);
    }

    [Fact]
    public void An_unknown_id_is_named_and_answered_with_the_fallback()
    {
        Assert.Equal("Crate", container.Get(this, "Barrel")?.Name);
        Assert.Contains("Barrel", Assert.Single(TakeErrors()));
    }

    [Fact]
    public void A_scene_that_is_unloaded_while_loading_comes_and_goes()
    {
        List<string> events = [];
        var button = new SceneObject("Button").Add<AddressableSceneButton>(button => button.SceneToLoad = Address);
        button.OnSceneLoaded += () => events.Add("loaded");
        button.OnSceneUnloaded += () => events.Add("unloaded");

        button.LoadScene();
        // The repeated call must not start a second load, which would add another event.
        button.LoadScene();
        button.UnloadScene();
        Step(2);

        Assert.Equal(["loaded", "unloaded"], events);
        // Only the button's own root is left, so nothing of the loaded scene stays behind.
        Assert.Single(Scene.Roots);
    }

    [Templates]
    static class Recipes
    {
        [Address(Address)]
        public static SceneObject Crate(SceneObject root) => root;
    }
}
