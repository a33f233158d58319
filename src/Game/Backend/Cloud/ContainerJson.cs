using System.Reflection;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Tumbrix.Backend.Cloud;

/// <summary>The stored form of a container: its properties in camel case, their values as in a save record.</summary>
static class ContainerJson
{
    /// <summary>The values alone, without the stamps: equal texts mean that there is nothing to upload.</summary>
    public static string Values(BaseServerData container) => ToObject(container).ToString(Formatting.None);

    public static string Write(BaseServerData container, string writer)
    {
        var json = ToObject(container);
        json["lastUpdateTime"] = container.LastUpdateTime;
        json["writer"] = writer;
        return json.ToString(Formatting.None);
    }

    /// <summary>A copy that belongs to no manager, or null and a log line when the text can't be read.</summary>
    public static BaseServerData? CreateFromRawData(Type type, string text)
    {
        try
        {
            var json = JObject.Load(new JsonTextReader(new System.IO.StringReader(text)) { DateParseHandling = DateParseHandling.None });
            var container = (BaseServerData)Activator.CreateInstance(type)!;
            foreach (var property in Properties(type))
                if (json[Name(property)] is { Type: not JTokenType.Null } value)
                    property.SetValue(container, SaveJson.Read(value.ToString(Formatting.None), property.PropertyType));
            container.LastUpdateTime = (long?)json["lastUpdateTime"] ?? 0;
            container.Writer = (string?)json["writer"];
            return container;
        }
        catch (Exception exception)
        {
            Log.Error($"Data {type.Name} json {text} parse error\n {exception.Message}");
            return null;
        }
    }

    static JObject ToObject(BaseServerData container) =>
        new(
            Properties(container.GetType())
                .Select(property => new JProperty(Name(property), new JRaw(SaveJson.Write(property.GetValue(container)!))))
        );

    static IEnumerable<PropertyInfo> Properties(Type type) =>
        type.GetProperties().Where(property => property.DeclaringType != typeof(BaseServerData));

    static string Name(PropertyInfo property) => char.ToLowerInvariant(property.Name[0]) + property.Name[1..];
}
