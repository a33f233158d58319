/*
 * Compares the classes marked with NotYetAttribute with the names in the embedded list, both ways,
 * so that marks and list have to change together.
 */
using System.IO;

namespace Tumbrix.Game.Tests;

public sealed class NotYetTests
{
    [Fact]
    public void The_list_names_every_quiet_class_and_no_other()
    {
        using var list = new StreamReader(typeof(NotYetTests).Assembly.GetManifestResourceStream("NotYet.txt")!);
        var listed = list.ReadToEnd().Split('\n', StringSplitOptions.RemoveEmptyEntries);
        var types = typeof(NotYetAttribute).Assembly.GetTypes();
        // Matches by simple name, without the namespace. A subclass of a marked class doesn't
        // count unless it carries the mark itself.
        var quiet = types.Where(type => type.IsDefined(typeof(NotYetAttribute), inherit: false)).Select(type => type.Name).ToList();

        string unlisted = string.Join(", ", quiet.Except(listed).Order());
        string stale = string.Join(", ", listed.Except(quiet));

        Assert.True(unlisted == "", $"Build these, or add them to tests/Game.Tests/NotYet.txt: {unlisted}");
        Assert.True(stale == "", $"These are built or gone; delete them from tests/Game.Tests/NotYet.txt: {stale}");
    }
}
