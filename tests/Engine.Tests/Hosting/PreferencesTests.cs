using System.IO;

namespace Tumbrix.Engine.Tests.Hosting;

public sealed class PreferencesTests : EngineTest
{
    readonly string folder = Directory.CreateTempSubdirectory("tumbrix").FullName;

    public PreferencesTests()
    {
        Preferences.Open(folder);
        Preferences.Set("kept", "2026-01-01T00:00:00+02:00");
        Preferences.Commit();
    }

    string SaveFile => $"{folder}/preferences.json";

    public override void Dispose()
    {
        base.Dispose();
        Directory.Delete(folder, recursive: true);
    }

    [Fact]
    public void A_crash_in_mid_write_leaves_the_last_commit_whole()
    {
        Preferences.Set("lost", "1");
        File.WriteAllText(SaveFile + ".new", "{ \"kept\": \"ha");

        Restart();

        Assert.Equal(("2026-01-01T00:00:00+02:00", ""), (Preferences.Get("kept"), Preferences.Get("lost")));
        Preferences.Delete("kept");
        Assert.True(Preferences.Commit());
        Restart();
        Assert.Empty(Preferences.Keys);
    }

    [Theory]
    [InlineData("")]
    [InlineData("{ \"kept\": ")]
    [InlineData("[1]")]
    public void A_damaged_file_is_set_aside(string text)
    {
        File.WriteAllText(SaveFile, text);

        Assert.True(Preferences.Open(folder));

        Assert.Single(TakeErrors());
        Assert.Equal(text, File.ReadAllText(SaveFile + ".damaged"));
    }

    [Fact]
    public void A_failed_write_is_told_once_and_made_up_later()
    {
        int told = 0;
        Preferences.SavingFailed += () => told++;
        var obstacle = Directory.CreateDirectory(SaveFile + ".new");
        Preferences.Set("late", "1");

        Assert.Equal((false, false, 1), (Preferences.Commit(), Preferences.Commit(), told));

        obstacle.Delete();
        App.Quit();
        Restart();
        Assert.Equal("1", Preferences.Get("late"));
    }

    [Fact]
    public void A_second_copy_is_turned_away()
    {
        App.Reset();
        using var firstCopy = new FileStream($"{folder}/lock", FileMode.Open, FileAccess.Read, FileShare.None);

        Assert.False(Preferences.Open(folder));
        Assert.Null(Preferences.Folder);
    }

    void Restart()
    {
        App.Reset();
        Assert.True(Preferences.Open(folder));
    }
}
