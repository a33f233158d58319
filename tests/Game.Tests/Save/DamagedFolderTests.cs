/*
 * Damages the files of a saved game, starts the game on what is left and checks what the player
 * still has and is told. The constructor plays a game to a known state on a local platform and
 * notes the user's ID. A test then stops that game or commits altered records, spoils the save and
 * calls StartDamaged, which launches again and waits for the splash to end. Notices reads from the
 * screen which messages about the save are showing. The backend's connection is governed by
 * isOnline, which has to be set before a start.
 */
using System.IO;
using System.Text.RegularExpressions;
using Newtonsoft.Json.Linq;
using Tumbrix.Autoplay;
using Tumbrix.Core.Boot;
using Tumbrix.Desktop.Local;
using Tumbrix.Game.Tests.Wallet;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Meta.Purchases;
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Game.Tests.Save;

/// <summary>Tests that the game copes with damaged save files. The save is at level 5 and has 2,000 diamonds.</summary>
public sealed class DamagedFolderTests : GameTest
{
    const int Level = 5;
    const int Diamonds = 2000;

    /// <summary>
    /// Maps the name of a test case to an action that spoils the file at the given path. The
    /// flipped bit is in byte 60, so a file of 60 bytes or fewer stays as it is. The pattern for
    /// numbers takes digits straight after a colon and at most one space: "Level": 5 becomes
    /// "Level": 2147483647, while -5 is left alone because of its sign.
    /// </summary>
    static readonly Dictionary<string, Action<string>> damages = new()
    {
        ["cut"] = file => File.WriteAllBytes(file, [.. File.ReadAllBytes(file).SkipLast(1)]),
        ["emptied"] = file => File.WriteAllText(file, ""),
        ["zeroed"] = file => File.WriteAllBytes(file, new byte[new FileInfo(file).Length]),
        ["a bit flipped"] = file => File.WriteAllBytes(file, [.. File.ReadAllBytes(file).Select((b, at) => (byte)(at == 60 ? b ^ 4 : b))]),
        ["an empty object"] = file => File.WriteAllText(file, "{}"),
        ["wrong types"] = file => File.WriteAllText(file, "[null]"),
        ["impossible numbers"] = file => File.WriteAllText(file, Regex.Replace(File.ReadAllText(file), @"(?<=: ?)\d+", "2147483647")),
        ["deleted"] = File.Delete,
        ["a folder"] = file =>
        {
            // The file has to go first, because a folder cannot be created under the name of an
            // existing file.
            File.Delete(file);
            Directory.CreateDirectory(file);
        },
    };

    readonly string user;
    /// <summary>
    /// Read each time the platform is made. A later change does not reach a running game, whose
    /// CuttableLine has to be switched as well.
    /// </summary>
    bool isOnline = true;

    public DamagedFolderTests()
    {
        // No settings are passed, so the platform reads settings.json.
        Game.ChangePlatform = _ =>
        {
            var local = LocalPlatform.Create(Game.Folder);
            return local with { Backend = new CuttableLine(local.Backend) { Answers = isOnline } };
        };
        Game.Start().Get<PurchaseManager>().Purchase(ProductIds.SuperPackDiamondsId);
        Driver.Tap("TestCheckout/Confirm");
        Driver.Wait(0.5f);
        // Gives only the difference, so the balance ends at exactly 2,000 whatever the purchase
        // brought. With 1,200 diamonds it would give 800.
        Game.Give(Diamonds - Game.Balance(InventoryType.Diamond), InventoryType.Diamond);
        Game.Record<LevelData>().Level = Level;
        Game.Get<PlayerDataManager>().Save<LevelData>();
        Game.Restart();
        // Taken after the restart, so it is the ID that the game has loaded again and not one that
        // was only in memory.
        user = Game.Record<UserData>().UserID;
    }

    public static TheoryData<string> Damages => [.. damages.Keys];

