namespace Tumbrix.Meta.Advertising;

/// <summary>Whether the player claimed the tickets of an introductory popup. This version doesn't have that popup.</summary>
public sealed class VuvarurData : ISavedRecord
{
    public bool PopupVuvarurClaimed;
}
