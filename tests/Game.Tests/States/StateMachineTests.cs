/*
 * Tests the game state manager and the tree of UI states in a bare container, with the few
 * managers they need and no running game. The constructor adds one listener to each of the two
 * change signals, and both write into the same list as "from>to". Tests make changes and compare
 * that list, which shows what is announced and in which order, between parent and child too.
 */
using Tumbrix.Gameplay.Cannon;
using Tumbrix.Gameplay.Levels;

namespace Tumbrix.Game.Tests.States;

public sealed class StateMachineTests : EngineTest
{
    readonly DiContainer container = new();
    readonly List<string> heard = [];
    readonly GameStateManager states;
    readonly GameUIStates tree;

    public StateMachineTests()
    {
        var hub = container.CreateFromNew<SignalHub>();
        container.RegisterInstance(new(new PlayerDataManager()));
        states = container.CreateFromNew<GameStateManager>();
        tree = container.CreateFromNew<GameUIStates>();
        container.RegisterInstance(new(new LevelManager()));
        container.RegisterInstance(new(new CannonManager()));
        container.RegisterInstance(new(new SlowMotionManager()));
        // The listeners are added last, so nothing announced during the setup gets into the list.
        // A UI state without a predecessor is written with nothing before the arrow.
        hub.Get<GameStateChangedSignal>().AddListener((from, to) => heard.Add($"{from}>{to}"));
        hub.Get<UIStateChanged>().AddListener((from, to) => heard.Add($"{from?.Name}>{to.Name}"));
    }

    [Fact]
    public void A_change_made_on_entering_is_announced_first()
    {
        states.Add<Hasty>(GameState.StartPlay);

        states.ChangeGameState(GameState.StartPlay);

        // The new state is entered before the change to it is announced. Hasty moves on to Playing
        // inside that call, so the inner change is complete and heard before the outer one.
        Assert.Equal(["StartPlay>Playing", "None>StartPlay"], heard);
        Assert.Equal(GameState.Playing, states.ActiveState);
    }

    [Fact]
    public void The_same_state_again_and_no_state_are_not_announced()
    {
        states.ChangeGameState(GameState.Waiting);
        states.ChangeGameState(GameState.Waiting);
        // Going to None does take effect, as the active state shows, but listeners are not told.
        states.ChangeGameState(GameState.None);

        Assert.Equal(["None>Waiting"], heard);
        Assert.Equal(GameState.None, states.ActiveState);
    }

    [Fact]
    public void The_default_child_is_announced_before_its_parent_and_only_when_it_changes()
    {
        tree.GoTo<MenuUIState>();
        tree.GoTo<MenuUIState>();
        tree.GoTo<LoadingUIState>();
        // The menu still holds Battle from before, so only the parent is heard. After the switch
        // to Items, the last return puts the default back, and "Items>Battle" comes before
        // "Gameplay>Menu".
        tree.GoTo<MenuUIState>();
        tree.Menu.GoTo<ItemsUIState>();
        tree.GoTo<GameplayUIState>();
        tree.GoTo<MenuUIState>();

        Assert.Equal(
            [
                ">Battle",
                ">Menu",
                "Menu>Loading",
                "Loading>Menu",
                "Battle>Items",
                ">Start",
                "Menu>Gameplay",
                "Items>Battle",
                "Gameplay>Menu",
            ],
            heard
        );
        // A child stays active within its parent after the parent is left, so IsActive alone does
        // not tell whether it is on screen.
        Assert.True(tree.Gameplay.Start.IsActive);
        Assert.False(tree.Gameplay.Start.IsActiveWithParents());
    }

    [Fact]
    public void A_state_that_is_not_active_cannot_switch_its_children()
    {
        tree.GoTo<MenuUIState>();

        // The menu is the active branch, so the call is refused with a logged error and gameplay
        // gets no child.
        tree.Gameplay.GoTo<InProgressUIState>();

        Assert.Null(tree.Gameplay.CurrentState);
        Assert.Single(TakeErrors());
    }

    sealed class Hasty : AGameState
    {
        public override void OnStateEnter(GameState previousState) => GameStateManager.ChangeGameState(GameState.Playing);

        public override void OnStateExit(GameState nextState) { }
    }
}
