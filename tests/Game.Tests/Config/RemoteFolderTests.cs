/*
 * Writes configuration files into the game's RemoteConfig folder and checks which of them the game
 * takes over. The constructor first records the shipped configurations as text, keyed by type
 * name, and only then creates the folder. Each test puts whole, edited or broken copies there
 * under a very high version and resolves or starts the game afterwards, because an item that is
 * already resolved is not read again before a reset.
 */
using System.IO;
using Newtonsoft.Json.Linq;
using Tumbrix.Desktop.Local;
using Tumbrix.Meta.Items;

namespace Tumbrix.Game.Tests.Config;

/// <summary>Tests the folder RemoteConfig, whose files can replace the shipped configurations.</summary>
public sealed class RemoteFolderTests : GameTest
{
    const string Newer = "99.0.0.0";

    readonly Dictionary<string, string> shipped;

    public RemoteFolderTests()
    {
        // The reset drops items resolved earlier, so that the texts recorded next are the shipped
        // ones.
        App.Reset();
        shipped = Resolved();
        Directory.CreateDirectory($"{Game.Folder}/RemoteConfig");
    }

    [Fact]
    public void A_full_copy_replaces_the_shipped_one_and_means_the_same()
    {
        foreach (var (name, text) in shipped)
            Put(name, Renumbered(text).ToString());
        App.Reset();
        TamsekKelto.Start(LocalPlatform.Create(Game.Folder));

        Assert.All(Resolved(), config => Assert.Equal(Renumbered(shipped[config.Key]).ToString(), config.Value));
    }

    [Fact]
    public void An_edited_copy_of_a_shipped_file_is_taken_until_the_game_does_not_start_with_it()
    {
        var file = JObject.Parse(Content.ReadText("Configs/WeaponsConfig.json")!);
        file["WeaponConfigs"]![1]!["LevelToUnlock"] = 777;
        // Nothing reads this member, but copies from earlier versions contain it.
        file["WeaponConfigs"]![1]!["Tiers"]![0]!["SpeedDependence"] = new JObject { ["IsEnabled"] = true };
        Put("WeaponsConfig", file.ToString());
        Game.Start();
        Assert.True(IsTaken());

        // After this call a restart must pass over the file, although it still lies in the folder.
        TamsekKelto.RefuseConfiguration();
        Game.Restart();
        Assert.False(IsTaken());

        // No item is looked up by name: the unlock level 777 serves as the mark of the edited
        // file.
        bool IsTaken() => Game.Get<ItemsManager>().GetItemsConfigs().Any(item => item.Config.UserLevelToUnlock == 777);
    }

    [Theory]
    [InlineData("only a version")]
    [InlineData("a cut text")]
    [InlineData("[]")]
    [InlineData("[null]")]
    [InlineData("null")]
    [InlineData("-1")]
    [InlineData("2147483647")]
    public void Broken_items_are_passed_over_with_a_line_each_and_a_level_is_played(string fault)
    {
        foreach (var (name, text) in shipped)
            Put(name, Broken(Renumbered(text), fault).ToString());

        Game.Launch().Driver.Wait(3);
        Game.Play().Driver.Autoplay(2);

        var errors = Game.TakeErrors();
        Assert.NotEmpty(errors);
        Assert.All(errors, error => Assert.Contains("[RemoteConfigs]", error));
        // Distinct errors mean that a faulty item is reported once, however often the game asks
        // for it.
        Assert.Distinct(errors);
    }

    static JObject WithNumbers(JObject file, int number)
    {
        // Version is a string and so keeps its value; otherwise the file would no longer count as
        // newer.
        foreach (
            var value in file.Descendants().OfType<JValue>().Where(value => value.Type is JTokenType.Integer or JTokenType.Float).ToList()
        )
            value.Value = number;
        return file;
    }

    static JObject Broken(JObject file, string fault)
    {
        // The fault is either a named case, a number that replaces each number in the file, or a
        // JSON text that replaces each list at the top level. Cutting the last character leaves
        // the object without its closing brace.
        if (fault == "only a version")
            return new() { ["Version"] = Newer };
        if (fault == "a cut text")
            return new() { ["Version"] = Newer, ["JsonText"] = file.ToString()[..^1] };
        if (int.TryParse(fault, out var number))
            return WithNumbers(file, number);
        foreach (var list in file.Properties().Where(member => member.Value is JArray))
            list.Value = JToken.Parse(fault);
        return file;
    }

    static JObject Renumbered(string text)
    {
        var file = JObject.Parse(text);
        file["Version"] = Newer;
        return file;
    }

    static Dictionary<string, string> Resolved()
    {
        RemoteConfigsManager registry = new();
        var configs = typeof(RemoteConfigsManager).GetProperties().Select(entry => entry.GetValue(registry)).OfType<RemoteConfigs>();
        // Several properties may return the same object, hence Distinct; two different objects of
        // one type would make ToDictionary throw.
        return configs.Distinct().ToDictionary(config => config.GetType().Name, ConfigJson.WriteFile);
    }

    void Put(string name, string text) => File.WriteAllText($"{Game.Folder}/RemoteConfig/{name}.json", text);
}
