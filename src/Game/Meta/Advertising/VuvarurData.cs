namespace Tumbrix.Meta.Advertising;

/// <summary>Whether the tickets of the introductory popup have been claimed.</summary>
public sealed class VuvarurData : ISavedRecord
{
    public bool PopupVuvarurClaimed;
}
