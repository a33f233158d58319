/*
 * Wears down the save system with long random runs. One test edits, saves, crashes and restarts a
 * store on a real folder and compares its progress with what was surely written and what was last
 * in memory. The other damages the texts of all records and their backups and starts a store on
 * them again and again. Both draw from a random stream with a fixed seed, so a failing run can be
 * repeated.
 */
using System.IO;
using Newtonsoft.Json.Linq;
using Tumbrix.Gameplay.Abilities;
using Tumbrix.Gameplay.Weapons;
using Tumbrix.Meta.Items;
using Tumbrix.Meta.Upgrades;
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Game.Tests.Save;

public sealed class SaveEnduranceTests : EngineTest
{
    /// <summary>
    /// Pieces of JSON that Damaged puts in place of a value. They include null, wrong types, a
    /// class name, and numbers too large for an int or a double.
    /// </summary>
    static readonly string[] Nonsense =
    [
        "null",
        "[]",
        "{}",
        "[null]",
        "-1",
        "1e400",
        "99999999999",
        "'text'",
        "true",
        "{'$type':'ItemData'}",
    ];

    readonly string folder = Directory.CreateTempSubdirectory("tumbrix").FullName;
    /// <summary>
    /// The runs repeat only while the draws keep their order. An added or removed call changes
    /// everything that follows it.
    /// </summary>
    readonly RandomStream random = new(7);

    /// <summary>The file that a commit writes first and then renames.</summary>
    string Unfinished => $"{folder}/preferences.json.new";

    public override void Dispose()
    {
        // The base class cleans up first, while the folder still exists.
        base.Dispose();
        Directory.Delete(folder, recursive: true);
    }

    [Fact]
    public void A_thousand_edits_saves_crashes_and_restarts_lose_nothing_that_was_written()
    {
        var store = Restart();
        // The progress that is certain to be on the disk, and thus the lower limit after the next
        // restart.
        int[] written = Progress(store);
        for (var turn = 0; turn < 1000; turn++)
        {
            // The upper bound is exclusive. Of ten actions, five edit, one starts or pauses play,
            // two save as on quitting, one restarts and one crashes in mid-write before it
            // restarts.
            var action = random.Range(0, 10);
            if (action < 5)
                Advance(store);
            else if (action == 5)
                store.States.ChangeGameState(store.States.ActiveState == GameState.Playing ? GameState.Paused : GameState.Playing);
            else if (action < 8)
            {
                store.Signals.Get<ApplicationQuitSignal>().Dispatch();
                // Quitting writes whatever is pending, even during a level, so the lower limit
                // rises to the present state.
                written = Progress(store);
            }
            else
            {
                var latest = Progress(store);
                if (action == 9)
                    CrashInMidWrite(store);
                store = Restart();
                // Edits since the last sure save may or may not have been written. With level 12
                // written and 15 in memory, anything from 12 to 15 is right; less is a loss, and
                // more was never reached.
                Assert.All(Progress(store), (found, i) => Assert.InRange(found, written[i], latest[i]));
                written = Progress(store);
            }
        }

        // Guards against a run that passes because hardly anything happened.
        Assert.All(written, progress => Assert.True(progress > 50));
    }

    [Fact]
    public void No_stored_text_however_damaged_stops_a_start()
    {
        var store = new SaveStore();
        store.Data.Get<ItemsData>().AddItem(new LaserBeamItem());
        // The edits fill the records, so there are values to damage and not only empty lists.
        for (var i = 0; i < 20; i++)
            Advance(store);
        store.Data.Save<ItemsData>();
        store.Data.HardSaveAllData();
        var sound = GameClasses.Of<ISavedRecord>().ToDictionary(type => type.Name, type => SaveJson.Write(RecordStorage.Read(type)));

        for (var start = 0; start < 150; start++)
        {
            foreach (var (name, text) in sound)
            {
                Preferences.Set($"Tumbrix_{name}", Damaged(text));
                // The backup is damaged separately from the main text, so either, both or neither
                // may still be readable.
                Preferences.Set($"Tumbrix_Previous_{name}", Damaged(text));
            }
            var started = new SaveStore();
            // These steps work on whatever was loaded, so they show whether a record that was
            // accepted can also be used.
            started.Migration.CheckConvertOldToNewUpgrades();
            started.Data.Get<ItemsData>().RemoveDeprecatedItems();
        }

        // Errors about unreadable text are expected here. Any other error fails the test.
        Assert.DoesNotContain(TakeErrors(), error => !error.Contains("cannot be read") && !error.Contains("JsonReaderException"));
    }

