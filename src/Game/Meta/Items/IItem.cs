namespace Tumbrix.Meta.Items;

/// <summary>A piece of equipment that the player owns. <c>Init</c> binds it to its configuration, which is never saved.</summary>
public interface IItem : IInitializable
{
    ItemData Data { get; }
    ItemType ItemType { get; }

    /// <summary>Raises the tier by one, up to the last.</summary>
    void UpgradeItem();
}
