/*
 * Checks the game's real JSON content against its classes, then checks the checker itself on small
 * samples. The first two tests go over the files on disk: each must fit a class and name existing
 * assets, and each configuration class must have a file. The others feed short texts to
 * ContentCheck and ContentData, with Sample and Row as the target classes.
 */
using Tumbrix.Gameplay.Ultimates;
using Tumbrix.Gameplay.Weapons.Configs;
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Game.Tests.Config;

[Trait("When", "Always")]
public sealed class ContentTests : EngineTest
{
    /// <summary>
    /// Template names are looked up through Assets, so the game's assembly has to be included
    /// before a file is checked.
    /// </summary>
    public ContentTests() => Assets.Include(typeof(RemoteConfigs).Assembly);

    [Fact]
    public void Every_configuration_and_data_file_fits_its_class_and_names_what_exists()
    {
        var classes = typeof(RemoteConfigs).Assembly.GetTypes().ToLookup(type => type.Name);
        string[] files = [.. Content.Files("Configs", "*.json"), .. Content.Files("Data", "*.json")];

        var faults = files
            .SelectMany(file =>
                classes[file.Split('/', '.')[1]].ToArray() is [var type]
                    ? new ContentCheck(file).Faults(Content.ReadText(file)!, type)
                    : [$"content/{file}: Its name is not that of exactly one class."]
            )
            .ToList();

        // Guards against a search that finds no files, which would pass without checking anything.
        Assert.Contains("Configs/GameCoreConfig.json", files);
        // Joins the faults into the message, so one run shows them all.
        Assert.True(faults.Count == 0, string.Join('\n', faults));
    }

    /// <summary>Without a file, the game uses the numbers in the class, and a designer who looks in the folder doesn't find them.</summary>
    [Fact]
    public void Every_configuration_has_its_file()
    {
        // These are rows in the files of WeaponsConfig and UltimatesConfig.
        Type[] rows = [typeof(WeaponConfig), typeof(UltimateConfig)];

        var configurations = GameClasses.Of<RemoteConfigs>().Except(rows);
        // Looks only for classes without a file. Files without a class are caught by the test
        // above.
        Assert.Empty(configurations.Select(type => $"Configs/{type.Name}.json").Except(Content.Files("Configs")));
    }

    [Theory]
    [InlineData("""{ 'Version': '1.0.0.0', 'Rows': [],| 'Rowz': [] }""", "(2): Could not find member 'Rowz'")]
    [InlineData("""{ 'Version': '1.0.0.0',| 'Rows': [{|'Clip': [] }] }""", "(3): ")]
    [InlineData("""{ 'Version': '0.0.0.0', 'Rows': [] }""", "(1): \"Version\" is missing")]
    [InlineData("""{ 'Version': '1.0.0.0' }""", "(1): Fields are missing: Rows.")]
    [InlineData("""{ 'Version': '1.0.0.0', 'Rows': [],| 'Dead': 1 }""", "(2): Nothing reads \"Dead\".")]
    [InlineData("""{ 'Version': '1.0.0.0', 'R': [{ 'Clip': 'Coin' },|{ 'Clip': 'Kazoo' }] }""", "(2): There is no Clip \"Kazoo\".")]
    [InlineData("""{ 'Version': '1.0.0.0', 'Rows': [{ 'Icons': {|'Coin': 'no/such' } }] }""", "(2): There is no Sprite \"no/such\".")]
    [InlineData(
        """{ 'Version': '1.0.0.0', 'Rows': [{ 'Texts': [{ 'K': 'a',|'V': 'NO_SUCH' }] }] }""",
        "(2): There is no Text \"NO_SUCH\"."
    )]
    [InlineData("""{ 'Version': '1.0.0.0', 'Rows': [{ 'Templates': [|'No/Such'] }] }""", "(2): There is no Template \"No/Such\".")]
    [InlineData("""{ 'Version': '1.0.0.0', 'Rows': [{|'Tint': '#12' }] }""", "(2): '#12' is not a colour.")]
    public void A_fault_is_told_with_file_and_line(string lines, string fault) =>
        Assert.StartsWith(
            "content/X.json" + fault,
            Assert.Single(new ContentCheck("X.json").Faults(lines.Replace('|', '\n'), typeof(Sample)))
        );

    [Fact]
    public void A_file_replaces_what_the_constructor_made()
    {
        // Rows starts with one element, and Json.NET by default adds to a list that exists. Two
        // rows and not three show that the list is replaced. The two tints also cover both ways to
        // write a colour, as hex text and by channel.
        var sample = (Sample)ContentData.Parse("{ 'Rows': [{ 'Tint': '#FF0000' }, { 'Tint': { 'G': 1 } }] }", typeof(Sample), "X.json");

        Assert.Equal([Color.Red, Color.Green], sample.Rows.Select(row => row.Tint));
    }

    [Fact]
    public void A_missing_data_asset_is_logged_and_empty()
    {
        // Loading gives an empty object instead of failing, and the one logged error names the
        // file that was expected.
        Assert.Null(ContentData.Load<Row>().Clip);
        Assert.Contains("content/Data/Row.json is missing", Assert.Single(TakeErrors()));
    }

    public sealed class Sample : RemoteConfigs
    {
        /// <summary>
        /// Lets the field be written as "R" too, which the row with 'Kazoo' uses.
        /// </summary>
        [ShortKey("R")]
        public List<Row> Rows = [new()];

        [NotRead]
        public int Dead;
    }

    /// <summary>
    /// Has one field for each shape in which a name can stand: a single string, dictionary values,
    /// the values of pairs, and list items.
    /// </summary>
    public sealed class Row
    {
        public Color Tint;

        [Names(AssetKind.Clip)]
        public string? Clip;

        [Names(AssetKind.Sprite)]
        public Dictionary<InventoryType, string> Icons = [];

        [Names(AssetKind.Text)]
        public SerializableKeyValuePair<string, string>[] Texts = [];

        [Names(AssetKind.Template)]
        public string[] Templates = [];
    }
}
