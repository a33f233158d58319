/*
 * Collects keyed bonuses from perks and sums them when frost asks for its extra duration or
 * blades. Each FrostController registers when it gets a ball and unregisters in Dispose, so the
 * list follows the frost in play.
 */
using Tumbrix.Gameplay.Balls.Modifiers;

namespace Tumbrix.Gameplay.Elements;

/// <summary>Holds what perks add to frost, and the frost controllers in use.</summary>
public sealed class FrostManager
{
    readonly Contributions extraDurations = new();
    readonly Contributions extraBlades = new();
    readonly List<FrostController> frostControllers = [];

    public bool IsUpgraded { get; private set; }

    /// <summary>The frost controllers in use, in the order in which they were registered.</summary>
    internal IReadOnlyList<FrostController> FrostControllers => frostControllers;

    internal float GetExtraDuration() => extraDurations.Sum;

    public void AddExtraDuration(string key, float seconds) => extraDurations.Add(key, seconds);

    public void RemoveExtraDuration(string key) => extraDurations.Remove(key);

    internal int GetBladesCount() => (int)extraBlades.Sum;

    public void AddExtraBlades(string key, int count) => extraBlades.Add(key, count);

    public void RemoveExtraBlades(string key) => extraBlades.Remove(key);

    public void SetUpgradeState(bool isUpgraded) => IsUpgraded = isUpgraded;

    internal void RegisterFrostController(FrostController controller)
    {
        // Removing first prevents duplicates when a controller gets a new ball, and moves it to
        // the end: registering A in [A, B] gives [B, A].
        frostControllers.Remove(controller);
        frostControllers.Add(controller);
    }

    /// <summary>
    /// A controller that isn't in the list is ignored, so a repeated Dispose does no harm here.
    /// </summary>
    internal void UnregisterFrostController(FrostController controller) => frostControllers.Remove(controller);
}
