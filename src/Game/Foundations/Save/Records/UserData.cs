namespace Tumbrix.Foundations.Save.Records;

/// <summary>The id by which the backend knows this player.</summary>
public sealed class UserData : ISavedRecord
{
    public string UserID = "";
}
