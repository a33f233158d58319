namespace Tumbrix.Meta.Advertising;

/// <summary>The cloud's copy of <see cref="VuvarurData"/>. A claim on one device counts on all devices.</summary>
sealed class ServerVuvarurData : ServerData<ServerVuvarurData, VuvarurData>
{
    public bool PopupVuvarurClaimed { get; set; }

    protected override void Merge(VuvarurData local, ServerVuvarurData cloud, bool isMergeAccounts) =>
        local.PopupVuvarurClaimed |= cloud.PopupVuvarurClaimed;
}
