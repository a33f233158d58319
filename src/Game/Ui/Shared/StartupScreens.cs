using System.Reflection;

namespace Tumbrix.Ui.Shared;

/// <summary>Prepares on-demand screens at the start. <see cref="IPreparedAtStart"/> and <see cref="IWarmedAtStart"/> select them.</summary>
static class StartupScreens
{
    /// <summary>Returns a copy in which the screens to be prepared are no longer on demand.</summary>
    public static UISettings CreateRuntimeSettings(UISettings settings) =>
        settings.With(screen =>
            Passes(screen, typeof(IPreparedAtStart), nameof(IsPrepared)) ? screen with { LoadOnDemand = false } : screen
        );

    public static async Task LoadOnDemandTemplatesAsync(UISettings runtimeSettings, CancellationToken token)
    {
        foreach (var screen in runtimeSettings.Screens.Where(screen => Passes(screen, typeof(IWarmedAtStart), nameof(IsWarmed))))
        {
            await Wait.Frame.AsTask(token);
            // A template is code. Running it once compiles the code, so that the player doesn't have to wait for that later.
            Guard.Run(() => screen.Template.Original.Object.Destroy());
        }
    }

    /// <summary>Whether the screen is on demand, implements the interface, and has a static property that returns true.</summary>
    static bool Passes(ScreenInfo screen, Type gate, string question)
    {
        if (!screen.LoadOnDemand || !screen.Type.IsAssignableTo(gate))
            return false;
        var ask = typeof(StartupScreens).GetMethod(question, BindingFlags.NonPublic | BindingFlags.Static)!;
        return ask.MakeGenericMethod(screen.Type).Invoke(null, null) is true;
    }

    static bool IsPrepared<T>()
        where T : IPreparedAtStart => T.IsPreparedAtStart;

    static bool IsWarmed<T>()
        where T : IWarmedAtStart => T.IsWarmedAtStart;
}
