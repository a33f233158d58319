using System.IO;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;
using IoPath = System.IO.Path;

namespace Tumbrix.Desktop.Local;

/// <summary>
/// An object that is kept in a file, or only in memory if it has no path or the file can't be read. A damaged file is set aside.
/// </summary>
sealed class JsonFile<T>
    where T : class, new()
{
    static readonly JsonSerializerSettings settings = new()
    {
        Formatting = Formatting.Indented,
        NullValueHandling = NullValueHandling.Ignore,
        DateParseHandling = DateParseHandling.None,
    };

    readonly string? path;
    readonly TwinFile? twins;
    bool hasFailed;

    /// <param name="isEditedByHand">A file that is edited by hand has neither a checksum nor a copy. All others have both.</param>
    public JsonFile(string? path, bool isEditedByHand = false)
    {
        if (path is null)
            return;
        try
        {
            twins = isEditedByHand ? null : new TwinFile(path);
            var stored = twins is null ? ReadAlone(path) : twins.Read(Parse);
            Value = stored ?? Value;
            IsNew = stored is null;
            this.path = path;
        }
        catch (Exception fault) when (SafeFile.IsFileFault(fault))
        {
            Log.Warning($"{path} can't be read and is left alone: {fault.Message}");
        }
    }

    public T Value { get; } = new();
    public bool IsNew { get; }

    /// <summary>
    /// Returns false when the file could not be written; an object that is kept only in memory counts as saved. Of several failures in a
    /// row only the first is logged.
    /// </summary>
    public bool Save()
    {
        if (path is null)
            return true;
        try
        {
            Directory.CreateDirectory(IoPath.GetDirectoryName(IoPath.GetFullPath(path))!);
            var json = JsonConvert.SerializeObject(Value, settings);
            if (twins is null)
                SafeFile.Write(path, json);
            else
                twins.Write(json);
            hasFailed = false;
            return true;
        }
        catch (Exception fault) when (SafeFile.IsFileFault(fault))
        {
            if (!hasFailed)
                Log.Warning($"{path} can't be written: {fault.Message}");
            hasFailed = true;
            return false;
        }
    }

    /// <summary>
    /// Deletes the copy and the damaged files that were kept, so that the next <see cref="Save"/> leaves no older state on the disk.
    /// </summary>
    public void DeleteCopies() => twins?.DeleteCopies();

    static T? ReadAlone(string path)
    {
        if (File.Exists(path) && Parse(File.ReadAllText(path)) is { } value)
            return value;
        if (IoPath.Exists(path))
            Log.Error($"{path} is damaged and is kept as {SafeFile.SetAside(path)}.");
        return null;
    }

    static T? Parse(string text)
    {
        try
        {
            // No list is ever written with a null in it, so a text with such a list is damaged.
            var hasHole = (JToken.Parse(text) as JContainer)
                ?.Descendants()
                .Any(token => token is { Type: JTokenType.Null, Parent: JArray });
            return hasHole == false ? JsonConvert.DeserializeObject<T>(text, settings) : null;
        }
        catch (Exception fault) when (fault is JsonException or FormatException or ArgumentException or OverflowException)
        {
            Log.Warning($"The text holds no {typeof(T).Name}: {fault.Message}");
            return null;
        }
    }
}
