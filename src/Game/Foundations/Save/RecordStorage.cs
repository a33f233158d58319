namespace Tumbrix.Foundations.Save;

/// <summary>
/// Keeps a record's text in the preferences, and an earlier readable text as a backup. The caller has to commit the preferences.
/// </summary>
static class RecordStorage
{
    const string Prefix = "Tumbrix_";
    const string PreviousPrefix = "Tumbrix_Previous_";

    /// <summary>The records whose stored text can't be loaded. Such a text must not replace the backup.</summary>
    static readonly HashSet<Type> unsound = [];

    static RecordStorage() => App.OnReset += unsound.Clear;

    public static object Read(Type type) => ReadAndJudge(type).Record;

    /// <summary>Returns the stored record, its backup if the record can't be used, or a new record if there is no usable backup.</summary>
    public static (object Record, SaveCondition Condition) ReadAndJudge(Type type)
    {
        unsound.Remove(type);
        var text = Text(type);
        if (Parse(text, type) is { } record)
            return (record, SaveCondition.Sound);

        var backup = Preferences.Get(PreviousPrefix + type.Name);
        if (Parse(backup, type) is { } restored)
        {
            Preferences.Set(Prefix + type.Name, backup);
            return (restored, SaveCondition.Restored);
        }

        unsound.Add(type);
        return (Activator.CreateInstance(type)!, text + backup == "" ? SaveCondition.Sound : SaveCondition.Lost);
    }

    public static string Text(Type type) => Preferences.Get(Prefix + type.Name);

    public static void Write(object record, bool withBackup)
    {
        var type = record.GetType();
        var text = SaveJson.Write(record);
        if (!unsound.Remove(type) && withBackup)
            Preferences.Set(PreviousPrefix + type.Name, Text(type));
        Preferences.Set(Prefix + type.Name, text);
        if (Impossible.In(record) is not { } fault)
            return;
        unsound.Add(type);
        Log.ErrorOnce($"{type.Name} is saved as it can't be, and the next start would take its backup: {fault}");
    }

    public static void Delete(Type type)
    {
        Preferences.Delete(Prefix + type.Name);
        Preferences.Delete(PreviousPrefix + type.Name);
    }

    static object? Parse(string text, Type type)
    {
        try
        {
            return JsonValidate.IsValidJson(text) ? SaveJson.ReadChecked(text, type) : null;
        }
        catch (Exception exception)
        {
            // The game has to start, whatever exception a stored text causes in the reader.
            Log.Error($"The stored {type.Name} cannot be read: {Excerpt.Of(exception.Message)}");
            return null;
        }
    }
}
