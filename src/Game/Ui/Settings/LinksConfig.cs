namespace Tumbrix.Ui.Settings;

/// <summary>Where the settings lead the player on the web. A link that is empty has no button.</summary>
public sealed class LinksConfig : RemoteConfigs
{
    public string CommunityInviteLink = "";
    public string SupportLink = "";
}
