/*
 * Turns JSON texts into an FxDesign for each effect, and into single layers on request. The
 * constructor first sorts the entries of all files into the three source dictionaries and only
 * then resolves the effects, so an entry can build on one from a later file. Inherit resolves
 * effects, presets and layers alike. Each file, effect and named layer is read within Try, so a
 * fault that it catches ends only the reading of that piece.
 */
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Tumbrix.Gameplay.Fx.Designs;

/// <summary>Reads all effects' designs from content/Effects, whose README has the format. Logs and leaves out faulty designs.</summary>
sealed class FxDesigns
{
    const string Like = "Like";
    const string More = "More";

    static readonly Lazy<FxDesigns> content = Ahead.Shared(() =>
        new FxDesigns(Content.Files("Effects", "*.json").Select(file => (file, Content.ReadText(file) ?? "{}")))
    );

    readonly Dictionary<string, JObject> layerSources = [];
    readonly Dictionary<string, JObject> presetSources = [];
    readonly Dictionary<string, JObject> effectSources = [];
    readonly Dictionary<string, FxLayer> worn = [];
    readonly JsonSerializer serializer = JsonSerializer.Create(ContentData.Settings);

    public FxDesigns(IEnumerable<(string Name, string Text)> files)
    {
        serializer.Converters.Add(new PairJsonConverter());
        foreach (var (name, text) in files)
            Try($"content/{name}", () => Add(JObject.Parse(text)));
        foreach (var (id, effect) in effectSources)
            Try($"The effect {id}", () => Effects.Add(Enum.Parse<FxEnum>(id), DesignOf(effect)));
    }

    public static IReadOnlyDictionary<FxEnum, FxDesign> All => content.Value.Effects;

    public Dictionary<FxEnum, FxDesign> Effects { get; } = [];

    /// <summary>Returns a layer by its name. A missing or faulty layer is logged and shows nothing.</summary>
    public static FxLayer Layer(string name) => content.Value.Worn(name);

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

    /// <summary>
    /// Resolves the ancestors first and lays the entry's own values over them, so the chain of Like
    /// must end at an entry without one. With a parent { Size: 1, Layers: [a, b] }, the entry {
    /// Like: parent, Size: 2, More: [c] } becomes { Size: 2, Layers: [a, b, c] }. An own Layers
    /// list replaces the inherited one.
    /// </summary>
    static JObject Inherit(JObject own, Func<string, JObject?> find)
    {
        var whole = (string?)own[Like] is { } name
            ? Inherit(find(name) ?? throw new JsonException($"There is no \"{name}\" to be like."), find)
            : [];
        whole.Merge(own, new() { MergeArrayHandling = MergeArrayHandling.Replace });
        if (whole[More] is JArray more && whole[nameof(FxDesign.Layers)] is JArray inherited)
            inherited.Merge(more);
        whole.Remove(Like);
        // If More stayed, an heir of this entry would append the same layers a second time.
        whole.Remove(More);
        return whole;
    }

    void Add(JObject file)
    {
        foreach (var section in file.Properties())
        {
            var into = section.Name switch
            {
                "Layers" => layerSources,
                "Presets" => presetSources,
                "Effects" => effectSources,
                _ => throw new JsonException($"There is no section \"{section.Name}\"."),
            };
            // A name that its section already has, even from another file, throws here: the first
            // entry stays and the rest of this file is skipped.
            foreach (var entry in ((JObject)section.Value).Properties())
                into.Add(entry.Name, (JObject)entry.Value);
        }
    }

    /// <summary>Reads the layer when it is first used.</summary>
    FxLayer Worn(string name)
    {
        if (!worn.ContainsKey(name))
        {
            // The default layer goes in first, so that a failed read leaves it in place and isn't
            // repeated or logged again at the next call.
            worn[name] = new();
            Try($"The layer {name}", () => worn[name] = LayerOf(name).ToObject<FxLayer>(serializer)!);
        }
        return worn[name];
    }

    FxDesign DesignOf(JObject effect)
    {
        // An effect can be like a preset or like another effect; the preset wins if both have the
        // name.
        var whole = Inherit(effect, name => presetSources.GetValueOrDefault(name) ?? effectSources.GetValueOrDefault(name));
        if (whole[nameof(FxDesign.Layers)] is JArray list)
            whole[nameof(FxDesign.Layers)] = new JArray(list.Select(LayerOf));
        return whole.ToObject<FxDesign>(serializer)!;
    }

    /// <summary>
    /// A bare name such as "Spark" is read as { Like: "Spark" }, so it must exist in layerSources.
    /// </summary>
    JObject LayerOf(JToken layer) => Inherit(layer as JObject ?? new() { [Like] = layer }, layerSources.GetValueOrDefault);
}
