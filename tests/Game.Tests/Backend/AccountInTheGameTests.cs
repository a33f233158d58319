/*
 * Runs the whole game with its account manager and checks that progress survives signing in and
 * out, a crash and a level begun meanwhile. Account calls are tasks that finish while the game
 * goes on, so the tests step the driver until a task has completed and only then read its result.
 * The last two tests cover reading the cloud after a victory and running without the server.
 */
using Tumbrix.Autoplay;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Meta.Items;
using Tumbrix.Meta.Wallet;
using Tumbrix.Ui.Settings;

namespace Tumbrix.Game.Tests.Backend;

public sealed class AccountInTheGameTests
{
    [Fact]
    public void Progress_left_with_a_log_out_comes_back_with_the_next_sign_in_and_outlives_a_crash()
    {
        using var game = new TestGame().Start();
        var accounts = game.Get<ServerManager>().NakamaServerManager!.AccountManager;
        game.Record<LevelData>().Level = 14;
        game.Get<InventoryManager>().Set(InventoryType.Diamond, 70);
        Assert.Equal(LoginResult.Success, Finish(accounts.LogIn(ELoginType.Google, KeepOther)));

        Assert.True(Finish(accounts.LogOut()));
        // After the log out the device is back at level 1 with no diamonds, so the 14 and 70 seen
        // later must come from the account.
        Assert.Equal((1, 0), Progress());

        Assert.Equal(LoginResult.Success, Finish(accounts.LogIn(ELoginType.Google, KeepOther)));
        Assert.Equal((14, 70), Progress());

        game.Restart(crash: true);
        Assert.Equal((14, 70), Progress());
        Assert.True(game.Get<SignUpRewardManager>().IsLoggedIn);
        // Exactly one weapon and one defence: the merge has neither lost an item nor doubled one.
        Assert.Equal([ItemType.Weapon, ItemType.Defence], game.Record<ItemsData>().Items.Select(item => item.ItemType).Order());

        (int, int) Progress() => (game.Record<LevelData>().Level, (int)game.Get<InventoryManager>().Get(InventoryType.Diamond));

        // Steps the game until the call has completed and the game is back in Waiting, and only
        // then takes the result. Blocking on the task at once would stop the frames that it may
        // need.
        T Finish<T>(Task<T> call)
        {
            game.Driver.Until(() => call.IsCompleted, seconds: 5);
            game.Until(GameState.Waiting);
            return Device.Await(call);
        }

        static Task<AccountMergeOption> KeepOther(OtherAccount _) => Task.FromResult(AccountMergeOption.KeepOther);
    }

    [Fact]
    public void The_menu_shows_the_progress_that_was_chosen_though_a_level_was_begun_meanwhile()
    {
        using var game = new TestGame().Start();
        game.Get<StatManager>().CountFinishedGame();
        game.Record<LevelData>().Level = 14;
        var accounts = game.Get<ServerManager>().NakamaServerManager!.AccountManager;
        // Stays open until the level has begun. The first log in below must therefore finish
        // without an answer to this question.
        Promise<AccountMergeOption> choice = new();
        // Logging in and out once leaves level 14 in the account and a fresh player on the device,
        // so the next log in has two states to choose between.
        foreach (var step in (Func<Task>[])[LogIn, accounts.LogOut])
        {
            var call = step();
            game.Driver.Until(() => call.IsCompleted, seconds: 5);
            game.Driver.Gone("SplashScreenView");
        }

        var login = LogIn();
        // The log in is still waiting for the choice while this level starts, so its progress
        // arrives in the middle of a level.
        game.Play();
        choice.TrySetResult(AccountMergeOption.KeepOther);
        game.Driver.Until(() => login.IsCompleted, seconds: 5);
        game.Driver.Gone("SplashScreenView");
        game.Driver.Expect("LEVEL 14");

        Task LogIn() => accounts.LogIn(ELoginType.Google, _ => choice.Task);
    }

    [Fact]
    public void The_cloud_is_read_in_the_menu_after_a_victory()
    {
        using var game = new TestGame().Start();
        game.Play().PlayOut(Skill.Sure);
        game.Driver.Until("StartButton");
        // The menu is already open although the state is still LevelComplete, and reading the
        // cloud has to work in this state too.
        Assert.Equal(GameState.LevelComplete, game.Get<GameStateManager>().ActiveState);

        var cloud = game.Get<DataServerManager>().dataManager;
        var wasRead = false;
        // Subscribed before LoadAll, so that a merge that ends quickly is not missed.
        cloud.OnMergeCompleted += () => wasRead = true;
        cloud.LoadAll();
        game.Driver.Until(() => wasRead, seconds: 5);
    }

    [Fact]
    public void With_the_server_feature_off_the_clock_is_trusted_and_no_account_is_made()
    {
        using var game = new TestGame().With<ServerConfig>(config => config.ServerFeatureEnabled = false).Start();
        game.Get<DataServerManager>().dataManager.HardSaveAllData();
        game.Driver.Wait(1);

        Assert.True(game.Get<TimeManager>().IsCached);
        // The save and the second of waiting give the game a chance to reach the server. That no
        // such file exists shows that it did not.
        Assert.False(System.IO.File.Exists($"{game.Folder}/backend.json"));
    }
}
