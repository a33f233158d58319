using System.IO;
using System.Text;
using Newtonsoft.Json;
using IoPath = System.IO.Path;

namespace Tumbrix.Engine.Hosting;

/// <summary>
/// Keeps texts by key between runs. Only <see cref="Commit"/> writes them to the disk. Before <see cref="Open"/>, they stay in memory.
/// </summary>
public static class Preferences
{
    static readonly MemoryStream buffer = new();

    static Dictionary<string, string?> values = [];
    static TwinFile? file;
    static DeviceFile? deviceFile;
    static FileStream? claim;
    static bool hasChanges;
    static int holds;

    /// <summary>Raised when <see cref="CanSave"/> turns false.</summary>
    public static event Action? SavingFailed;

    /// <summary>Raised when changes have reached the disk.</summary>
    public static event Action? Committed;

    /// <summary>Raised when commits are no longer held back, see <see cref="Together"/>.</summary>
    public static event Action? Released;

    public static string? Folder { get; private set; }

    /// <summary>False after the preferences could not be opened or written, until a commit succeeds.</summary>
    public static bool CanSave { get; private set; } = true;

    /// <summary>How <see cref="Open"/> found the stored preferences.</summary>
    public static SaveCondition Condition { get; private set; }

    public static IReadOnlyCollection<string> Keys => values.Keys;

    /// <summary>Where this platform keeps a program's data for the user.</summary>
    public static string UserFolder(string program) =>
        IoPath.Combine(
            Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify),
            program
        );

    /// <summary>Claims the folder and reads its preferences. Returns false if another copy of the program holds the folder.</summary>
    public static bool Open(string folder)
    {
        Forget();
        if (!TryClaim(folder))
            return false;
        Folder = folder;
        file = new TwinFile(IoPath.Combine(folder, "preferences.json"));
        deviceFile = new DeviceFile(IoPath.Combine(folder, "device.json"));
        Read(file, deviceFile);
        return true;
    }

    public static bool Has(string key) => values.ContainsKey(key);

    /// <summary>Returns an empty text for a missing key.</summary>
    public static string Get(string key) => values.GetValueOrDefault(key) ?? "";

    public static void Set(string key, string value)
    {
        hasChanges |= values.GetValueOrDefault(key) != value;
        values[key] = value;
    }

    /// <summary>Sets a value that must survive the loss of the preferences file and its copy. A third file keeps it too.</summary>
    public static void SetLasting(string key, string value)
    {
        Set(key, value);
        hasChanges |= deviceFile?.Set(key, value) == true;
    }

    public static void Delete(string key) => hasChanges |= values.Remove(key);

    /// <summary>
    /// Deletes the copy of the preferences file and any damaged files, because they may still hold deleted values. Then commits. Values
    /// from <see cref="SetLasting"/> stay in their own file.
    /// </summary>
    public static void Purge()
    {
        file?.DeleteCopies();
        hasChanges = true;
        Commit();
    }

    /// <summary>Whether commits are held back, see <see cref="Together"/>.</summary>
    public static bool IsHeld => holds > 0;

    /// <summary>Holds back all commits until every hold is disposed. All changes made meanwhile are then written together.</summary>
    public static Hold Together()
    {
        holds++;
        return default;
    }

    /// <summary>Returns false if the file still lacks some changes.</summary>
    public static bool Commit()
    {
        if (file is null || !hasChanges)
            return true;
        // A save that could not be opened must not be overwritten.
        if (holds > 0 || Condition == SaveCondition.Unopened)
            return false;
        try
        {
            file.Write(ToJson());
        }
        catch (Exception exception) when (SafeFile.IsFileFault(exception))
        {
            ReportFailure(exception);
            return false;
        }
        deviceFile?.Write();
        hasChanges = false;
        CanSave = true;
        Guard.Raise(Committed);
        return true;
    }

    internal static void Close()
    {
        Forget();
        SavingFailed = null;
        Committed = null;
        Released = null;
    }

    /// <summary>Returns null for a text that can't be read.</summary>
    internal static Dictionary<string, string?>? Parse(string text)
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

    /// <summary>
    /// The result is valid until the next call, which reuses the buffer. A new string each time would make megabytes of garbage.
    /// </summary>
    static ReadOnlyMemory<byte> ToJson()
    {
        buffer.SetLength(0);
        using (StreamWriter writer = new(buffer, new UTF8Encoding(encoderShouldEmitUTF8Identifier: false), leaveOpen: true))
            new JsonSerializer { Formatting = Formatting.Indented }.Serialize(writer, values);
        return buffer.GetBuffer().AsMemory(0, (int)buffer.Length);
    }

    static void Forget()
    {
        claim?.Dispose();
        claim = null;
        file = null;
        deviceFile = null;
        Folder = null;
        values = [];
        hasChanges = false;
        holds = 0;
        CanSave = true;
        Condition = SaveCondition.Sound;
    }

    static bool TryClaim(string folder)
    {
        string path = IoPath.Combine(folder, "lock");
        try
        {
            Directory.CreateDirectory(folder);
            if (Directory.Exists(path))
                SafeFile.SetAside(path);
            // Read access is enough to hold the lock, and works for a read-only file too.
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

    static void Read(TwinFile file, DeviceFile deviceFile)
    {
        try
        {
            var stored = file.Read(Parse);
            values = stored ?? new(deviceFile.Values);
            Condition = stored is null && values.Count > 0 ? SaveCondition.Lost : file.Condition;
        }
        catch (Exception exception) when (SafeFile.IsFileFault(exception))
        {
            Condition = SaveCondition.Unopened;
            values = new(deviceFile.Values);
            ReportFailure(exception);
        }
    }

    static void ReportFailure(Exception exception)
    {
        if (!CanSave)
            return;
        CanSave = false;
        Log.Warning($"Progress can't be kept: {exception.Message}");
        Guard.Raise(SavingFailed);
    }

    public readonly struct Hold : IDisposable
    {
        public void Dispose()
        {
            holds--;
            Commit();
            if (!IsHeld)
                Guard.Raise(Released);
        }
    }
}
