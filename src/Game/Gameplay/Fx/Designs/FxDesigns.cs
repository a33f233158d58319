using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Tumbrix.Gameplay.Fx.Designs;

/// <summary>Reads the designs of all effects from content/Effects, whose README has the format. A faulty one is logged and left out.</summary>
sealed class FxDesigns
{
    const string Like = "Like";
    const string More = "More";

    static readonly Lazy<Dictionary<FxEnum, FxDesign>> all = Ahead.Shared(() =>
        Read(Content.Files("Effects", "*.json").Select(file => (file, Content.ReadText(file) ?? "{}")))
    );

    readonly Dictionary<string, JObject> layers = [];
    readonly Dictionary<string, JObject> presets = [];
    readonly Dictionary<string, JObject> effects = [];
    readonly JsonSerializer serializer = JsonSerializer.Create(ContentData.Settings);

    FxDesigns() => serializer.Converters.Add(new PairJsonConverter());

    /// <summary>Read once for the process: designs never change.</summary>
    public static IReadOnlyDictionary<FxEnum, FxDesign> All => all.Value;

    public static Dictionary<FxEnum, FxDesign> Read(IEnumerable<(string Name, string Text)> files)
    {
        var reader = new FxDesigns();
        foreach (var (name, text) in files)
            Try($"content/{name}", () => reader.Add(JObject.Parse(text)));

        Dictionary<FxEnum, FxDesign> designs = [];
        foreach (var (id, effect) in reader.effects)
            Try($"The effect {id}", () => designs.Add(Enum.Parse<FxEnum>(id), reader.DesignOf(effect)));
        return designs;
    }

    static void Try(string what, Action read)
    {
        try
        {
            read();
        }
        catch (Exception fault) when (fault is JsonException or ArgumentException or FormatException or InvalidCastException)
        {
            Log.Error($"{what}: {fault.Message}");
        }
    }

    static JObject Inherit(JObject own, Func<string, JObject?> find)
    {
        var whole = (string?)own[Like] is { } name
            ? Inherit(find(name) ?? throw new JsonException($"There is no \"{name}\" to be like."), find)
            : [];
        whole.Merge(own, new() { MergeArrayHandling = MergeArrayHandling.Replace });
        if (whole[More] is JArray more && whole[nameof(FxDesign.Layers)] is JArray inherited)
            inherited.Merge(more);
        whole.Remove(Like);
        whole.Remove(More);
        return whole;
    }

    void Add(JObject file)
    {
        foreach (var section in file.Properties())
        {
            var into = section.Name switch
            {
                "Layers" => layers,
                "Presets" => presets,
                "Effects" => effects,
                _ => throw new JsonException($"There is no section \"{section.Name}\"."),
            };
            foreach (var entry in ((JObject)section.Value).Properties())
                into.Add(entry.Name, (JObject)entry.Value);
        }
    }

    FxDesign DesignOf(JObject effect)
    {
        var whole = Inherit(effect, name => presets.GetValueOrDefault(name) ?? effects.GetValueOrDefault(name));
        if (whole[nameof(FxDesign.Layers)] is JArray list)
            whole[nameof(FxDesign.Layers)] = new JArray(
                list.Select(layer => Inherit(layer as JObject ?? new() { [Like] = layer }, layers.GetValueOrDefault))
            );
        return whole.ToObject<FxDesign>(serializer)!;
    }
}
