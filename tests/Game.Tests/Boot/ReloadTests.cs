namespace Tumbrix.Game.Tests.Boot;

public sealed class ReloadTests : IDisposable
{
    readonly TestGame game = new TestGame().Start();

    IGameReloadManager Reloads => game.Get<IGameReloadManager>();

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_reload_waits_until_it_is_safe_and_then_runs_once_behind_the_splash()
    {
        var splash = game.Get<SplashScreenController>().View;
        List<string> heard = [];
        game.Signal<AfterReloadSignal>().AddListener(() => heard.Add("after"));
        game.Signal<OnReloadSignal>().AddListener(() => heard.Add($"reloaded in {game.State}"));

        Reloads.TrySafeReload();
        Assert.Equal(GameState.Waiting, game.State);

        Reloads.SetSafeToReload(true);
        Assert.Equal((GameState.Reload, true), (game.State, splash.IsShown));

        game.Driver.Wait(2);
        Assert.Equal(["after", "reloaded in Waiting"], heard);
        Assert.False(splash.IsShown);
    }

    [Fact]
    public void Logging_out_forgets_the_progress_but_not_the_settings()
    {
        string user = game.Get<NakamaServer>().UserId;
        game.Record<LevelData>().Level = 12;
        game.Get<StatManager>().SetStat(StatType.TotalTumbrixs, 7);
        game.Record<LanguageData>().Language = "DE";
        game.Record<SettingsFloatData>().Set(SettingsType.Music, 0.25f);
        game.Record<SettingsData>().Set(SettingsType.Vibration, false);

        var logOut = game.Get<ServerManager>().NakamaServerManager!.AccountManager.LogOut();
        game.Driver.Until(() => logOut.IsCompleted, seconds: 10);
        game.Restart();

        Assert.NotEqual(user, game.Record<UserData>().UserID);
        Assert.Equal((1, 0), (game.Record<LevelData>().Level, game.Get<StatManager>().GetStat(StatType.TotalTumbrixs)));
        Assert.Equal("DE", game.Record<LanguageData>().Language);
        Assert.Equal(0.25f, game.Record<SettingsFloatData>().Get(SettingsType.Music));
        Assert.False(game.Record<SettingsData>().Get(SettingsType.Vibration));
    }

    [Fact]
    public void A_reset_during_another_is_called_back_too()
    {
        int done = 0;

        Reloads.ClearUserData(() => done++);
        Reloads.ClearUserData(() => done++);
        game.Driver.Wait(5);

        Assert.Equal(2, done);
    }
}
