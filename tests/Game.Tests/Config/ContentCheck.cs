/*
 * Parses one JSON text into its class, then walks the raw JSON beside the class's serialization
 * contract to find what parsing alone accepts. Faults is the way in: text that cannot be loaded
 * gives a single fault and ends the check. Otherwise Gaps compares the fields of a configuration
 * with those given, and UnknownAssets follows names of assets down through objects, lists and
 * dictionaries. Both work on JTokens, because these remember the line on which they stood.
 */
using System.IO;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;
using Newtonsoft.Json.Serialization;

namespace Tumbrix.Game.Tests.Config;

/// <summary>Finds what is wrong with one file of content, each fault with its file and line.</summary>
sealed class ContentCheck(string file)
{
    public IEnumerable<string> Faults(string text, Type type)
    {
        try
        {
            var loaded = ContentData.Parse(text, type, file);
            var root = JToken.Parse(text);
            // The spreads run both lazy searches to their end here, inside the try. Data files
            // that are not a RemoteConfigs skip Gaps, so they may leave fields out.
            return [.. loaded is RemoteConfigs config ? Gaps(config, (JObject)root) : [], .. UnknownAssets(root, type, null)];
        }
        catch (InvalidDataException fault)
        {
            // The message from Parse already begins with the file and line, so At is not applied.
            return [fault.Message];
        }
    }

    /// <summary>
    /// Uses the loader's own resolver, so the check knows fields by the same names, short keys
    /// included, as the loading does.
    /// </summary>
    static JsonContract ContractOf(Type type) => ContentData.Settings.ContractResolver!.ResolveContract(type);

    static bool Exists(AssetKind kind, string name) =>
        kind switch
        {
            AssetKind.Template => Assets.Has(name),
            AssetKind.Clip => Sound.Has(name),
            AssetKind.Sprite => Sprite.Find(name) is not null,
            _ => Localization.Has(name),
        };

    static bool IsUnread(JsonProperty property) =>
        property.AttributeProvider!.GetAttributes(inherit: true).OfType<NotReadAttribute>().Any();

    /// <summary>A local copy replaces the whole configuration, so it must contain every field that is read.</summary>
    IEnumerable<string> Gaps(RemoteConfigs config, JObject root)
    {
        if (!RemoteConfigs.IsValidVersionFormat(config.Version))
            yield return At(root, "\"Version\" is missing or not like \"4.7.0.0\".");
        var properties = ((JsonObjectContract)ContractOf(config.GetType())).Properties;
        // A field can be given by its name or its short key, so members are grouped by the
        // underlying field: "R" counts as "Rows". The match cannot be null, because Parse has
        // already refused unknown members.
        var given = root.Properties().ToLookup(member => properties.GetClosestMatchProperty(member.Name)!.UnderlyingName);
        var unread = properties.Where(IsUnread).Select(property => property.UnderlyingName).Distinct().ToList();
        foreach (var member in unread.SelectMany(name => given[name]))
            yield return At(member, $"Nothing reads \"{member.Name}\".");
        // Fields declared in RemoteConfigs itself are not demanded. Except also drops duplicates,
        // so a field with two keys is named once, and unread fields may be absent.
        var missing = properties
            .Where(property => property.DeclaringType != typeof(RemoteConfigs))
            .Select(property => property.UnderlyingName)
            .Except(given.Select(members => members.Key))
            .Except(unread)
            .ToList();
        if (missing.Count > 0)
            yield return At(root, $"Fields are missing: {string.Join(", ", missing)}.");
    }

    /// <summary>
    /// Goes down token and contract together. The kind is handed on to list items and dictionary
    /// values until it reaches a string, which is then looked up. An empty string names nothing and
    /// passes, as does a string without a kind.
    /// </summary>
    IEnumerable<string> UnknownAssets(JToken token, Type type, AssetKind? kind) =>
        (token, ContractOf(type)) switch
        {
            (JValue { Value: string name and not "" }, _) when kind is { } named && !Exists(named, name) =>
            [
                At(token, $"There is no {named} \"{name}\"."),
            ],
            (JArray items, JsonArrayContract list) => items.SelectMany(item => UnknownAssets(item, list.CollectionItemType!, kind)),
            (JObject entries, JsonDictionaryContract map) => entries
                .PropertyValues()
                .SelectMany(value => UnknownAssets(value, map.DictionaryValueType!, kind)),
            (JObject members, JsonObjectContract owner) => members.Properties().SelectMany(member => UnknownAssets(member, owner, kind)),
            _ => [],
        };

    IEnumerable<string> UnknownAssets(JProperty member, JsonObjectContract owner, AssetKind? outer)
    {
        if (owner.Properties.GetClosestMatchProperty(member.Name) is not { } property)
            return [];
        // The member's own attribute wins over the one from outside. In 'Texts': [{ 'K': 'a', 'V':
        // 'NO_SUCH' }] the kind Text reaches the pair from the list, is handed on to V alone, and
        // so 'a' is not looked up.
        var own = property.AttributeProvider!.GetAttributes(inherit: true).OfType<NamesAttribute>().FirstOrDefault()?.Kind;
        // An attribute on a list of pairs refers to the values of the pairs.
        return UnknownAssets(member.Value, property.PropertyType!, own ?? (property.UnderlyingName == "Value" ? outer : null));
    }

    string At(IJsonLineInfo place, string fault) => $"content/{file}({place.LineNumber}): {fault}";
}
