/*
 * Hands the base class an UltimateData with the given id, so that Data can be cast back to it.
 */
namespace Tumbrix.Gameplay.Items;

/// <summary>An owned ultimate.</summary>
[NotYet("It finds no configuration.")]
public sealed class UltimateItem(int id) : AItem(new UltimateData { ItemType = ItemType.Ultimate, UltimateId = id })
{
    public override ItemType ItemType => ItemType.Ultimate;
    public UltimateData UltimateData => (UltimateData)Data;
}
