namespace Tumbrix.Meta.MapEvent;

/// <summary>The energy that the map's actions cost.</summary>
[NotYet("There is no energy.")]
public sealed class MapEnergyManager
{
    /// <summary>The seconds until the next unit.</summary>
    public event Action<int>? OnEnergyTimerUpdated
    {
        add { }
        remove { }
    }

    public int CurrentEnergy => 0;
    public int FullEnergy => 0;
}
