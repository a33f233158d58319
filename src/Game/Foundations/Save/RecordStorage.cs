namespace Tumbrix.Foundations.Save;

/// <summary>Keeps a record's text in the preferences, with the text before it as a backup. Nothing here commits.</summary>
static class RecordStorage
{
    const string Prefix = "Tumbrix_";
    const string PreviousPrefix = "Tumbrix_Previous_";

    /// <summary>The stored record; the backup when that is damaged; a fresh one when there is neither.</summary>
    public static object Read(Type type)
    {
        var text = Preferences.Get(Prefix + type.Name);
        return (text == "" ? null : Parse(text, type) ?? Restore(type)) ?? Activator.CreateInstance(type)!;
    }

    public static void Write(object record, bool withBackup)
    {
        var name = record.GetType().Name;
        var text = SaveJson.Write(record);
        if (withBackup)
            Preferences.Set(PreviousPrefix + name, Preferences.Get(Prefix + name));
        Preferences.Set(Prefix + name, text);
    }

    public static void Delete(Type type)
    {
        Preferences.Delete(Prefix + type.Name);
        Preferences.Delete(PreviousPrefix + type.Name);
    }

    static object? Restore(Type type)
    {
        var backup = Preferences.Get(PreviousPrefix + type.Name);
        var record = Parse(backup, type);
        if (record is not null)
            Preferences.Set(Prefix + type.Name, backup);
        return record;
    }

    static object? Parse(string text, Type type)
    {
        try
        {
            return JsonValidate.IsValidJson(text) ? SaveJson.Read(text, type) : null;
        }
        catch (Exception exception)
        {
            // Whatever a stored text provokes in the reader, the game has to start.
            Log.Error($"The stored {type.Name} cannot be read: {exception.Message}");
            return null;
        }
    }
}
