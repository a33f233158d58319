using System.IO;
using System.Runtime.ExceptionServices;
using System.Text;

namespace Tumbrix.Engine.Hosting;

/// <summary>Keeps a JSON text in two files with checksums, so that damage to one file doesn't lose the text.</summary>
public sealed class TwinFile(string path)
{
    readonly string copyPath = path + ".copy";

    public SaveCondition Condition { get; private set; }

    /// <summary>
    /// Reads whichever of the two files is intact and repairs the other. Returns null when neither can be used; throws when a file can't be
    /// opened and the other isn't intact.
    /// </summary>
    /// <param name="parse">Returns null for a text that can't be used.</param>
    public T? Read<T>(Func<string, T?> parse)
        where T : class
    {
        var first = Look(path, parse);
        var copy = Look(copyPath, parse);
        // A file that was written before there were checksums is used, unless the copy has a valid checksum.
        var best =
            first.IsChecked ? first
            : copy.IsChecked ? copy
            : first.Value is not null ? first
            : null;
        if (best is null && (first.Fault ?? copy.Fault) is { } fault)
            ExceptionDispatchInfo.Throw(fault);

        Condition =
            best == copy ? SaveCondition.Restored
            : best is null && (first.Exists || copy.Exists) ? SaveCondition.Lost
            : SaveCondition.Sound;
        foreach (var found in new[] { first, copy }.Where(found => found != best && found is { Exists: true, IsChecked: false }))
            SetAside(found.Path, isRestored: best is not null);
        if (best is not null && !(first.IsChecked && copy.IsChecked && first.Json == copy.Json))
            Attempt(() => Write(best.Json!));
        return best?.Value;
    }

    /// <summary>Writes the file and then its copy. Throws if the file can't be written, but not if only the copy can't.</summary>
    public void Write(string json) => Write(Encoding.UTF8.GetBytes(json));

    /// <inheritdoc cref="Write(string)"/>
    internal void Write(ReadOnlyMemory<byte> json)
    {
        var text = Checksum.Add(json);
        SafeFile.Write(path, text);
        Attempt(() => SafeFile.Write(copyPath, text));
    }

    /// <summary>Deletes the copy and the damaged files that were set aside. The next write makes a new copy.</summary>
    public void DeleteCopies() =>
        Attempt(() =>
        {
            SafeFile.DeleteDamaged(path);
            SafeFile.DeleteDamaged(copyPath);
            File.Delete(copyPath);
        });

    static Found<T> Look<T>(string file, Func<string, T?> parse)
        where T : class
    {
        if (!File.Exists(file))
            return new(file, Exists: Directory.Exists(file));
        try
        {
            string text = File.ReadAllText(file);
            bool hasChecksum = Checksum.IsIn(text);
            string? json = hasChecksum ? Checksum.Remove(text) : text.Trim();
            // An empty object without a checksum counts as damaged, because a wiped file looks like that.
            if (json is not ['{' or '[', ..] || (!hasChecksum && json[1..].Trim() == "}") || parse(json) is not { } value)
                return new(file, Exists: true);
            return new(file, Exists: true, value, json, hasChecksum);
        }
        catch (Exception fault) when (SafeFile.IsFileFault(fault))
        {
            return new(file, Exists: true, Fault: fault);
        }
    }

    static void SetAside(string file, bool isRestored)
    {
        Log.Error($"{file} is damaged and is set aside. {(isRestored ? "Its twin is sound." : "It has no sound twin.")}");
        Attempt(() => SafeFile.SetAside(file));
    }

    static void Attempt(Action step)
    {
        try
        {
            step();
        }
        catch (Exception fault) when (SafeFile.IsFileFault(fault))
        {
            Log.Info($"A copy is left as it was: {fault.Message}");
        }
    }

    sealed record Found<T>(string Path, bool Exists, T? Value = null, string? Json = null, bool IsChecked = false, Exception? Fault = null)
        where T : class;
}
