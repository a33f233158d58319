namespace Tumbrix.Ui.Settings;

/// <summary>Web pages that the settings and the message after a failed start link to. An empty link hides its button.</summary>
public sealed class LinksConfig : RemoteConfigs
{
    public string CommunityInviteLink = "";
    public string SupportLink = "";
}
