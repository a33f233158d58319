/*
 * Runs whole games under bad conditions and checks what the player is told and what progress
 * survives. Content is damaged through Spoil, which works on a temporary copy, and saving is
 * blocked through Obstruct, which puts folders in the way of the files to be written. Both change
 * the surroundings of a game, so a test calls them before the launch, start or play that is meant
 * to suffer. Content.Root is shared by the whole process, which is why Dispose puts it back after
 * each test.
 */
using System.IO;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Gameplay.Surroundings;

namespace Tumbrix.Game.Tests.Boot;

/// <summary>Plays the game with damaged files, an unwritable folder and a clock that jumps.</summary>
public sealed class SurvivalTests : IDisposable
{
    readonly TestGame game = new();
    /// <summary>
    /// Read before a test can call Spoil, so that Dispose can restore it and Spoil knows where to
    /// copy from.
    /// </summary>
    readonly string shippedContent = Content.Root;
    readonly DirectoryInfo spoiledContent = Directory.CreateTempSubdirectory("tumbrix-content-");

    static string CannotSave => Localization.GetTranslation("SAVING_FAILED");

    public void Dispose()
    {
        // The root goes back first, so that it does not point at a deleted folder.
        Content.Root = shippedContent;
        spoiledContent.Delete(recursive: true);
        game.Dispose();
    }

    [Theory]
    [InlineData("Texts/LevelFlow.json")]
    [InlineData("Local/Products.json")]
    [InlineData("Configs/GameCoreConfig.json")]
    [InlineData("Configs/HapticsConfig.json")]
    [InlineData("Configs/EconomyConfig.json")]
    [InlineData("Data/EnumMappings.json")]
    [InlineData("Data/AudioDatabase.json")]
    [InlineData("Data/ThemeMetaCollection.json")]
    [InlineData("Themes/Journey.json")]
    public void A_damaged_file_is_named_in_one_line_and_a_level_is_played_without_it(string file)
    {
        // Half of a JSON document lacks its closing brackets and cannot be parsed. A text of 101
        // characters is cut to its first 50.
        Spoil(file, text => text[..(text.Length / 2)]);
        game.Launch().Driver.Wait(3);
        game.Play().Driver.Autoplay(2);
        // Single also fails on a second error, so the damage may be reported just once, however
        // often the file is missed while playing.
        Assert.Contains(file, Assert.Single(game.TakeErrors()));
        Assert.NotNull(game.Get<ThemeManager>().Theme);
    }

    [Theory]
    [InlineData("Configs/WeaponsConfig.json")]
    [InlineData("Data/CannonMetaCollection.json")]
    [InlineData("Data/PrefabReferences.json")]
    public void Without_a_vital_file_the_game_offers_support_and_names_it(string file)
    {
        Spoil(file, text => text[..(text.Length / 2)]);
        game.Launch().Driver.Tap("CopyLogs");
        Assert.Contains(file, App.Clipboard);
        game.TakeErrors();
    }

    [Fact]
    public void A_text_with_a_broken_placeholder_is_shown_as_it_stands()
    {
        Spoil("Texts/Levels.json", _ => """{ "LEVEL": { "EN": "Level {0" } }""");
        game.Launch();
        // Formats twice on purpose: both calls give the raw text, yet the next line allows a
        // single error for the two.
        Assert.Equal(["Level {0", "Level {0"], [Localization.Format("LEVEL", 1), Localization.Format("LEVEL", 2)]);
        Assert.Contains("LEVEL", Assert.Single(game.TakeErrors()));
    }

    [Fact]
    public void A_folder_that_takes_no_writes_is_told_and_the_progress_follows_when_it_does_again()
    {
        var obstacles = Obstruct("preferences.json", "backend.json");
        game.Start();
        game.Driver.Expect(CannotSave);
        // The backend's own file is blocked as well, but it still has to answer requests.
        Assert.NotNull(Tests.Backend.Device.Await(ServerTime.Fetch()));

        game.Play().Get<LevelManager>().CompleteLevel();
        // The message has to go while the obstacles are still in place. They are removed
        // afterwards, and the restart then finds the completed level in the save.
        game.Driver.Gone(CannotSave, seconds: 10);
        obstacles.ForEach(obstacle => obstacle.Delete());
        Assert.Equal(2, game.Restart().Record<LevelData>().Level);
        Assert.False(game.Driver.Sees(CannotSave));
    }

    [Fact]
    public void A_folder_that_fills_up_keeps_the_last_good_save()
    {
        game.Start().Play().Get<LevelManager>().CompleteLevel();
        game.Restart();
        // The first completed level was saved by now, as level 2. The one below is completed
        // behind the obstacles, so the restart must come back to 2 and not to 3 or 1.
        Obstruct("preferences.json", "backend.json");

        game.Play().Get<LevelManager>().CompleteLevel();
        game.Driver.Expect(CannotSave);
        Assert.Equal(2, game.Restart().Record<LevelData>().Level);
    }

    [Theory]
    [InlineData(-3650)]
    [InlineData(3650)]
    public void A_clock_that_jumps_in_a_level_costs_neither_progress_nor_account(int days)
    {
        var user = game.Start().Play().Record<UserData>().UserID;
        Clock.Utc += TimeSpan.FromDays(days);
        // Pausing and resuming after the jump takes the game through its return from the
        // background with a clock about ten years off.
        App.SetPaused(true);
        App.SetPaused(false);
        game.Driver.Wait(1);
        game.Get<LevelManager>().CompleteLevel();
        game.Driver.Wait(2);

        game.Restart(crash: true);
        Assert.Equal((2, user), (game.Record<LevelData>().Level, game.Record<UserData>().UserID));
    }

    /// <summary>A folder with the name of the temporary file makes writing fail, even for root.</summary>
    List<DirectoryInfo> Obstruct(params string[] files) =>
        [.. files.Select(file => Directory.CreateDirectory($"{game.Folder}/{file}.new"))];

    void Spoil(string file, Func<string, string> damage)
    {
        foreach (var shipped in new DirectoryInfo(shippedContent).EnumerateFiles("*", SearchOption.AllDirectories))
        {
            // Appends the path below the shipped root, separator included, to the temporary
            // folder. This needs a shipped root that is absolute and has no separator at its end.
            var copy = new FileInfo(spoiledContent.FullName + shipped.FullName[shippedContent.Length..]);
            copy.Directory!.Create();
            // Throws if the copy exists already, so Spoil can be called once in a test.
            shipped.CopyTo(copy.FullName);
        }
        // Has to come before the write, because FullPath is expected to follow the root and would
        // otherwise lead to the shipped file.
        Content.Root = spoiledContent.FullName;
        File.WriteAllText(Content.FullPath(file), damage(Content.ReadText(file)!));
    }
}
