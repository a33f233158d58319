using System.IO;
using Newtonsoft.Json;
using IoPath = System.IO.Path;

namespace Tumbrix.Engine.Hosting;

/// <summary>Texts by key that outlive the program. Only <see cref="Commit"/> writes; until <see cref="Open"/> they live in memory alone.</summary>
public static class Preferences
{
    const string FileName = "preferences.json";

    static Dictionary<string, string?> values = [];
    static FileStream? claim;
    static bool hasChanges;
    static bool isUnread;

    /// <summary>Raised when <see cref="CanSave"/> turns false.</summary>
    public static event Action? SavingFailed;

    public static string? Folder { get; private set; }

    /// <summary>False while the folder is read-only or full.</summary>
    public static bool CanSave { get; private set; } = true;

    public static IReadOnlyCollection<string> Keys => values.Keys;

    static string FilePath => IoPath.Combine(Folder!, FileName);

    /// <summary>Where this platform keeps a program's data for the user.</summary>
    public static string UserFolder(string program) =>
        IoPath.Combine(
            Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify),
            program
        );

    /// <summary>Claims the folder and reads it. False, with nothing touched, when another copy of the program holds it.</summary>
    public static bool Open(string folder)
    {
        Forget();
        if (!TryClaim(folder))
            return false;
        Folder = folder;
        Read();
        return true;
    }

    public static bool Has(string key) => values.ContainsKey(key);

    /// <summary>Empty for an absent key.</summary>
    public static string Get(string key) => values.GetValueOrDefault(key) ?? "";

    public static void Set(string key, string value)
    {
        hasChanges |= values.GetValueOrDefault(key) != value;
        values[key] = value;
    }

    public static void Delete(string key) => hasChanges |= values.Remove(key);

    /// <summary>False when the changes could not be written; they are kept for the next try.</summary>
    public static bool Commit()
    {
        if (Folder is null || !hasChanges)
            return true;
        // A save that could not be read must not be replaced by one that started empty.
        if (isUnread)
            return false;
        try
        {
            SafeFile.Write(FilePath, JsonConvert.SerializeObject(values, Formatting.Indented));
            hasChanges = false;
            CanSave = true;
        }
        catch (Exception exception) when (SafeFile.IsFileFault(exception))
        {
            ReportFailure(exception);
        }
        return CanSave;
    }

    internal static void Close()
    {
        Forget();
        SavingFailed = null;
    }

    static void Forget()
    {
        claim?.Dispose();
        claim = null;
        Folder = null;
        values = [];
        hasChanges = false;
        isUnread = false;
        CanSave = true;
    }

    static bool TryClaim(string folder)
    {
        string path = IoPath.Combine(folder, "lock");
        try
        {
            Directory.CreateDirectory(folder);
            // Reading is enough to hold the lock, and works in a read-only folder too.
            claim = new FileStream(path, FileMode.OpenOrCreate, FileAccess.Read, FileShare.None);
        }
        catch (IOException) when (File.Exists(path))
        {
            return false;
        }
        catch (Exception exception) when (SafeFile.IsFileFault(exception))
        {
            ReportFailure(exception);
        }
        return true;
    }

    static void Read()
    {
        try
        {
            if (File.Exists(FilePath))
                values = Parse(File.ReadAllText(FilePath)) ?? SetDamagedFileAside();
        }
        catch (Exception exception) when (SafeFile.IsFileFault(exception))
        {
            isUnread = true;
            ReportFailure(exception);
        }
    }

    static Dictionary<string, string?>? Parse(string text)
    {
        try
        {
            return JsonConvert.DeserializeObject<Dictionary<string, string?>>(
                text,
                new JsonSerializerSettings { DateParseHandling = DateParseHandling.None }
            );
        }
        catch (JsonException)
        {
            return null;
        }
    }

    static Dictionary<string, string?> SetDamagedFileAside()
    {
        Log.Error($"{FilePath} is damaged. It is kept as {FileName}.damaged, and the game starts anew.");
        File.Move(FilePath, FilePath + ".damaged", overwrite: true);
        return [];
    }

    static void ReportFailure(Exception exception)
    {
        if (!CanSave)
            return;
        CanSave = false;
        Log.Warning($"Progress can't be kept: {exception.Message}");
        Guard.Raise(SavingFailed);
    }
}
