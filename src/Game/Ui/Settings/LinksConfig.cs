namespace Tumbrix.Ui.Settings;

/// <summary>Web pages that the game links to. If a link is empty, its button is hidden.</summary>
public sealed class LinksConfig : RemoteConfigs
{
    public string CommunityInviteLink = "";
    public string SupportLink = "";
}
