namespace Tumbrix.Meta.Skins;

/// <summary>
/// Holds the factors by which bonuses change a weapon's values, such as its bullets' speed. All factors of a value are multiplied. Nothing
/// is saved.
/// </summary>
public sealed class GenericMultiplierManager
{
    readonly Dictionary<GenericMultiplierType, MultiplierGroup> groups = [];

    internal MultiplierGroup GetGroup(GenericMultiplierType type) =>
        groups.TryGetValue(type, out var group) ? group : groups[type] = new(type);

    public float GetMultiplier(GenericMultiplierType type) => GetGroup(type).TotalValue;

    internal IReadOnlyCollection<MultiplierGroup> GetGroupsAll() => groups.Values;
}

/// <summary>The named factors of one value.</summary>
sealed class MultiplierGroup(GenericMultiplierType type)
{
    readonly Dictionary<string, float> factors = [];

    public GenericMultiplierType Type => type;
    public IReadOnlyDictionary<string, float> NameToValueMultipliers => factors;
    public float TotalValue { get; private set; } = 1;

    /// <summary>Adds a factor, unless there is already a factor with this name.</summary>
    public void AddMultiplier(string name, float value)
    {
        if (factors.TryAdd(name, value))
            Multiply();
    }

    public void RemoveMultiplier(string name)
    {
        if (factors.Remove(name))
            Multiply();
    }

    void Multiply() => TotalValue = factors.Values.Product();
}
