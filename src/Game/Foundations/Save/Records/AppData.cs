namespace Tumbrix.Foundations.Save.Records;

/// <summary>The builds of the game that this player has started.</summary>
public sealed class AppData : ISavedRecord
{
    public string LastPlayedVersion = "";
    public bool IsConvertedToWeaponSystem;

    /// <summary>Each build is listed once.</summary>
    public List<VersionData> VersionsPlayed = [];

    public record struct VersionData(int Platform, string VersionName, string VersionCode)
    {
        public int Platform = Platform;
        public string VersionName = VersionName;
        public string VersionCode = VersionCode;
    }
}
