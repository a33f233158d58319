using Tumbrix.Core.Offline;

namespace Tumbrix.Core.Boot;

/// <summary>Binds the few services that need no configuration and no save, before anything is shown.</summary>
sealed class ProjectInstaller : Installer
{
    protected override Task Setup()
    {
        FromNew<FlightModeController>();
        FromNew<TrustedTime>();
        FromNew<SignalHub>();
        FromNew<GameTime>();
        FromNew<TimeManager>();
        FromNew<ApplicationStateListener>();
        return Task.CompletedTask;
    }
}
