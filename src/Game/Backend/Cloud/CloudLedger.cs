using Newtonsoft.Json;

namespace Tumbrix.Backend.Cloud;

/// <summary>
/// Notes which version of each cloud container this device's records already include. The ledger must not reach the disk before
/// the records do, or a version could be missed after a crash.
/// </summary>
sealed class CloudLedger
{
    const string Key = "nakama.cloud_ledger";
    const int BehindEveryUpload = -1;

    public string UserId = "";

    /// <summary>Signs this device's uploads, so that the device recognises them even when the backend's answer was lost.</summary>
    public string Writer = Signature.New();

    public Dictionary<string, string> Versions = [];

    /// <summary>For each container, the number of the last upload whose data the records still include.</summary>
    public Dictionary<string, long> Uploads = [];

    public static CloudLedger Of(string userId) =>
        Read(ServerKeys.Here(Key)) is { } stored && stored.UserId == userId ? stored.Signed() : new CloudLedger { UserId = userId };

    /// <summary>Called when the records have been wiped. Deletes the ledgers of all servers.</summary>
    public static void Forget() => ServerKeys.Everywhere(Key).ForEach(Preferences.Delete);

    /// <summary>
    /// Called for a damaged record, so that the cloud's copy is merged into it again. If nothing of the record was left, the copy is
    /// merged as if it came from another account.
    /// </summary>
    public static void Doubt(string container, SaveCondition condition)
    {
        foreach (var key in ServerKeys.Everywhere(Key))
        {
            if (Read(key) is not { } ledger)
                continue;
            ledger.Uploads[container] = BehindEveryUpload;
            if (ledger.Versions.Remove(container) && condition != SaveCondition.Lost)
                ledger.Versions[container] = "";
            Preferences.Set(key, SaveJson.Write(ledger));
        }
    }

    /// <summary>Returns whether this device uploaded the cloud's copy and still has everything in it.</summary>
    public bool Recognises(BaseServerData cloud)
    {
        if (cloud.Writer != Writer)
            return false;
        var held = Uploads.GetValueOrDefault(cloud.Key);
        Uploads[cloud.Key] = Math.Max(held, cloud.Upload);
        return cloud.Upload <= held;
    }

    public long CountUpload(string container) => Uploads[container] = Uploads.GetValueOrDefault(container) + 1;

    /// <summary>The ledger reaches the disk with the next commit.</summary>
    public void Save() => Preferences.Set(ServerKeys.Here(Key), SaveJson.Write(this));

    CloudLedger Signed()
    {
        var here = Signature.OnThisComputer(Writer);
        // If the ledger was copied from another computer, the numbers start again, because they count that computer's uploads.
        if (Writer != here)
            (Writer, Uploads) = (here, []);
        return this;
    }

    static CloudLedger? Read(string key)
    {
        try
        {
            return SaveJson.Read<CloudLedger>(Preferences.Get(key));
        }
        catch (JsonException)
        {
            // There is no ledger yet, or it is damaged. Then every container is treated as if this device had never seen it.
            return null;
        }
    }
}
