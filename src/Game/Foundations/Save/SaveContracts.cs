/*
 * Tells Json.NET which members of a class to store and how to treat maps and lists. StoredFields
 * makes that choice, and FutureMoments, Impossible and ParallelListsJsonConverter use it too, so
 * that they see the same fields as the serializer. The Create methods adjust the contracts that
 * the base class builds.
 */
using System.Collections;
using System.Collections.Concurrent;
using System.Reflection;
using Newtonsoft.Json;
using Newtonsoft.Json.Serialization;

namespace Tumbrix.Foundations.Save;

/// <summary>What <see cref="SaveJson"/> stores of a class.</summary>
sealed class SaveContracts : DefaultContractResolver
{
    /// <summary>The stored fields of each type. They are cached because they are needed for every dictionary that is written.</summary>
    static readonly ConcurrentDictionary<Type, FieldInfo[]> fields = [];

    public static IReadOnlyList<FieldInfo> StoredFields(Type type) =>
        fields.GetOrAdd(type, static type =>
            [.. JsonMembers.Of(type).OfType<FieldInfo>().Where(field => field.IsPublic || field.IsDefined(typeof(JsonPropertyAttribute)))]
        );

    protected override List<MemberInfo> GetSerializableMembers(Type objectType) => [.. StoredFields(objectType)];

    protected override JsonProperty CreateProperty(MemberInfo member, MemberSerialization memberSerialization)
    {
        // MemberSerialization.Fields gives access to private fields. Json.NET takes a readonly
        // field as not writable and would pass over its stored value, hence the next line.
        var property = base.CreateProperty(member, MemberSerialization.Fields);
        property.Writable = true;
        return property;
    }

    /// <summary>
    /// Reflection gets and sets private and readonly fields without generating code at runtime.
    /// </summary>
    protected override IValueProvider CreateMemberValueProvider(MemberInfo member) => new ReflectionValueProvider(member);

    protected override JsonDictionaryContract CreateDictionaryContract(Type objectType)
    {
        var contract = base.CreateDictionaryContract(objectType);
        contract.Converter = new ParallelListsJsonConverter(contract.DictionaryKeyType!, contract.DictionaryValueType!);
        return contract;
    }

    protected override JsonArrayContract CreateArrayContract(Type objectType)
    {
        var contract = base.CreateArrayContract(objectType);
        // A sealed item type has no subclasses, so its entries can't name an unknown one and need
        // no converter.
        if (contract.CollectionItemType is { IsSealed: false })
            contract.ItemConverter = new UnknownEntryJsonConverter();
        if (!objectType.IsGenericType || objectType.GetGenericTypeDefinition() != typeof(PlacedList<>))
            contract.OnDeserializedCallbacks.Add((list, _) => DropNulls(list as IList));
        return contract;
    }

    /// <summary>Removes null entries from a list, because features don't expect them.</summary>
    static void DropNulls(IList? list)
    {
        // The search starts again after each removal, since later entries move up: [a, null, b,
        // null] loses index 1, then index 2. For a list of plain numbers, IndexOf(null) gives -1
        // at once.
        while (list is { IsFixedSize: false } && list.IndexOf(null) is >= 0 and var hole)
            list.RemoveAt(hole);
    }
}
