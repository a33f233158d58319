namespace Tumbrix.Foundations.Utils;

/// <summary>The product of factors that features add and withdraw by name. The start value holds only until the first change.</summary>
public class MultiplyCombiner(float startMultiplier = 1)
{
    readonly Dictionary<string, float> namedMultipliers = [];
    float currentMultiplier = startMultiplier;

    public void AddOrUpdateMultiplier(string name, float value)
    {
        namedMultipliers[name] = value;
        currentMultiplier = namedMultipliers.Values.Product();
    }

    public void RemoveMultiplier(string name)
    {
        if (namedMultipliers.Remove(name))
            currentMultiplier = namedMultipliers.Values.Product();
    }

    public virtual float GetMultiplier() => currentMultiplier;
}
