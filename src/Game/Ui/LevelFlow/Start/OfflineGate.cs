using Tumbrix.Core.Offline;

namespace Tumbrix.Ui.LevelFlow.Start;

/// <summary>Asks the <see cref="FlightModeController"/>, where there is one, whether a level may start.</summary>
static class OfflineGate
{
    public static void Pass(Action start)
    {
        if (FlightModeController.Instance is { } gate)
            gate.TryStartGame(start);
        else
            start();
    }
}
