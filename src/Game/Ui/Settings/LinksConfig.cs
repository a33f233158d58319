namespace Tumbrix.Ui.Settings;

/// <summary>Where the settings and the support panel lead the player on the web. A link that is empty has no button.</summary>
public sealed class LinksConfig : RemoteConfigs
{
    public string CommunityInviteLink = "";
    public string SupportLink = "";
}
