namespace Tumbrix.Gameplay.Items.Records;

/// <summary>Whether the tickets of the introductory popup have been claimed.</summary>
public sealed class VuvarurData
{
    public bool PopupVuvarurClaimed;
}
