/*
 * Damages, blocks and removes the files behind Preferences on a real disk and checks what can
 * still be read. The constructor commits one value to a temporary folder of its own, so each test
 * begins with a sound preferences.json and its .copy. Tests then alter those files directly and
 * reopen the folder, using Restart where the engine must also drop what it holds in memory.
 */
using System.IO;

namespace Tumbrix.Engine.Tests.Hosting;

public sealed class PreferencesTests : EngineTest
{
    const string Kept = "2026-01-01T00:00:00+02:00";

    readonly string folder = Directory.CreateTempSubdirectory("tumbrix").FullName;

    public PreferencesTests()
    {
        Preferences.Open(folder);
        Preferences.Set("kept", Kept);
        Preferences.Commit();
    }

    string SaveFile => $"{folder}/preferences.json";

    public override void Dispose()
    {
        // The base goes first because its App.Reset lets go of the lock file inside the folder
        // that is deleted next.
        base.Dispose();
        Directory.Delete(folder, recursive: true);
    }

    [Fact]
    public void A_crash_in_mid_write_leaves_the_last_commit_whole()
    {
        Preferences.Set("lost", "1");
        File.WriteAllText(SaveFile + ".new", "{ \"kept\": \"ha");

        Restart();

        Assert.Equal((Kept, ""), (Preferences.Get("kept"), Preferences.Get("lost")));
        Preferences.Delete("kept");
        Assert.True(Preferences.Commit());
        Restart();
        Assert.Empty(Preferences.Keys);
    }

    [Fact]
    public void No_flipped_bit_and_no_cut_costs_a_value()
    {
        byte[] sound = File.ReadAllBytes(SaveFile);
        for (int at = 0; at < sound.Length; at++)
        {
            byte[] flipped = [.. sound];
            // Moves through the eight bits along with the bytes: at 10, 10 % 8 = 2, so the mask is
            // 4. The cut made beside it keeps the first 10 bytes, and at 0 it is an empty file.
            flipped[at] ^= (byte)(1 << at % 8);
            foreach (byte[] damaged in new[] { flipped, sound[..at] })
            {
                File.WriteAllBytes(SaveFile, damaged);

                Preferences.Open(folder);

                Assert.Equal(SaveCondition.Restored, Preferences.Condition);
                Assert.Equal(Kept, Preferences.Get(Assert.Single(Preferences.Keys)));
                // The repair is byte for byte, so the next round starts from a sound file again.
                Assert.Equal(sound, File.ReadAllBytes(SaveFile));
                Assert.Single(TakeErrors());
            }
        }
    }

    [Theory]
    [InlineData("")]
    [InlineData("{}")]
    [InlineData("{ \"kept\": ")]
    [InlineData("[1]")]
    public void With_both_copies_damaged_only_what_is_lasting_is_left(string text)
    {
        // A lasting value outlives the loss of both the file and its copy; the ordinary one set by
        // the constructor does not.
        Preferences.SetLasting("device", "7");
        Preferences.Commit();
        File.WriteAllText(SaveFile, text);
        File.Delete(SaveFile + ".copy");

        Assert.True(Preferences.Open(folder));

        Assert.Single(TakeErrors());
        Assert.Equal(SaveCondition.Lost, Preferences.Condition);
        Assert.Equal("7", Preferences.Get(Assert.Single(Preferences.Keys)));
        Assert.Equal(text, File.ReadAllText(SaveFile + ".damaged.1"));
    }

    [Fact]
    public void The_last_five_damaged_files_are_kept_until_the_save_is_purged()
    {
        for (int damage = 1; damage <= 7; damage++)
        {
            File.WriteAllText(SaveFile, $"{damage}");
            Preferences.Open(folder);
        }
        TakeErrors();
        // Sorted by name, .damaged.1 comes first and holds the newest. Seven faults leave 7 to 3,
        // as 1 and 2 have been pushed out.
        Assert.Equal(["7", "6", "5", "4", "3"], Directory.GetFiles(folder, "*.damaged*").Order().Select(File.ReadAllText));

        Preferences.Delete("kept");
        Preferences.Purge();

        Assert.Empty(Directory.GetFiles(folder, "*.damaged*"));
        Assert.DoesNotContain(Directory.GetFiles(folder, "pref*"), file => File.ReadAllText(file).Contains(Kept));
    }

    [Fact]
    public void A_save_from_before_the_checksums_is_read_and_gets_its_copy()
    {
        File.WriteAllText(SaveFile, """{ "old": "1" }""");
        File.Delete(SaveFile + ".copy");

        Restart();
        Assert.Equal(SaveCondition.Sound, Preferences.Condition);
        // With the file gone, the value can only come from the copy that the first restart wrote.
        File.Delete(SaveFile);
        Restart();

        Assert.Equal("1", Preferences.Get("old"));
    }

    [Fact]
    public void A_write_that_fails_leaves_nothing_beside_the_file()
    {
        // A folder bearing the target's name makes the write fail.
        Directory.CreateDirectory($"{folder}/taken");

        Assert.ThrowsAny<IOException>(() => SafeFile.Write($"{folder}/taken", "text"));

        Assert.False(File.Exists($"{folder}/taken.new"));
    }

    [Fact]
    public void A_failed_write_is_told_once_and_made_up_later()
    {
        int told = 0;
        Preferences.SavingFailed += () => told++;
        var obstacle = Directory.CreateDirectory(SaveFile + ".new");
        Preferences.Set("late", "1");

        // The tuple is evaluated from left to right, so told is read after both commits: two
        // failures, one event.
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
