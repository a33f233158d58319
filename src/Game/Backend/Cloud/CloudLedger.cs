using Newtonsoft.Json;

namespace Tumbrix.Backend.Cloud;

/// <summary>Which versions of an account's containers this device has already taken in, so that none is merged twice.</summary>
sealed class CloudLedger
{
    const string Key = "nakama.cloud_ledger";

    public string UserId = "";

    /// <summary>Signs this device's uploads. It knows its own again when the backend's answer to one was lost.</summary>
    public string Writer = Guid.NewGuid().ToString("N");

    public Dictionary<string, string> Versions = [];

    public static CloudLedger Of(string userId)
    {
        try
        {
            if (SaveJson.Read<CloudLedger>(Preferences.Get(Key)) is { } stored && stored.UserId == userId)
                return stored;
        }
        catch (JsonException)
        {
            // None yet, or damaged: every container is met as if for the first time.
        }

        return new CloudLedger { UserId = userId };
    }

    public static void Forget() => Preferences.Delete(Key);

    /// <summary>Reaches the disk with the next commit.</summary>
    public void Save() => Preferences.Set(Key, SaveJson.Write(this));
}
