namespace Tumbrix.Meta.Skins;

/// <summary>Where a bonus puts its factor on a weapon figure, and where the weapon reads their product. Nothing of it is saved.</summary>
public sealed class GenericMultiplierManager
{
    readonly Dictionary<GenericMultiplierType, MultiplierGroup> groups = [];

    internal MultiplierGroup GetGroup(GenericMultiplierType type) =>
        groups.TryGetValue(type, out var group) ? group : groups[type] = new(type);

    public float GetMultiplier(GenericMultiplierType type) => GetGroup(type).TotalValue;

    internal IReadOnlyCollection<MultiplierGroup> GetGroupsAll() => groups.Values;
}
