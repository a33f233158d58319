/*
 * Checks how the game treats a player without a network, both at the moment a game starts and in
 * the middle of a level. Each test goes through Start, which wraps the platform's backend in a
 * CuttableLine and keeps it in the line field. The tests then switch that line on and off, so line
 * may be used only after Start has run.
 */
using Tumbrix.Autoplay;
using Tumbrix.Core.Offline;

namespace Tumbrix.Game.Tests.Offline;

public sealed class FlightModeTests
{
    CuttableLine? line;

    static FlightModeController Gate => FlightModeController.Instance!;

    [Theory]
    [InlineData(0, true, false, true)]
    [InlineData(0, false, false, false)]
    [InlineData(0, false, true, true)]
    [InlineData(1, false, false, true)]
    public void A_game_starts_unless_an_ordinary_player_is_offline_after_the_free_games(
        int allowedGames,
        bool isOnline,
        bool isPremium,
        bool starts
    )
    {
        using var game = Start(config => config.AllowedGames = allowedGames);
        line!.IsReachable = isOnline;
        if (isPremium)
            TamsekKelto.EnablePremium();
        bool hasStarted = false;

        Gate.TryStartGame(() => hasStarted = true);

        // One comparison covers both outcomes: the popup is up exactly when the callback did not
        // run. The second row, for example, expects (false, true).
        Assert.Equal((starts, !starts), (hasStarted, Gate.IsPopupShown));
    }

    [Fact]
    public void A_lost_connection_holds_the_level_from_the_second_reading_until_it_is_back()
    {
        using var game = Start(config =>
        {
            config.AllowedGames = 0;
            config.InGamePopupEnabled = true;
        });
        bool isHeld = false;
        line!.IsReachable = false;
        Gate.RegisterToInGameDisconnection(() => isHeld = true, () => isHeld = false);

        // Offline, the level still runs after 2.5 s and is held by 3.5 s. Once the line is back,
        // 1.1 s is enough to release it.
        game.Driver.Wait(2.5f);
        Assert.False(isHeld);
        game.Driver.Wait(1);
        Assert.True(isHeld);
        Assert.True(Gate.IsPopupShown);
        line.IsReachable = true;
        game.Driver.Wait(1.1f);
        Assert.False(isHeld);
        Assert.False(Gate.IsPopupShown);
    }

    TestGame Start(Action<FlightModeConfig> change) =>
        new TestGame { ChangePlatform = platform => platform with { Backend = line = new CuttableLine(platform.Backend) } }
            .With(change)
            .Start();
}
