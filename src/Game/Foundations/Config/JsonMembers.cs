using System.Reflection;
using Newtonsoft.Json;

namespace Tumbrix.Foundations.Config;

/// <summary>Finds the members of a type that JSON text can hold, including private members of base classes.</summary>
static class JsonMembers
{
    const BindingFlags Own = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    /// <summary>Returns the fields and properties, those of base classes first.</summary>
    public static IEnumerable<MemberInfo> Of(Type? type) =>
        type is null ? [] : Of(type.BaseType).Concat(type.GetMembers(Own).Where(CanBeHeld)).DistinctBy(member => member.Name);

    static bool CanBeHeld(MemberInfo member) =>
        !member.IsDefined(typeof(JsonIgnoreAttribute))
        && member switch
        {
            FieldInfo field => !field.IsDefined(typeof(NonSerializedAttribute)) && !field.FieldType.IsAssignableTo(typeof(Delegate)),
            PropertyInfo property => property.CanRead && property.GetIndexParameters().Length == 0,
            _ => false,
        };
}
