using System.IO;
using System.Text.RegularExpressions;

namespace Tumbrix.Game.Tests.Boot;

/// <summary>No feature is among the global usings, so a file that needs one has to name its namespace, and its text shows that.</summary>
public sealed class FloorPlanTests
{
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
        string[] files = File.Exists(path) ? [path] : Directory.GetFiles(path, "*.cs", SearchOption.AllDirectories);

        Assert.Empty(from file in files from name in featureNamespace.Matches(File.ReadAllText(file)) select $"{file}: {name}");
    }
}
