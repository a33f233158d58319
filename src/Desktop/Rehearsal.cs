using System.IO;
using System.Reflection;
using System.Runtime.CompilerServices;
using Newtonsoft.Json.Linq;
using Tumbrix.Core.Boot;
using IoPath = System.IO.Path;

namespace Tumbrix.Desktop;

/// <summary>
/// Works ahead on other cores. While the graphics card opens it tries out the JSON library, so that the game finds it compiled and
/// its contracts made. After the start it compiles the game and readies the sounds for the first level; any sooner, compiling
/// slows the start by up to half a second.
/// Nothing here may log or touch the scene.
/// </summary>
public static class Rehearsal
{
    const int MostCompilers = 3;
    const BindingFlags Declared =
        BindingFlags.Instance | BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    static readonly TimeSpan start = TimeSpan.FromSeconds(2);

    /// <summary>The start and the two trials of JSON take a core each.</summary>
    static readonly int spareCores = Environment.ProcessorCount - 3;

    public static void Begin()
    {
        Rehearse(ReadTuning);
        Rehearse(WriteRecordAndReadEffects);
        Rehearse(Sound.PrepareAll, after: start);
        Rehearse(CompileEverything, after: start);
    }

    static void Rehearse(Action act, TimeSpan after = default) =>
        Task.Run(async () =>
        {
            await Task.Delay(after);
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
        var classes = typeof(GameEntry).Assembly.GetTypes().ToLookup(type => type.Name);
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

    /// <summary>Compiling what the first hit sets off takes longer than a frame. What a level needs comes first.</summary>
    static void CompileEverything()
    {
        var methods =
            from type in typeof(App).Assembly.GetTypes().Concat(typeof(GameEntry).Assembly.GetTypes())
            where !type.ContainsGenericParameters && !type.IsSubclassOf(typeof(Delegate))
            orderby type.Namespace?.StartsWith("Tumbrix.Meta", StringComparison.Ordinal) == true
            from method in type.GetMethods(Declared).Concat<MethodBase>(type.GetConstructors(Declared))
            where !method.ContainsGenericParameters && method.GetMethodBody() is not null
            select method;
        var cores = new ParallelOptions { MaxDegreeOfParallelism = Math.Clamp(spareCores, 1, MostCompilers) };
        Parallel.ForEach(methods, cores, method => RuntimeHelpers.PrepareMethod(method.MethodHandle));
    }

    static string TextOf(string file) => File.ReadAllText(Content.FullPath(file));
}
