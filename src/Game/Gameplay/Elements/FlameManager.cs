using Tumbrix.Gameplay.Balls.Modifiers;

namespace Tumbrix.Gameplay.Elements;

/// <summary>The seconds that perks add to a ball's burning.</summary>
public sealed class FlameManager
{
    readonly Contributions extraDurations = new();

    internal float GetExtraDuration() => extraDurations.Sum;

    public void AddExtraDuration(string key, float seconds) => extraDurations.Add(key, seconds);

    public void RemoveExtraDuration(string key) => extraDurations.Remove(key);
}
