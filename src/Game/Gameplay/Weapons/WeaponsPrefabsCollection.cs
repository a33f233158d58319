namespace Tumbrix.Gameplay.Weapons;

/// <summary>The looks of the weapons.</summary>
[NotYet("It lists no look.")]
public sealed class WeaponsPrefabsCollection
{
    public Dictionary<string, WeaponPrefabInfo> PrefabInfos { get; } = [];
}