    /// <summary>Returns the numbers that <see cref="Advance"/> raises, taken from a plain record, two maps and a list.</summary>
    static int[] Progress(SaveStore store) =>
        [
            store.Level,
            (int)store.Data.Get<InventorySuperData>().Get(InventoryType.Coin),
            store.Data.Get<UpgradeData>().Get(UpgradeType.FirePower),
            store.Data.Get<ItemsData>().Items.Count,
        ];

    void Advance(SaveStore store)
    {
        // The clock moves by -2 to 5 seconds, so it sometimes runs backwards and only sometimes
        // gets past the cooldown.
        Clock.Utc += TimeSpan.FromSeconds(random.Range(-2, 6));
        TrustedTime.ResetTime();
        // An edit may only raise its number. The range check after a restart relies on that.
        Action[] edits =
        [
            () => store.SaveLevel(store.Level + 1),
            () => Edit<InventorySuperData>(wallet => wallet.Set(InventoryType.Coin, wallet.Get(InventoryType.Coin) + 700)),
            () => Edit<UpgradeData>(upgrades => upgrades.Set(UpgradeType.FirePower, upgrades.Get(UpgradeType.FirePower) + 1)),
            () => Edit<ItemsData>(items => items.AddItem(new CustomWeaponItem(items.Items.Count))),
        ];
        edits[random.Range(0, edits.Length)]();

        void Edit<T>(Action<T> change)
            where T : class, ISavedRecord
        {
            change(store.Data.Get<T>());
            store.Data.Save<T>();
        }
    }

    /// <summary>Imitates a crash during a commit, after which the new file has only a part of its text.</summary>
    void CrashInMidWrite(SaveStore store)
    {
        File.Delete(Unfinished);
        // A folder in the file's place keeps the commit from writing its new text, so
        // preferences.json stays as it was before the save.
        Directory.CreateDirectory(Unfinished);
        store.Data.HardSaveAllData();
        Directory.Delete(Unfinished);
        var text = File.ReadAllText($"{folder}/preferences.json");
        // At least the last character is missing, and the text may be empty, as if the write had
        // stopped at that point.
        File.WriteAllText(Unfinished, text[..random.Range(0, text.Length)]);
    }

    /// <summary>Opening the folder again drops whatever was not committed.</summary>
    SaveStore Restart()
    {
        Assert.True(Preferences.Open(folder));
        TrustedTime.ResetTime();
        return new();
    }

    string Damaged(string text)
    {
        // Half of the draws replace a value in the JSON tree, a quarter cut the text and a quarter
        // change one character.
        var at = random.Range(0, text.Length);
        switch (random.Range(0, 4))
        {
            case 0:
                return text[..at];
            case 1:
                return text.Remove(at, 1).Insert(at, $"{(char)random.Range(0, 128)}");
            default:
                var root = JObject.Parse(text);
                // Properties are left out because a bare value cannot take the place of a name
                // with its value. The list is made before the tree changes.
                var values = root.Descendants().Where(token => token is not JProperty).ToList();
                // An empty object has no values, in which case nothing is replaced. JRaw puts the
                // nonsense into the text as it stands.
                values.ElementAtOrDefault(random.Range(0, values.Count))?.Replace(new JRaw(Nonsense[random.Range(0, Nonsense.Length)]));
                return root.ToString();
        }
    }
}
