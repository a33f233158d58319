/*
 * Checks how the signal hub keeps, orders and drops listeners. The handlers A and B write their
 * letter and the value to one list, so its contents show who ran, in what order and for which
 * dispatch.
 */
namespace Tumbrix.Game.Tests.Signals;

public sealed class SignalHubTests : EngineTest
{
    sealed class Rang : ASignal<int>;

    sealed class Knocked : ASignal<int>;

    sealed class Owner : Component;

    readonly SignalHub hub = new();
    readonly List<string> heard = [];

    Rang Bell => hub.Get<Rang>();

    void A(int value) => heard.Add($"a{value}");

    void B(int value) => heard.Add($"b{value}");

    [Fact]
    public void Signals_with_the_same_payload_keep_their_own_listeners()
    {
        Bell.AddListener(A);
        hub.Get<Knocked>().Dispatch(1);
        Bell.Dispatch(2);

        Assert.Equal(["a2"], heard);
    }

    [Fact]
    public void A_handler_added_twice_runs_twice_and_loses_its_latest_place_first()
    {
        // Removing a handler that was never added must do nothing.
        Bell.RemoveListener(A);
        Bell.AddListener(A);
        Bell.AddListener(B);
        Bell.AddListener(A);
        Bell.Dispatch(1);
        // The order was A, B, A. Dropping the last A leaves "a2", "b2"; dropping the first would
        // give "b2", "a2".
        Bell.RemoveListener(A);
        Bell.Dispatch(2);

        Assert.Equal(["a1", "b1", "a1", "a2", "b2"], heard);
    }

    [Fact]
    public void Changes_made_during_a_dispatch_count_from_the_next_one()
    {
        void Swap(int value)
        {
            // A is removed while the first dispatch runs and still hears 1; B is added and hears
            // only 2.
            Bell.RemoveListener(Swap);
            Bell.RemoveListener(A);
            Bell.AddListener(B);
        }
        Bell.AddListener(Swap);
        Bell.AddListener(A);
        Bell.Dispatch(1);
        Bell.Dispatch(2);

        Assert.Equal(["a1", "b2"], heard);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_listener_leaves_with_its_owner_also_when_that_was_never_on(bool isActive)
    {
        var home = new SceneObject("Home") { IsActive = isActive };
        Bell.AddListener(A, home.Add<Owner>());
        Bell.Dispatch(1);
        home.Destroy();
        Bell.Dispatch(2);

        Assert.Equal(["a1"], heard);
    }

    [Fact]
    public void A_failing_handler_ends_that_dispatch_only()
    {
        Bell.AddListener(A);
        // Throws on zero only. The exception reaches the caller and B misses that dispatch, but
        // all three handlers stay registered for the next.
        Bell.AddListener(value => ArgumentOutOfRangeException.ThrowIfZero(value));
        Bell.AddListener(B);

        Assert.Throws<ArgumentOutOfRangeException>(() => Bell.Dispatch(0));
        Bell.Dispatch(1);

        Assert.Equal(["a0", "a1", "b1"], heard);
    }
}
