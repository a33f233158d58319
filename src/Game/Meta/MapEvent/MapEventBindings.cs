/*
 * Lists the map event's objects for injection, two as data and the others as classes to create.
 * Each row passes through IfEnabled, which ties it to the switch in MapEventConfig. The classes
 * inject one another, as MapEventDriver does with RunningMap and MapEventStatus, so a row under a
 * different condition could leave one without what it needs.
 */
using Tumbrix.Meta.MapEvent.Presenting;
using Tumbrix.Meta.MapEvent.Server;
using Tumbrix.Meta.MapEvent.World;
using static Tumbrix.Core.Injection.Binding;

namespace Tumbrix.Meta.MapEvent;

sealed class MapEventBindings : IBindings
{
    // csharpier-ignore
    public Binding[] Rows() =>
    [
        IfEnabled(Data<MapCameraSettings>(64)),
        IfEnabled(Data<MapPlayerColorThemeCollection>(65)),
        IfEnabled(New<MapViewDatabase>(66)),
        IfEnabled(New<MapEventBackendManager>(68)),
        IfEnabled(New<MapCameraController>(69)),
        IfEnabled(New<MapEventScreenLoader>(70)),
        IfEnabled(New<MapEventSimulationViewController>(71)),
        IfEnabled(New<MapEnergyManager>(72)),
        IfEnabled(New<MapEventManager>(73)),
        IfEnabled(New<MapEventLocalNotifications>(74)),
        IfEnabled(New<MapEventStatus>(440)),
        IfEnabled(New<RunningMap>(441)),
        IfEnabled(New<MapEventDriver>(442)),
        IfEnabled(New<MapEventMembership>(443)),
        IfEnabled(New<MapMarchOrders>(444)),
        IfEnabled(New<MapEventScreens>(446)),
        IfEnabled(New<MapPayouts>(447)),
        IfEnabled(New<MapPeople>(448)),
            IfEnabled(New<MapMarchOffers>(449)),
            IfEnabled(New<MapClaims>(450)),
            IfEnabled(New<MapPurchases>(451)),
            IfEnabled(New<MapOutpostNews>(452)),
    ];

    /// <summary>
    /// IsEnabled is false unless a config sets it, so the map event is off by default.
    /// </summary>
    static Binding IfEnabled<T>(Binding<T> row)
        where T : class => row.When<MapEventConfig>(config => config.IsEnabled);
}
