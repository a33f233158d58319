using Tumbrix.Core.Boot;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Meta.Store.Screens;
using Tumbrix.Ui.Shared;
using Tumbrix.Ui.Shared.SideButtons;

namespace Tumbrix.Game.Tests.Boot;

public sealed class ReloadTests : GameTest
{
    public ReloadTests() => Game.Start();

    IGameReloadManager Reloads => Game.Get<IGameReloadManager>();

    [Fact]
    public void A_reload_waits_until_it_is_safe_and_then_runs_once_behind_the_splash()
    {
        var splash = Game.Get<SplashScreenController>().View;
        List<string> heard = [];
        Game.Signal<AfterReloadSignal>().AddListener(() => heard.Add("after"));
        Game.Signal<OnReloadSignal>().AddListener(() => heard.Add($"reloaded in {Game.State}"));

        Reloads.TrySafeReload();
        Assert.Equal(GameState.Waiting, Game.State);

        Ui.Open<StorePanel>().Forget();
        Reloads.SetSafeToReload(true);
        Assert.Equal((GameState.Reload, true), (Game.State, splash.IsShown));
        Assert.False(Ui.IsVisible<SideButtonsHolderPanel>());

        Driver.Wait(2);
        Assert.Equal(["after", "reloaded in Waiting"], heard);
        Assert.False(splash.IsShown);
    }

    [Fact]
    public void Logging_out_forgets_the_progress_but_not_the_settings()
    {
        string user = Game.Get<NakamaServer>().UserId;
        Game.Record<LevelData>().Level = 12;
        Game.Get<StatManager>().SetStat(StatType.TotalTumbrixs, 7);
        Game.Record<LanguageData>().Language = "DE";
        Game.Record<SettingsFloatData>().Set(SettingsType.Music, 0.25f);
        Game.Record<SettingsData>().Set(SettingsType.Vibration, false);
        Game.Record<SettingsData>().Set(SettingsType.ExtraCannonOnLevelStart, true);

        var logOut = Game.Get<ServerManager>().NakamaServerManager!.AccountManager.LogOut();
        Driver.Until(() => logOut.IsCompleted, seconds: 10);
        Game.Restart();

        Assert.NotEqual(user, Game.Record<UserData>().UserID);
        Assert.Equal((1, 0), (Game.Record<LevelData>().Level, Game.Get<StatManager>().GetStat(StatType.TotalTumbrixs)));
        Assert.Equal("DE", Game.Record<LanguageData>().Language);
        Assert.Equal(0.25f, Game.Record<SettingsFloatData>().Get(SettingsType.Music));
        Assert.False(Game.Record<SettingsData>().Get(SettingsType.Vibration));
        Assert.False(Game.Record<SettingsData>().Get(SettingsType.ExtraCannonOnLevelStart));
    }

    [Fact]
    public void A_reset_during_another_is_called_back_too()
    {
        int done = 0;

        Reloads.ClearUserData(() => done++);
        Reloads.ClearUserData(() => done++);
        Driver.Wait(5);

        Assert.Equal(2, done);
    }
}
