using Newtonsoft.Json;
using Newtonsoft.Json.Serialization;

namespace Tumbrix.Foundations.Save;

/// <summary>
/// Names a stored class without its namespace, so that the class can move to another folder.
/// A stored text can only name classes of the game.
/// </summary>
sealed class GameClassNames : ISerializationBinder
{
    readonly Lazy<ILookup<string, Type>> classes = new(() =>
        typeof(GameClassNames).Assembly.GetExportedTypes().ToLookup(type => type.Name)
    );

    public void BindToName(Type serializedType, out string? assemblyName, out string? typeName)
    {
        // A class that could not be read back must fail now, before the new save replaces the old one.
        assemblyName = null;
        typeName = BindToType(null, serializedType.Name).Name;
    }

    public Type BindToType(string? assemblyName, string typeName) =>
        classes.Value[typeName].ToArray() is [var only] ? only : throw new UnknownException(typeName);

    public sealed class UnknownException(string name)
        : JsonSerializationException($"'{name}' does not name exactly one public class of the game.");
}