    /// <summary>Tests every file that the game keeps, including those of future features.</summary>
    [Theory]
    [MemberData(nameof(Damages))]
    public void No_damage_to_one_file_costs_progress_or_the_account(string damage)
    {
        App.Reset();
        // The bytes are read at once, so each round can start from the same sound files, whatever
        // the rounds before it did to the folder.
        var sound = Directory.GetFiles(Game.Folder).ToDictionary(file => file, File.ReadAllBytes);
        foreach (string file in sound.Keys)
        {
            // The last round's game is stopped and its folder thrown away, since that start may
            // have written files or have found a folder in a file's place. Only one file is
            // damaged per round.
            App.Reset();
            Directory.Delete(Game.Folder, recursive: true);
            Directory.CreateDirectory(Game.Folder);
            foreach (var (path, bytes) in sound)
                File.WriteAllBytes(path, bytes);
            damages[damage](file);

            StartDamaged();

            // The file stands on both sides only so that a failure names it.
            Assert.Equal(
                (file, Level, Diamonds, user),
                (file, Levels.LevelNumber, Game.Balance(InventoryType.Diamond), Game.Record<UserData>().UserID)
            );
            // Only damage to preferences.json is announced. Any other file has to be made good, or
            // done without, in silence.
            Assert.Equal(file.EndsWith("preferences.json", StringComparison.Ordinal) ? ["SAVE_RESTORED"] : [], Notices());
        }
    }

    /// <summary>
    /// If the backend answers from the start, the save is back before the splash ends and only the
    /// cloud's notice shows. If not, the player first hears that the save is lost, and the cloud's
    /// notice has to take the place of that message once the line is up.
    /// </summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void With_both_copies_gone_the_cloud_restores_it_and_the_player_hears_what_is_true(bool isOnlineAtFirst)
    {
        App.Reset();
        // The pattern takes the main file and its copies alike and leaves the files with other
        // names.
        Array.ForEach(Directory.GetFiles(Game.Folder, "preferences*"), File.Delete);
        isOnline = isOnlineAtFirst;

        StartDamaged();
        if (!isOnlineAtFirst)
        {
            Assert.Equal(["SAVE_LOST"], Notices());
            ((CuttableLine)TamsekKelto.Session.Platform.Backend).Answers = isOnline = true;
            // The pattern matches one notice alone, so the wait goes on while SAVE_LOST is still
            // on the screen.
            Driver.Until(() => Notices() is ["SAVE_FROM_CLOUD"], seconds: 30, "The cloud's notice");
        }

        Assert.Equal(["SAVE_FROM_CLOUD"], Notices());
        Assert.Equal((Level, Diamonds), (Levels.LevelNumber, Game.Balance(InventoryType.Diamond)));
        Driver.Expect($"LEVEL {Level}");
        // What came from the cloud must have been stored by now, or the crash would bring a notice
        // back.
        Game.Restart(crash: true);
        Assert.Empty(Notices());
    }

    [Theory]
    [InlineData("LevelData", "")]
    [InlineData("LevelData", "{'Level':2147483647}")]
    [InlineData("LevelData", "{'Level':-5}")]
    [InlineData("UpgradeData", "{'keys':[10],'values':[-5]}")]
    [InlineData("InventorySuperData", "{'keys':[20],'values':[{'Value':NaN}]}")]
    [InlineData("InventorySuperData", "{'keys':[20],'values':[{'Value':Infinity}]}")]
    [InlineData("InventorySuperData", "{'keys':[20],'values':[{'Value':-5}]}")]
    [InlineData("InventorySuperData", "{'keys':[20],'values':[{'Value':5,'notationInt':2147483647}]}")]
    public void An_impossible_record_gives_way_to_its_backup_and_the_cloud_adds_the_last_change(string record, string text)
    {
        // An empty object is a readable backup but holds nothing except defaults. Level 5 and the
        // 2,000 diamonds can therefore come only from the cloud.
        Preferences.Set($"Tumbrix_Previous_{record}", "{}");
        Preferences.Set($"Tumbrix_{record}", text);
        Preferences.Commit();

        StartDamaged();

        Assert.Equal(["SAVE_RESTORED"], Notices());
        Assert.Equal((Level, Diamonds), (Levels.LevelNumber, Game.Balance(InventoryType.Diamond)));
    }

    /// <summary>
    /// Sets every number in the records of a late game to <paramref name="number"/>, as far as the record allows. A failure here calls for
    /// a <see cref="WithinAttribute"/>, or for code that copes with the number.
    /// </summary>
    [Theory]
    [InlineData(-5)]
    [InlineData(-1)]
    [InlineData(100_000)]
    [InlineData(int.MaxValue)]
    [InlineData(1e300)]
    public void Whatever_a_record_lets_pass_the_game_starts_and_plays_with(double number)
    {
        var store = Game.Get<PlayerDataManager>();
        HeadStart.Give(store, level: 61);
        Game.Restart().Driver.Wait(3);
        // The restart makes a new manager, so the one fetched before it must not be used for
        // reading the records.
        store = Game.Get<PlayerDataManager>();
        foreach (var type in GameClasses.Of<ISavedRecord>())
            Preferences.Set($"Tumbrix_{type.Name}", Stretched(store.Get(type), number));
        Preferences.Commit();

        // The game goes down as in a crash, because an orderly quit saves and could write the old
        // records over the stretched ones.
        Game.Restart(crash: true).Driver.Wait(3);
        Game.Play().Driver.Autoplay(2);
    }

