using System.IO;

namespace Tumbrix.Game.Tests;

public sealed class NotYetTests
{
    [Fact]
    public void Every_quiet_class_is_on_the_list()
    {
        using var list = new StreamReader(typeof(NotYetTests).Assembly.GetManifestResourceStream("NotYet.txt")!);
        var quiet = typeof(NotYetAttribute).Assembly.GetTypes().Where(type => type.IsDefined(typeof(NotYetAttribute), inherit: false));

        var unlisted = quiet.Select(type => type.Name).Except(list.ReadToEnd().Split('\n')).Order().ToList();

        Assert.True(unlisted.Count == 0, $"Build these, or add them to tests/Game.Tests/NotYet.txt: {string.Join(", ", unlisted)}");
    }
}
