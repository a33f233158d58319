namespace Tumbrix.Meta.Advertising;

/// <summary>Whether the free tickets were claimed on any device.</summary>
sealed class ServerVuvarurData : ServerData<ServerVuvarurData, VuvarurData>
{
    public bool PopupVuvarurClaimed { get; set; }

    protected override void Merge(VuvarurData local, ServerVuvarurData cloud, bool isMergeAccounts) =>
        local.PopupVuvarurClaimed |= cloud.PopupVuvarurClaimed;
}