    [Fact]
    public void A_save_that_cannot_be_opened_is_left_alone_and_the_player_is_told()
    {
        App.Reset();
        string[] files = Directory.GetFiles(Game.Folder, "preferences*");
        // The texts have to be read before the locks are taken, hence the list: a lazy query would
        // run later and meet the locked files.
        var before = files.Select(File.ReadAllText).ToList();
        // Unlike file permissions, a lock keeps the game out even if the tests run as root.
        var locks = files.Select(file => File.Open(file, FileMode.Open, FileAccess.Read, FileShare.None)).ToList();
        StartDamaged();
        // The files are free again before the game quits, so the last comparison also shows that
        // quitting does not write over a save that could not be opened.
        locks.ForEach(held => held.Dispose());

        Assert.Equal(["SAVE_UNOPENED"], Notices());
        App.Quit();
        Assert.Equal(before, files.Select(File.ReadAllText));
    }

    [Fact]
    public void Deleting_the_account_leaves_the_player_in_no_file()
    {
        string device = Credentials.DeviceId;
        App.Reset();
        // With both files cut, the game has to fall back on copies. The deletion must then reach
        // those and whatever the repair has left in the folder.
        foreach (string file in new[] { "preferences.json", "backend.json" })
            damages["cut"]($"{Game.Folder}/{file}");
        StartDamaged();

        Game.Get<ServerManager>().NakamaServerManager!.AccountManager.DeleteAccountAndRestart((_, error) => Assert.Fail(error), null);
        Driver.Wait(3);

        App.Reset();
        // The folder is listed afresh, so files made since the damage are searched too. One
        // pattern looks for the device's ID or the user's.
        Assert.DoesNotContain(Directory.GetFiles(Game.Folder), file => Regex.IsMatch(File.ReadAllText(file), $"{device}|{user}"));
    }

    /// <summary>
    /// Changes one number of the record's JSON at a time and keeps the change only if the whole
    /// text still passes. Each number is thus tried together with those already accepted before it.
    /// </summary>
    static string Stretched(object record, double number)
    {
        var json = JObject.Parse(SaveJson.Write(record));
        foreach (var value in json.Descendants().OfType<JValue>().Where(value => value.Type is JTokenType.Integer or JTokenType.Float))
        {
            var before = value.Value;
            // Integers stay integers: 1e300 becomes 9223372036854775807, the largest long. A field
            // of type int cannot hold that, so Passes refuses it and the old value returns.
            value.Value = value.Type == JTokenType.Float ? (object)number : long.CreateSaturating(number);
            if (!Passes(json.ToString(), record.GetType()))
                value.Value = before;
        }
        return json.ToString();
    }

    /// <summary>
    /// A text passes if it can be read and Impossible.In finds nothing in it. Only JSON errors and
    /// overflows count as a refusal; another exception fails the test.
    /// </summary>
    static bool Passes(string text, Type type)
    {
        try
        {
            return Impossible.In(SaveJson.Read(text, type)) is null;
        }
        catch (Exception fault) when (fault is Newtonsoft.Json.JsonException or OverflowException)
        {
            return false;
        }
    }

    void StartDamaged()
    {
        Game.Launch();
        // The splash is fetched right after the launch, while it exists, and there must be exactly
        // one.
        var splash = Scene.All<SplashScreenView>().Single();
        Driver.Until(() => !splash.IsShown, seconds: 30, "The end of the splash");
        // Damage may be reported, but by no more than two errors.
        Assert.InRange(Game.TakeErrors().Count, 0, 2);
    }

    /// <summary>
    /// Returns the keys whose translated text is on the screen, in the order of this list. Tests
    /// compare the whole array, so an unexpected notice such as SAVING_FAILED fails them too.
    /// </summary>
    string[] Notices() =>
        Array.FindAll(["SAVE_RESTORED", "SAVE_LOST", "SAVE_FROM_CLOUD", "SAVE_UNOPENED", "SAVING_FAILED"], key =>
            Driver.Sees(Localization.GetTranslation(key))
        );
}
