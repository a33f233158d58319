using System.Reflection;
using Newtonsoft.Json;
using Newtonsoft.Json.Serialization;

namespace Tumbrix.Foundations.Config;

/// <summary>
/// Decides which members of a configuration class can appear in its JSON text: public fields, settable properties, and members with a
/// short key or a <see cref="JsonPropertyAttribute"/>. Each is read under its short key and under its name. If the short key of one member
/// is the name of another, <paramref name="prefersNames"/> decides which of them gets the value.
/// </summary>
sealed class ConfigContracts(bool prefersNames) : DefaultContractResolver
{
    public static IEnumerable<MemberInfo> MembersOf(Type type) =>
        JsonMembers.Of(type).Where(member => member.IsDefined(typeof(ShortKeyAttribute)) || IsData(member));

    protected override List<MemberInfo> GetSerializableMembers(Type objectType) => [.. MembersOf(objectType)];

    protected override IList<JsonProperty> CreateProperties(Type type, MemberSerialization memberSerialization)
    {
        var members = GetSerializableMembers(type);
        var properties = members.Select(member => Property(member, byName: prefersNames)).ToList();
        foreach (var alias in members.Select(member => Property(member, byName: !prefersNames)))
        {
            alias.Readable = false;
            if (properties.All(property => property.PropertyName != alias.PropertyName))
                properties.Add(alias);
        }
        return properties;
    }

    // Most texts are read only once, so compiled accessors would cost more at start-up than they save.
    protected override IValueProvider CreateMemberValueProvider(MemberInfo member) => new ReflectionValueProvider(member);

    static bool IsData(MemberInfo member) =>
        member is FieldInfo { IsPublic: true } or PropertyInfo { SetMethod.IsPublic: true }
        || member.IsDefined(typeof(JsonPropertyAttribute));

    JsonProperty Property(MemberInfo member, bool byName)
    {
        var property = CreateProperty(member, MemberSerialization.OptOut);
        property.Readable = !member.IsDefined(typeof(NotReadAttribute));
        property.Writable = member is not PropertyInfo { CanWrite: false };
        if (!byName && member.GetCustomAttribute<ShortKeyAttribute>() is { } shortKey)
            property.PropertyName = shortKey.Key;
        if (member.IsDefined(typeof(ReplaceAttribute)))
            property.ObjectCreationHandling = ObjectCreationHandling.Replace;
        return property;
    }
}
