/*
 * Checks when PlayerDataManager writes changed records and how it keeps a backup of each. The
 * tests work on the shared Preferences and move the shared clock by hand. A SaveStore stands for a
 * running game, and creating a second one stands for a restart. Saving a record marks it, and the
 * text goes out at once or later, depending on the cooldown, the game's state and the signals.
 */
using Tumbrix.Gameplay.Cannon;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Gameplay.Ultimates;
using Tumbrix.Gameplay.Weapons;
using Tumbrix.Meta.Advertising;
using Tumbrix.Meta.Items;

namespace Tumbrix.Game.Tests.Save;

public sealed class PlayerDataManagerTests : EngineTest
{
    const string Main = "Tumbrix_LevelData";
    const string Backup = "Tumbrix_Previous_LevelData";

    public PlayerDataManagerTests() => TrustedTime.ResetTime();

    /// <summary>
    /// Gives null if the text is missing or empty, which lets a test tell an unwritten record from
    /// a stored level.
    /// </summary>
    static int? Stored(string key) => Preferences.Get(key) is { Length: > 0 } text ? SaveJson.Read<LevelData>(text).Level : null;

    static void Pass(int seconds)
    {
        Clock.Utc += TimeSpan.FromSeconds(seconds);
        // TrustedTime has to be reset after the clock has moved so that it takes over the new
        // time.
        TrustedTime.ResetTime();
    }

    [Fact]
    public void Writes_wait_for_the_cooldown_and_for_a_record_that_is_not_yet_marked()
    {
        SaveStore store = new();
        // At 3 seconds the cooldown still runs, so level 2 is only marked. At 5 seconds it is
        // over, but the record is already marked and causes no write. AdsData is newly marked, and
        // its save takes level 3 along.
        Pass(3);
        store.SaveLevel(2);
        Pass(2);
        store.SaveLevel(3);
        Assert.Null(Stored(Main));

        store.Data.Save<AdsData>();
        Assert.Equal(3, Stored(Main));
    }

    [Fact]
    public void A_clock_that_was_put_back_does_not_hold_up_saving()
    {
        SaveStore store = new();
        // The clock goes back by a day. Waiting for the time since the last write to reach the
        // cooldown would then hold up saves for more than a day.
        Pass(-86400);
        store.SaveLevel(2);

        Assert.Equal(2, Stored(Main));
    }

    /// <summary>
    /// The pending level 4 is written in all four cases. Only the end of a level also moves the 3
    /// into the backup; minimising or closing the game leaves the 2 there.
    /// </summary>
    [Theory]
    [InlineData("minimised", 2)]
    [InlineData("closed", 2)]
    [InlineData("lost", 3)]
    [InlineData("won", 3)]
    public void A_level_is_not_disturbed_by_writes_until_it_is(string end, int backup)
    {
        SaveStore store = new();
        foreach (var level in new[] { 2, 3 })
        {
            // Five seconds are enough for the cooldown, so both levels are written: 2 first, then
            // 3, with 2 moving to the backup.
            Pass(5);
            store.SaveLevel(level);
        }
        store.States.ChangeGameState(GameState.Playing);
        Pass(5);
        store.SaveLevel(4);
        Assert.Equal((3, 2), (Stored(Main), Stored(Backup)));

        if (end == "minimised")
            store.Signals.Get<ApplicationPauseStatusChangedSignal>().Dispatch(true);
        else if (end == "closed")
            store.Signals.Get<ApplicationQuitSignal>().Dispatch();
        else
            store.States.ChangeGameState(end == "won" ? GameState.LevelComplete : GameState.GameOver);

        Assert.Equal((4, backup), (Stored(Main), Stored(Backup)));
    }

