using Tumbrix.Core.Offline;

namespace Tumbrix.Core.Boot;

/// <summary>Binds the basic services, such as signals and time, before <see cref="GameInstaller"/> binds all others.</summary>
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
