using System.IO;
using Newtonsoft.Json.Linq;
using Tumbrix.Core.Boot;
using IoPath = System.IO.Path;

namespace Tumbrix.Desktop;

/// <summary>
/// Tries out the JSON library on other cores while the graphics card opens, so that the game finds it compiled and
/// its contracts made. Every result is thrown away; nothing here may log or touch the main thread's state.
/// </summary>
static class Rehearsal
{
    public static void Begin()
    {
        Rehearse(ReadTuning);
        Rehearse(WriteRecordAndReadEffects);
    }

    static void Rehearse(Action act) =>
        Task.Run(() =>
        {
            try
            {
                act();
            }
            catch (Exception)
            {
                // A damaged file: the game meets it too, and reports it.
            }
        });

    static void ReadTuning()
    {
        var classes = typeof(GameEntry).Assembly.GetExportedTypes().ToLookup(type => type.Name);
        foreach (var file in Content.Files("Configs").Concat(Content.Files("Data")))
            if (classes[IoPath.GetFileNameWithoutExtension(file)].FirstOrDefault() is { } type)
                ContentData.Parse(TextOf(file), type, file);
    }

    static void WriteRecordAndReadEffects()
    {
        SaveJson.Write(new AppData { VersionsPlayed = [new()] });
        foreach (var file in Content.Files("Effects", "*.json"))
            new JObject().Merge(JObject.Parse(TextOf(file)));
    }

    static string TextOf(string file) => File.ReadAllText(Content.FullPath(file));
}
