using System.IO;
using System.Text;
using Newtonsoft.Json;

namespace Tumbrix.Engine.Hosting;

/// <summary>A second backup of a few preferences, used only when neither the preferences nor their first backup can be read.</summary>
sealed class DeviceFile
{
    readonly string path;
    readonly Dictionary<string, string?> values = [];
    bool hasChanges;

    public DeviceFile(string path)
    {
        this.path = path;
        try
        {
            if (File.Exists(path) && Checksum.Remove(File.ReadAllText(path)) is { } json)
                values = Preferences.Parse(json) ?? [];
            else if (Directory.Exists(path))
                SafeFile.SetAside(path);
        }
        catch (Exception fault) when (SafeFile.IsFileFault(fault))
        {
            Log.Warning($"{path} can't be read: {fault.Message}");
        }
    }

    public IReadOnlyDictionary<string, string?> Values => values;

    /// <summary>Sets a value, and returns whether the file has changes to write.</summary>
    public bool Set(string key, string value)
    {
        hasChanges |= values.GetValueOrDefault(key) != value;
        values[key] = value;
        return hasChanges;
    }

    public void Write()
    {
        try
        {
            if (hasChanges)
                SafeFile.Write(path, Checksum.Add(Encoding.UTF8.GetBytes(JsonConvert.SerializeObject(values, Formatting.Indented))));
            hasChanges = false;
        }
        catch (Exception fault) when (SafeFile.IsFileFault(fault))
        {
            Log.Info($"{path} can't be written: {fault.Message}");
        }
    }
}
