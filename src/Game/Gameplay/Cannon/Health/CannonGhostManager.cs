namespace Tumbrix.Gameplay.Cannon.Health;

/// <summary>The named reasons why the cannons cannot be hit at the moment.</summary>
sealed class CannonGhostManager
{
    readonly HashSet<string> ghostSources = [];

    public bool IsGhost => ghostSources.Count > 0;

    public IReadOnlySet<string> Sources => ghostSources;

    public void AddGhostSource(string key) => ghostSources.Add(key);

    public bool RemoveGhostSource(string key) => ghostSources.Remove(key);
}