    /// <summary>
    /// The texts are cut short, have brackets that do not match, are a list instead of an object,
    /// or hold a key that is no number, a key without a value or the same key twice.
    /// </summary>
    [Theory]
    [InlineData("{")]
    [InlineData("""{"keys":[10],"values":[7}""")]
    [InlineData("""{"a":{"keys":[],"values":[]}""")]
    [InlineData("[]")]
    [InlineData("""{"keys":["ten"],"values":[7]}""")]
    [InlineData("""{"keys":[10,20,30],"values":[7,8]}""")]
    [InlineData("""{"keys":[10,10],"values":[7,8]}""")]
    public void A_damaged_text_gives_way_to_the_backup_or_to_a_fresh_record(string damaged)
    {
        Preferences.Set("Tumbrix_SkinData", damaged);
        Assert.Empty(new SaveStore().Data.Get<SkinData>());

        // The damage is set again, because the first store may already have replaced the text.
        Preferences.Set("Tumbrix_SkinData", damaged);
        Preferences.Set("Tumbrix_Previous_SkinData", """{"keys":[10],"values":[5]}""");
        Assert.Equal(5, new SaveStore().Data.Get<SkinData>().Get(SkinType.CannonSkin));
        Assert.Equal(Preferences.Get("Tumbrix_Previous_SkinData"), Preferences.Get("Tumbrix_SkinData"));
        TakeErrors();
    }

    [Fact]
    public void A_stored_text_cannot_choose_a_class_that_does_not_fit()
    {
        static ItemsData Read(string name) => SaveJson.Read<ItemsData>($$"""{"items":[{"$type":"{{name}}"}]}""");

        // A class from the runtime costs only its own entry, while a class of the game that is no
        // item makes the whole reading fail.
        Assert.Empty(Read("System.IO.FileInfo, System.Private.CoreLib").Items);
        Assert.Throws<Newtonsoft.Json.JsonSerializationException>(() => Read("PlayerDataManager"));
    }

    [Fact]
    public void An_impossible_record_is_reported_as_it_is_saved_and_never_becomes_the_backup()
    {
        SaveStore store = new();
        // Level 2 is sound, and -5 replaces it and moves it to the backup. When -6 follows, the -5
        // must not push the 2 out, so the next start can still return to it.
        foreach (var level in new[] { 2, -5, -6 })
        {
            store.SaveLevel(level);
            store.Data.HardSaveAllData();
        }

        Assert.Contains("Level is -5", TakeErrors()[0]);
        Assert.Equal(2, new SaveStore().Level);
        TakeErrors();
    }

    [Fact]
    public void A_record_that_cannot_be_written_stays_marked_and_holds_up_no_other()
    {
        SaveStore store = new();
        var items = store.Data.Get<ItemsData>();
        var unwritable = new Unwritable();
        items.AddItem(unwritable);
        store.Data.Save<ItemsData>();
        store.SaveLevel(2);

        store.Data.HardSaveAllData();
        Assert.Equal(2, Stored(Main));
        Assert.Contains("Writing ItemsData failed", Assert.Single(TakeErrors()));

        items.RemoveItem(unwritable);
        items.AddItem(new UltimateItem(1001));
        // ItemsData is not saved again after the repair. It is written only because the failed
        // attempt left it marked.
        store.Data.HardSaveAllData();
        Assert.IsType<UltimateItem>(new SaveStore().Data.Get<ItemsData>().Items[^1]);
    }

    [Fact]
    public void Clearing_leaves_nothing_of_the_old_player()
    {
        Preferences.Set(Main, """{"Level":9}""");
        Preferences.Set(Backup, """{"Level":8}""");
        SaveStore store = new();

        store.Data.ClearAll();
        Assert.Empty(Preferences.Keys);
        // Repeats the first steps of a start on the emptied preferences, which must lead to level
        // 1 and a single item.
        store.Data.PreInit();
        store.Migration.Init();

        Assert.Equal(1, store.Level);
        Assert.Single(store.Data.Get<ItemsData>().Items);
    }

    sealed class Unwritable() : WeaponItem(7);
}
