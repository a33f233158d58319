namespace Tumbrix.Foundations.Save.Records;

/// <summary>Who the backend knows this player as.</summary>
public sealed class UserData : ISavedRecord
{
    public string UserID = "";
}
