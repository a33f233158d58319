namespace Tumbrix.Core.Boot;

/// <summary>
/// Shows the splash, binds the services of <see cref="GameBindings"/>, and then runs the <see cref="GameLoader"/>.
/// </summary>
sealed class GameInstaller : Installer
{
    GameLoader gameLoader = null!;

    public async Task Run()
    {
        try
        {
            await Install();
            await Wait.Frame.AsTask(CancellationRoot.Token);
            await gameLoader.Init();
        }
        catch (Exception exception) when (exception is not OperationCanceledException)
        {
            gameLoader.Fail(exception);
        }
    }

    protected override async Task Setup()
    {
        new SceneObject("MainCamera").Add<Camera>().Background = Blue;
        var splash = new SceneObject("Splash").Add<SplashScreenController>();
        gameLoader = Object.Add<GameLoader>(loader =>
        {
            loader.Splash = splash.View;
            // The loader needs the configurations even when the start fails before anything is injected.
            loader.RemoteConfigsManager = FromNew<RemoteConfigsManager>();
        });

        // The splash should be on the screen before the binding starts, because binding takes a moment.
        await Wait.Frame;
        await Wait.Frame.AsTask(CancellationRoot.Token);
        foreach (var binding in GameBindings.Rows())
            binding.BindTo(this);
    }
}
