using System.Reflection;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Tumbrix.Backend.Cloud;

/// <summary>Converts containers to JSON and back. Property names are in camel case, and values look the same as in a save record.</summary>
static class ContainerJson
{
    /// <summary>
    /// The container's values as text, without the upload's time, writer and number. Equal texts mean that there is nothing to upload.
    /// </summary>
    public static string Values(BaseServerData container) => ToObject(container).ToString(Formatting.None);

    public static string Write(BaseServerData container, string writer, long upload = 0)
    {
        var json = ToObject(container);
        json["lastUpdateTime"] = container.LastUpdateTime;
        json["writer"] = writer;
        json["upload"] = upload;
        return json.ToString(Formatting.None);
    }

    /// <summary>A new container with the text's values, or null and a log line when the text can't be read.</summary>
    public static BaseServerData? CreateFromRawData(Type type, string text)
    {
        try
        {
            var json = JObject.Load(new JsonTextReader(new System.IO.StringReader(text)) { DateParseHandling = DateParseHandling.None });
            var container = (BaseServerData)Activator.CreateInstance(type)!;
            foreach (var property in Properties(type))
                if (json[Name(property)] is { Type: not JTokenType.Null } value)
                    property.SetValue(container, SaveJson.ReadChecked(value.ToString(Formatting.None), property.PropertyType));
            container.LastUpdateTime = (long?)json["lastUpdateTime"] ?? 0;
            container.Writer = (string?)json["writer"];
            container.Upload = (long?)json["upload"] ?? 0;
            return container;
        }
        catch (Exception exception)
        {
            Log.Error($"Data {type.Name} json {Excerpt.Of(text)} parse error: {Excerpt.Of(exception.Message)}");
            return null;
        }
    }

    /// <summary>Whether the text can be merged into the container. Logs an error if it can't.</summary>
    public static bool CanMerge(BaseServerData container, string text, bool isMergeAccounts)
    {
        string? fault;
        try
        {
            // The trial merge gets its own copy of the cloud's data, so that it shares no lists or items with the real merge.
            fault = container.FaultOfMerging(CreateFromRawData(container.GetType(), text)!, isMergeAccounts);
        }
        catch (Exception exception)
        {
            fault = exception.Message;
        }

        if (fault is not null)
            Log.Error($"The cloud's {container.Key} is damaged and is not merged: {Excerpt.Of(fault)}");
        return fault is null;
    }

    public static IEnumerable<PropertyInfo> Properties(Type type) =>
        type.GetProperties().Where(property => property.DeclaringType != typeof(BaseServerData));

    static JObject ToObject(BaseServerData container) =>
        new(
            Properties(container.GetType())
                .Select(property => new JProperty(Name(property), new JRaw(SaveJson.Write(property.GetValue(container)!))))
        );

    static string Name(PropertyInfo property) => char.ToLowerInvariant(property.Name[0]) + property.Name[1..];
}
