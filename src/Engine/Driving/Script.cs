/*
 * Turns a line of text into a method call through reflection. Run splits the line into words and
 * tries the actors in the order given, calling the first public method whose name matches in any
 * case and whose parameters accept the words. Arguments and Parse answer null for a mismatch,
 * which moves the search on to the next overload or actor.
 */
using System.Globalization;
using System.Reflection;
using System.Text.RegularExpressions;

namespace Tumbrix.Engine.Driving;

/// <summary>
/// Runs lines such as <c>drag 540,1500 900,1500 1</c>: the name of a public method of one of the actors, then its arguments. A text with
/// spaces stands in quotes; <c>#</c> begins a comment.
/// </summary>
public sealed partial class Script(params object[] actors)
{
    public void Run(string line)
    {
        // The quotes are still on during the # test, so a quoted "#1" is an argument while a bare
        // #1 ends the line.
        string[] words = [.. Word().Matches(line).TakeWhile(word => word.Value[0] != '#').Select(word => word.Value.Trim('"'))];
        if (words.Length == 0)
            return;
        foreach (object actor in actors)
        foreach (var method in actor.GetType().GetMethods(BindingFlags.Instance | BindingFlags.Public | BindingFlags.DeclaredOnly))
            if (method.Name.Equals(words[0], StringComparison.OrdinalIgnoreCase) && Arguments(method, words[1..]) is { } arguments)
            {
                // Without this flag, a DriverException from the method would reach the caller
                // wrapped in a TargetInvocationException.
                method.Invoke(actor, BindingFlags.DoNotWrapExceptions, null, arguments, CultureInfo.InvariantCulture);
                return;
            }
        throw new DriverException($"There is no command \"{words[0]}\" that takes these arguments.");
    }

    static object?[]? Arguments(MethodInfo method, string[] words)
    {
        var parameters = method.GetParameters();
        if (words.Length > parameters.Length || words.Length < parameters.Count(parameter => !parameter.IsOptional))
            return null;
        object?[] given = [.. words.Select((word, i) => Parse(word, parameters[i].ParameterType))];
        // One word that doesn't fit its type rejects the method. Otherwise defaults fill the rest:
        // "drag 540,1500 900,1500" gets 0.3 for its seconds.
        return given.Contains(null) ? null : [.. given, .. parameters[words.Length..].Select(parameter => parameter.DefaultValue)];
    }

    static object? Parse(string word, Type type)
    {
        if (type == typeof(string))
            return word;
        if (type == typeof(int))
            return int.TryParse(word, CultureInfo.InvariantCulture, out int whole) ? whole : null;
        if (type == typeof(float))
            return Number(word);
        if (type == typeof(Vector2) && word.Split(',') is [var left, var top] && (Number(left), Number(top)) is ({ } x, { } y))
            return new Vector2(x, y);
        return null;
    }

    static float? Number(string word) =>
        float.TryParse(word, NumberStyles.Float, CultureInfo.InvariantCulture, out float number) ? number : null;

    [GeneratedRegex("\"[^\"]*\"|\\S+")]
    private static partial Regex Word();
}
