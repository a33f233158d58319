namespace Tumbrix.Meta.Items;

/// <summary>A piece of equipment that the player owns. Its configuration isn't saved, so <c>Init</c> looks it up.</summary>
public interface IItem : IInitializable
{
    ItemData Data { get; }
    ItemType ItemType { get; }

    /// <summary>Raises the tier by one, up to the last.</summary>
    void UpgradeItem();
}
