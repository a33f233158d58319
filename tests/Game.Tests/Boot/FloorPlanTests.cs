/*
 * Reads the source text and the compiled game assembly to enforce two rules of layering: basic
 * folders name no feature, and a feature's class is public only with a reason. The first rule is a
 * regex search over the files. The second combines an index of the words in the sources with the
 * signatures of public types, both cut into words by Words so that they can be compared by name.
 * An offender is listed in the message of the failed Assert.Empty.
 */
using System.IO;
using System.Reflection;
using System.Runtime.CompilerServices;
using System.Text.RegularExpressions;
using Tumbrix.Ui.Shared;

namespace Tumbrix.Game.Tests.Boot;

/// <summary>
/// Checks which code uses which features. Features are not among the global usings, so a file has to name those that it uses.
/// </summary>
[Trait("When", "Always")]
public sealed class FloorPlanTests
{
    /// <summary>
    /// The last alternative forbids whatever lies under Tumbrix.Ui apart from Framework and Kit:
    /// Tumbrix.Ui.Settings matches, Tumbrix.Ui.Kit does not.
    /// </summary>
    static readonly Regex featureNamespace = new(
        @"\b(Gameplay|Meta)\.[A-Z]\w+|\bUi\.(Shared|LevelFlow|Settings)\b|Tumbrix\.Ui\.(?!Framework|Kit)\w+"
    );

    [Theory]
    [InlineData("Usings.cs")]
    [InlineData("Foundations")]
    [InlineData("Sdk")]
    [InlineData("Backend")]
    [InlineData("Ui/Framework")]
    [InlineData("Ui/Kit")]
    [InlineData("Core/Injection")]
    [InlineData("Core/Pooling")]
    public void The_ground_floor_names_no_feature(string room)
    {
        string path = Content.FullPath($"../src/Game/{room}");
        // A room can be a single file, such as Usings.cs, or a folder that is searched with its
        // subfolders.
        string[] files = File.Exists(path) ? [path] : Directory.GetFiles(path, "*.cs", SearchOption.AllDirectories);

        Assert.Empty(from file in files from name in featureNamespace.Matches(File.ReadAllText(file)) select $"{file}: {name}");
    }

    [Fact]
    public void A_class_that_stays_in_its_feature_is_internal()
    {
        // Maps each capitalised word to the features of the files that contain it. Files outside
        // the features count under the empty string, so a use there also speaks for a public
        // class.
        var roomsByWord = (
            from folder in (string[])["../src", "../tools"]
            from file in Directory.GetFiles(Content.FullPath(folder), "*.cs", SearchOption.AllDirectories)
            let text = File.ReadAllText(file)
            let room = FeatureOf(text)
            from word in Words(text)
            select (word, room)
        ).ToLookup(use => use.word, use => use.room);
        var publicTypes = typeof(GameScreen).Assembly.GetExportedTypes();
        // A type in the visible signature of a public type can't be internal, or the code would
        // not compile. The test assembly's own public types are included for the same reason.
        var shown = Words(string.Join(' ', publicTypes.Concat(GetType().Assembly.GetExportedTypes()).SelectMany(Signatures)));

        // Extension classes are spared because callers use their methods without naming the class,
        // so the word index would miss them.
        Assert.Empty(
            from type in publicTypes
            let feature = FeatureOf($"namespace {type.Namespace};")
            let name = type.Name.Split('`')[0]
            where feature != "" && !type.IsNested && !shown.Contains(name) && roomsByWord[name].All(room => room == feature)
            where !type.IsDefined(typeof(ExtensionAttribute)) && !MayBeStoredByName(type)
            select name
        );
    }

    /// <summary>
    /// Modes comes first in the pattern, so each mode is a feature of its own:
    /// Tumbrix.Gameplay.Modes.Blocks.Rows is cut to Tumbrix.Gameplay.Modes.Blocks. Without a match
    /// the result is an empty string.
    /// </summary>
    static string FeatureOf(string source) => Regex.Match(source, @"namespace Tumbrix\.(Gameplay\.Modes|Gameplay|Meta)\.\w+").Value;

    static HashSet<string> Words(string text) => [.. Regex.Matches(text, @"\b[A-Z]\w+").Select(word => word.Value)];

    /// <summary>Saves can hold the names of records and derived classes, and loading finds only public classes by name.</summary>
    static bool MayBeStoredByName(Type type) =>
        type.IsAssignableTo(typeof(ISavedRecord)) || (type.BaseType?.Assembly == type.Assembly && !type.IsSubclassOf(typeof(Component)));

    /// <summary>
    /// Gathers what a type shows to other assemblies, private and internal members left out.
    /// Properties and events are covered by their accessor methods.
    /// </summary>
    static IEnumerable<object?> Signatures(Type type) =>
        [
            type.BaseType,
            .. type.GetInterfaces(),
            .. type.GetGenericArguments()
                .Where(argument => argument.IsGenericParameter)
                .SelectMany(argument => argument.GetGenericParameterConstraints()),
            .. type.GetMembers(
                    BindingFlags.Instance | BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly
                )
                .Where(member =>
                    member is FieldInfo { IsPrivate: false, IsAssembly: false } or MethodBase { IsPrivate: false, IsAssembly: false }
                ),
        ];
}
