/*
 * Follows spawn objects from the request to the removal: when a request is met, which events end a
 * life, and what listeners hear of it. The objects are of an inert type, so whatever happens to
 * them comes from the spawn manager's timers and hooks or from the test's own calls. Tests put
 * objects, change the game state or wait, and then read LiveObjects.
 */
using Tumbrix.Game.Tests.Items;
using Tumbrix.Gameplay.SpawnObjects;
using static Tumbrix.Gameplay.SpawnObjects.SpawnDeactivationType;

namespace Tumbrix.Game.Tests.SpawnObjects;

public sealed class SpawnTableTests : ArsenalTest
{
    /// <summary>A spawn object that does nothing by itself.</summary>
    const SpawnObjectType Inert = SpawnObjectType.HuntersMark;

    public SpawnTableTests() => PlayWith("cannon");

    [Fact]
    public void A_request_is_met_at_once_a_frame_later_or_at_the_next_start_unless_it_is_withdrawn()
    {
        List<SpawnActivationType> arrived = [];
        ISpawnRequest Ask(SpawnActivationType when) =>
            Spawns.SpawnObject(new() { Type = Inert, SpawnType = when }, new(), null, callback: _ => arrived.Add(when))!;
        Ask(SpawnActivationType.None);
        Ask(SpawnActivationType.OnLevelStart);
        // Without the withdrawal, this request would be met when the level is completed below.
        Ask(SpawnActivationType.OnLevelComplete).Terminate();
        Ask(SpawnActivationType.OnRequest);
        Ask(SpawnActivationType.Instantly);
        // Only the instant request is met inside the call itself; OnRequest needs the next step.
        Assert.Single(arrived);

        Driver.Step();
        Enter(GameState.LevelComplete);
        Game.GoOn();

        Assert.Equal([SpawnActivationType.Instantly, SpawnActivationType.OnRequest, SpawnActivationType.OnLevelStart], arrived);
    }

    [Theory]
    [InlineData(GameState.GameOver, new[] { None, OnLevelComplete, OnLevelStart })]
    [InlineData(GameState.LevelComplete, new[] { None, OnGameOver, OnLevelStart })]
    public void The_end_of_a_level_removes_what_its_row_says(GameState end, SpawnDeactivationType[] staying)
    {
        var put = ((SpawnDeactivationType[])[None, OnGameOver, OnLevelComplete, OnLevelEnd, OnLevelStart]).ToDictionary(ends =>
            Put<ISpawnObject>(Inert, ends: ends)
        );

        Enter(end);

        // OnLevelEnd is in neither row, since it covers a loss as well as a win. The comparison
        // also relies on LiveObjects keeping the order in which the objects were put.
        Assert.Equal(staying, Spawns.LiveObjects.Select(live => put[live]));
    }

    [Fact]
    public void The_end_of_a_life_is_told_once_before_and_once_after()
    {
        // Both flags match a game over, so the object has two reasons to go at once, and each
        // event must still come a single time.
        var mark = Put<BaseSpawnObject>(Inert, ends: OnLevelEnd | OnGameOver);
        // Must be fetched while the object lives, because the lookup returns null afterwards.
        var life = Spawns.DespawnRequestOf(mark)!;
        List<bool> onField = [];
        life.OnDespawning += _ => onField.Add(mark.Object.IsActive);
        life.OnDespawned += () => onField.Add(mark.Object.IsActive);

        Enter(GameState.GameOver);

        Assert.Equal([true, false], onField);
        Assert.Null(Spawns.DespawnRequestOf(mark));
    }

    [Fact]
    public void Neither_timer_nor_hook_of_an_earlier_life_ends_the_next()
    {
        var first = Put<BaseSpawnObject>(Inert, ends: OnTimeout | OnDamage | OnLevelEnd, duration: 1);
        Spawns.DespawnObject(first);
        Spawns.DespawnObject(first);

        // The same instance is handed out again, now with no condition that ends it. The used-up
        // call, the wait beyond the old one-second timer and the game over would each remove it if
        // a hook of the first life were left.
        Assert.Same(first, Put<BaseSpawnObject>(Inert));
        first.OnDestroyObject();
        Driver.Wait(1.5f);
        Enter(GameState.GameOver);

        Assert.Contains(first, Spawns.LiveObjects);
    }

    [Fact]
    public void An_object_that_is_used_up_goes_at_once_or_after_its_duration()
    {
        var lingering = Put<BaseSpawnObject>(Inert, ends: OnDamageAndTimeOut, duration: 1);
        // Twice the duration passes without effect, because the second is counted from the moment
        // the object is used up.
        Driver.Wait(2);

        Put<BaseSpawnObject>(Inert, ends: OnDamage).OnDestroyObject();
        lingering.OnDestroyObject();
        Driver.Wait(0.9f);
        Assert.Equal([lingering], Spawns.LiveObjects);
        Driver.Wait(0.2f);

        Assert.Empty(Spawns.LiveObjects);
    }

    [Fact]
    public void A_type_without_a_template_is_an_error_in_the_log()
    {
        Assert.Null(Spawns.SpawnObject(new() { Type = Inert }, new(), null, SpawnObjectType.PiggyBalloon));
        Assert.Contains("Pools does not have object with View ID PiggyBalloon", Assert.Single(Game.TakeErrors()));
    }
}
