using System.IO;
using System.Security.Cryptography;
using System.Text;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;
using IoPath = System.IO.Path;

namespace Tumbrix.Desktop.Local;

/// <summary>
/// Remote configuration from the <c>&lt;Class&gt;.json</c> files of a folder, read once at the start. A file is ignored if its "Version" is
/// below that of the same file in content/Configs.
/// </summary>
sealed class FolderRemoteItems : IRemoteItems
{
    readonly SortedDictionary<string, string> items = new(StringComparer.Ordinal);

    public FolderRemoteItems(string? folder)
    {
        try
        {
            foreach (var file in Directory.Exists(folder) ? Directory.GetFiles(folder, "*.json") : [])
                items[IoPath.GetFileNameWithoutExtension(file)] = AsItem(File.ReadAllText(file));
        }
        catch (Exception fault) when (SafeFile.IsFileFault(fault))
        {
            Log.Error($"The remote configuration in {folder} can't be read: {fault.Message}");
        }
    }

    public string? ConfigurationId =>
        items.Count == 0 ? null : Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(string.Concat(items))), 0, 8);

    public string? Find(string className) => items.GetValueOrDefault(className);

    /// <summary>
    /// Wraps a configuration as a remote item. A text that already is a remote item stays as it is. So does a broken text, which the game
    /// reports.
    /// </summary>
    static string AsItem(string text)
    {
        try
        {
            var file = JObject.Parse(text);
            return file["JsonText"] is { Type: JTokenType.String }
                ? text
                : new JObject { ["Version"] = file["Version"], ["JsonText"] = ConfigJson.FileMark + text }.ToString();
        }
        catch (JsonException)
        {
            return text;
        }
    }
}
