using System.IO;
using Newtonsoft.Json;
using IoPath = System.IO.Path;

namespace Tumbrix.Desktop.Local;

/// <summary>An object that is kept in a file, or in memory alone when it has no path. A damaged file is set aside, never overwritten.</summary>
sealed class JsonFile<T>
    where T : new()
{
    static readonly JsonSerializerSettings settings = new()
    {
        Formatting = Formatting.Indented,
        NullValueHandling = NullValueHandling.Ignore,
        DateParseHandling = DateParseHandling.None,
    };

    readonly string? path;
    bool hasFailed;

    public JsonFile(string? path)
    {
        this.path = path;
        IsNew = !File.Exists(path);
        try
        {
            if (path is not null && !IsNew)
                Value = Read(path);
        }
        catch (Exception fault) when (SafeFile.IsFileFault(fault))
        {
            Log.Warning($"{path} can't be read and is left alone: {fault.Message}");
            this.path = null;
        }
    }

    public T Value { get; } = new();
    public bool IsNew { get; }

    /// <summary>False when the file could not be written. The first failure of a row is logged.</summary>
    public bool Save()
    {
        if (path is null)
            return true;
        try
        {
            Directory.CreateDirectory(IoPath.GetDirectoryName(IoPath.GetFullPath(path))!);
            SafeFile.Write(path, JsonConvert.SerializeObject(Value, settings));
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

    static T Read(string path)
    {
        try
        {
            return JsonConvert.DeserializeObject<T>(File.ReadAllText(path), settings) ?? new T();
        }
        catch (JsonException fault)
        {
            Log.Error($"{path} is damaged and is kept as {IoPath.GetFileName(path)}.damaged: {fault.Message}");
            File.Move(path, path + ".damaged", overwrite: true);
            return new T();
        }
    }
}
