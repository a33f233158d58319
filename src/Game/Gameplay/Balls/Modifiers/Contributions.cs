namespace Tumbrix.Gameplay.Balls.Modifiers;

/// <summary>The sum of bonuses, each under its own key. Adding a key that is already there changes nothing.</summary>
sealed class Contributions
{
    readonly Dictionary<string, float> amounts = [];

    public float Sum { get; private set; }

    public bool Has(string key) => amounts.ContainsKey(key);

    public bool Add(string key, float amount) => Recount(amounts.TryAdd(key, amount));

    public bool Remove(string key) => Recount(amounts.Remove(key));

    // Adds up from scratch, so that a removed amount leaves no rounding error behind.
    bool Recount(bool hasChanged)
    {
        Sum = amounts.Values.Sum();
        return hasChanged;
    }
}
